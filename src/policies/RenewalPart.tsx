/*
 * Shows what can be done when a policy ends: renew it, buy it anew, or only read that it has been
 * renewed. `renewalOf` picks the case from the policy and the place, and each piece below is drawn
 * by comparing with that one value. The presses go to `./actions`.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Flow, HtmlText, Text } from '@/components'
import { I18n } from '@/i18n'
import { Sizes, Tone } from '@/theme'

import { buyAgain, renew } from './actions'
import type { PolicyRecord } from './records'
import { countdownOf, renewalOf } from './view'

interface RenewalPartProps {
  policy: PolicyRecord
  place: 'card' | 'page'
}

/** What there is to do about the end of a policy. */
export function RenewalPart({ policy, place }: RenewalPartProps) {
  const renewal = renewalOf(policy, place)
  // Time only counts down while the policy can still be renewed, so the other cases don't ask for
  // it.
  const countdown = renewal === 'renew' ? countdownOf(policy) : undefined
  // In both cases the page keeps the renew button but disables it; a card leaves it out.
  const isOver = renewal === 'renewed' || renewal === 'waiting'
  if (!renewal) return null
  return (
    <View style={styles.part}>
      {renewal === 'renew' && (
        <Flow>
          <Button look="small" sign="again" title={I18n.renew} onPress={() => renew(policy)} />
        </Flow>
      )}
      {isOver && place === 'page' && (
        <Flow>
          <Button disabled look="small" sign="again" title={I18n.renew} />
        </Flow>
      )}
      {renewal === 'buyNew' && (
        <Flow>
          <Button look="small" sign="again" title={I18n.buyNew} onPress={() => void buyAgain(policy)} />
        </Flow>
      )}
      {renewal === 'renewed' && <Text look="smallLink">{I18n.thisPolicyHasBeenRenewed}</Text>}
      {countdown && (
        <HtmlText look="note" color={countdown.isUrgent ? Tone.danger : undefined} html={countdown.html} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ part: { gap: Sizes.ExtraLight } })
