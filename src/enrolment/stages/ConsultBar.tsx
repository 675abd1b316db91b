/*
 * Offers a consultation from a pill that floats over a stage. `consultFloats` bundles the pill
 * with the rule for when it is shown, so that stages can take both together. Pressing it starts
 * the same step as the card in `Consult.tsx`.
 */
import { StyleSheet, View } from 'react-native'

import { agentCallCenterIcon } from '@/assets/image/agent-call'
import { Picture, Press, Text } from '@/components'
import { steps } from '@/core/steps'
import type { Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { fit, PILL_RADIUS, Shadows, Sizes, Tone } from '@/theme'

/** The way to a consultant, without whom some applications don't go on. */
function ConsultBar() {
  useLanguage()
  return (
    <Press onPress={() => void steps.startConsult()} style={styles.pill}>
      <Picture source={agentCallCenterIcon} size={32} />
      <View>
        <Text look="stage" white style={Shadows.words}>
          {I18n.consultNow}
        </Text>
        <Text look="label" white style={Shadows.words}>
          {I18n.am9To6Pm}
        </Text>
      </View>
    </Press>
  )
}

/** For stages of applications that may want a talk. */
export const consultFloats = {
  Floating: ConsultBar,
  // The pill depends on the form having a `consultButton` entry, whatever its value. The first
  // argument isn't needed.
  floats: (_: unknown, form: Form) => !!form.entry('consultButton'),
  floatsUntil: 250,
  isFloatingKept: true,
}

/**
 * `alignSelf: 'center'` keeps the pill as wide as its icon and words; in a column it would
 * otherwise stretch across the parent.
 */
const styles = StyleSheet.create({
  pill: {
    height: fit(56),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Sizes.RegularNext,
    paddingHorizontal: Sizes.Large,
    borderRadius: PILL_RADIUS,
    backgroundColor: Tone.accent,
  },
})
