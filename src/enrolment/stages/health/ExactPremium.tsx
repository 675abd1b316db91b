/*
 * Shows a family what it pays once its members are known, and lets the user go on, change the
 * members or return to the product list. A single state value holds either a word for waiting or
 * failure or the price itself, and it alone decides between skeleton, retry and table. The three
 * answers don't depend on it: they are there while the price is still being asked for, too.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { exactPremiumImg } from '@/assets/image/payment'
import { Card, ItemHeading, DataRow, Failed, NoticePage, Rows, Skeleton, Total, ItemRow } from '@/components'
import { CardPart } from '@/components/cards'
import { formatDay } from '@/core/day'
import { useEffectOnce } from '@/core/hooks'
import { fill, I18n, useLanguage } from '@/i18n'
import { tellAs } from '@/review'

import { getMemberFamilyHealth } from '../../journey/requests'
import { RegisterFlowService } from '../../journey/service'
import { openProductList } from '../../journey/wayBack'

type FamilyPrice = NonNullable<Awaited<ReturnType<typeof getMemberFamilyHealth>>['data']>

/** What the family pays, now that everybody in it is known. */
export function ExactPremium({ onContinue }: { onContinue: () => void }) {
  useLanguage()
  const [price, setPrice] = useState<FamilyPrice | 'asking' | 'failed'>('asking')
  // An answer without data is kept as 'failed', never as null. The check for typeof 'object' below
  // needs that, as null would pass it and reach the table.
  const load = () => getMemberFamilyHealth().then(({ data }) => setPrice(data ?? 'failed'))
  useEffectOnce(() => void load())

  function retry() {
    // Set before the request goes out, so that the skeleton replaces the failure while the user
    // waits.
    setPrice('asking')
    void load()
  }

  return (
    <NoticePage
      picture={exactPremiumImg}
      title={I18n.premiumForYourFamilyWithFullyProtection}
      answers={[
        { title: I18n.okContinuePurchase, onPress: onContinue },
        {
          title: I18n.changeInsuredMemberInfo,
          onPress: () => void RegisterFlowService.backCurrentProcess(),
        },
        { title: I18n.backToProductList, onPress: openProductList, look: 'plain' },
      ]}
    >
      {price === 'asking' && <Skeleton rows={3} />}
      {price === 'failed' && <Failed onRetry={retry} />}
      {typeof price === 'object' && <Table {...price} />}
    </NoticePage>
  )
}

/**
 * Nothing is calculated here: the total is shown as it came. The minus sign is written in front of
 * a discount that came as a positive amount, and a discount of 0 leaves the row out. Members are
 * numbered by their position, so the first reads "1. " even without a name.
 */
const Table = ({ members, premium, discountPercentage, discountAmount, totalPremium }: FamilyPrice) => (
  <Card isList style={styles.table}>
    <ItemHeading title={I18n.protectYourFamilyMember} />
    <Rows>
      {members.map(({ insuredFullName, insuredMemberDob }, index) => (
        <DataRow
          key={index}
          label={`${index + 1}. ${insuredFullName ?? ''}`}
          value={formatDay(insuredMemberDob)}
        />
      ))}
    </Rows>
    <CardPart>
      <Total label={I18n.totalPremium.trim()} value={tellAs('money', totalPremium)}>
        <ItemRow label={I18n.premiumPrice} value={tellAs('money', premium)} />
        {discountAmount > 0 && (
          <ItemRow
            label={fill(I18n.discountNumberTitle, { '{%s%}': discountPercentage })}
            value={`- ${tellAs('money', discountAmount)}`}
          />
        )}
      </Total>
    </CardPart>
  </Card>
)

const styles = StyleSheet.create({ table: { alignSelf: 'stretch' } })
