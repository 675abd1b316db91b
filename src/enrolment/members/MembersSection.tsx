/*
 * Shows the card that leads the policy holder to the list of the other insured people, with a
 * count of the profiles that are complete. countMembers and stateOfHolder each supply a part of
 * that count from the form, and useMembersKind picks the picture behind it. A press asks
 * stateOfHolder afresh, and the result decides between opening the list, asking for the passport
 * number and offering ways to fill in the holder's own data.
 */
import { StyleSheet, View } from 'react-native'

import { Picture, Press, SectionTitle, Sign, Text } from '@/components'
import { labelText } from '@/core/label'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { useForm, useFormValue, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'
import { fit, Shadows, Sizes, Tone } from '@/theme'

import { identifyHolder } from '../identity/identify'
import { openScannedFields } from '../sections/capture'
import { countMembers } from './countMembers'
import { stateOfHolder } from './holder'
import { useMembersKind } from './useMembersKind'

/** Leads to the others, or to what the policy holder has yet to tell. */
async function openMembers(form: Form) {
  const holder = stateOfHolder(form)
  if (holder === 'complete') return globalNavigate(ScreenEnum.ReviewGroupMemberInfoScreen)
  // Comes back only when no required field outside the exempt list of stateOfHolder is empty, the
  // errors left are all on exempt fields, and the passport number is required but empty.
  if (holder === 'passport') {
    form.refuse('policyHolderPassportNumber', I18n.requiredField)
    showToast({
      type: ToastEnum.Warning,
      position: ToastPositionEnum.Bottom,
      text1: I18n.thePassportFieldIsRequired,
    })
    return openScannedFields()
  }
  // Only "incomplete" gets this far. An answer other than the two below does nothing, so the user
  // stays on this section.
  const way = await askUser('ForceKYCFirstWhenInputInfoOtherMember')
  if (way === 'byHand') openScannedFields()
  if (way === 'scan') await identifyHolder()
}

/** How far the insured people are told of, and the way to their list. */
export default function MembersSection({ group: { headline } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const { background } = useMembersKind()
  const { places, complete } = useFormValue(countMembers)
  const isHolderComplete = useFormValue((form) => stateOfHolder(form) === 'complete')
  const isComplete = complete === places.length
  // The policy holder is added to both sides: with two of three members complete and the holder
  // complete too, 2 + 1 over 3 + 1 gives "3/4".
  const count = `${complete + Number(isHolderComplete)}/${places.length + 1}`
  return (
    <>
      <SectionTitle title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
      <Press
        onPress={() => void openMembers(form)}
        style={[styles.card, isComplete && { borderColor: Tone.success }]}
      >
        <Picture source={background} contentFit="cover" style={styles.background} />
        <Text look="name" style={styles.words}>
          {I18n.completedProfile}
          <Text look="amount" color={isComplete ? Tone.success : Tone.amount}>
            {count}
          </Text>
        </Text>
        <Sign name="next" size={18} />
      </Press>
      <View style={styles.hint}>
        <Text look="note">{I18n.youCanChangeTheNumberOfMembersAtThisStep}</Text>
      </View>
    </>
  )
}

const HEIGHT = 92

/**
 * The background is positioned absolutely, so it takes no room in the row, and it is rendered
 * first, so the words and the sign lie over it.
 */
const styles = StyleSheet.create({
  card: {
    height: fit(HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    borderWidth: 1,
    borderColor: Tone.groundLine,
    borderRadius: Sizes.SemiLarge,
    backgroundColor: Tone.surface,
    ...Shadows.card,
  },
  background: {
    ...StyleSheet.absoluteFill,
    width: 'auto',
    height: 'auto',
    borderRadius: Sizes.SemiLarge,
    overflow: 'hidden',
  },
  words: { flexShrink: 1 },
  hint: { marginTop: Sizes.Light },
})
