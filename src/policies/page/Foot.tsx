/*
 * Draws the claim and cancel buttons of a policy. The product, the holder and the signed-in user
 * decide whether a button is there at all, while status and renewal decide whether it can be
 * pressed. A press hands the policy to `claimOn` or `cancelPolicy` and doesn't wait for the
 * outcome.
 */
import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors } from '@/backend'
import { Button } from '@/components'
import { ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n } from '@/i18n'
import { Sizes } from '@/theme'

import { cancelPolicy } from '../cancellation'
import { claimOn } from '../claim'
import { PolicyStatusEnum, type PolicyRecord } from '../records'
import { displayStatusOf, isPastRenewal } from '../view'

/** The ways to use a policy and to give it up. */
export function Foot({ policy }: { policy: PolicyRecord }) {
  const user = useRootSelector(GeneralInformationSelectors.userProfileSelector)
  const { carrierProductId, policyHolder, status } = policy
  const isCancelled = status === PolicyStatusEnum.CANCELLED
  const isOver = isCancelled || displayStatusOf(policy) === PolicyStatusEnum.RENEW_PERIOD_EXPIRE
  // In a family only the holder claims.
  const isOthers =
    carrierProductId === ProductIdEnum.FHE && policyHolder?.nid !== user?.customerModel?.nationalId
  // A cancelled policy shows both buttons whatever its product or holder, and both are disabled.
  // Otherwise a family member who isn't the holder gets no claim button, and an employee policy no
  // cancel button.
  return (
    <View style={styles.foot}>
      {(isCancelled || !isOthers) && (
        <Button title={I18n.makeAClaim} disabled={isOver} onPress={() => void claimOn(policy)} />
      )}
      {(isCancelled || carrierProductId !== ProductIdEnum.EMPLOYEE) && (
        <Button
          look="discard"
          title={I18n.cancelPolicy}
          disabled={isCancelled || isPastRenewal(policy)}
          onPress={() => void cancelPolicy(policy)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ foot: { gap: Sizes.Regular, marginTop: Sizes.Large } })
