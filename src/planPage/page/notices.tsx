/*
 * Holds the short texts around a plan: a warning, the effective date, the condition to join and
 * the notes. The first two use translated strings alone; the other two take theirs from the
 * product's configuration and share `Lines` for the layout. Each subscribes to the language, so
 * its text follows a switch.
 */
import { StyleSheet, View } from 'react-native'

import { alertOctagon, effectiveDateIcon } from '@/assets/image/icon'
import { Card, Notice, Picture, Text } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { getMatchingLanguage, matchingText } from '@/core/language'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { usePlanPage } from './PlanPage'

/** Only who owns a shop can insure it. */
export function PlanDetailWarningAnnotation() {
  useLanguage()
  return (
    <Notice icon={<Picture source={alertOctagon} size={18} />}>
      <Text look="label" tiaMaria>
        {I18n.selfEmployeesProtectionWarn}
      </Text>
    </Notice>
  )
}

/** The buyer chooses the day from which the policy holds. */
export function EffectDateInfoSection() {
  useLanguage()
  const sentence = I18n.youCanSelectTheEffectiveDateWithoutDependingOnAnyOtherInformation
  const phrase = I18n.youCanSelectTheEffectiveDateWithoutDependingOnAnyOtherInformationHighlighted
  // Cuts the sentence around the phrase to set that in italics. "Pick any day now" with "any day"
  // gives "Pick " before and [" now"] after. If a translation lacks the phrase, `after` is empty
  // and the whole sentence stands plain in `before`; if it occurs twice, only the first is italic
  // and `join` puts the other back.
  const [before = '', ...after] = sentence.split(phrase)
  return (
    <Card isList>
      <CardPart>
        <CardHead
          start={<Picture source={effectiveDateIcon} size={32} />}
          title={I18n.effectDateHighlighted}
          note={I18n.theDayYourPolicyWillBeActivated}
        />
        <Text look="note" onion>
          {before}
          {after.length > 0 && <Text style={styles.phrase}>{phrase}</Text>}
          {after.join(phrase)}
        </Text>
      </CardPart>
    </Card>
  )
}

/** Who can be insured. */
export function ConditionToJoin() {
  useLanguage()
  // The fallback object lets a missing configuration or condition give two undefined values
  // instead of throwing.
  const { title, content } = usePlanPage().configuration?.conditionToJoin ?? {}
  return (
    <Card isList>
      <CardPart>
        <Text look="name">{matchingText(title)}</Text>
        <Lines texts={matchingText(content).split(';')} isNumbered />
      </CardPart>
    </Card>
  )
}

/** What is particular to a product. */
export function PlanNoticeView() {
  useLanguage()
  const notes = usePlanPage().configuration?.notes ?? []
  return (
    <CardPart>
      <Text look="name">{I18n.note}</Text>
      <Lines texts={notes.map(({ vi, en }) => getMatchingLanguage(vi, en))} />
    </CardPart>
  )
}

/**
 * Numbers start at 1. Splitting "A; B" at the semicolon leaves a space before B, which the trim
 * removes, giving "1. A" and "2. B". Unnumbered texts stay as they are.
 */
const Lines = ({ texts, isNumbered }: { texts: readonly string[]; isNumbered?: boolean }) => (
  <View style={styles.lines}>
    {texts.map((text, index) => (
      <Text key={index} look="note" onion>
        {isNumbered ? `${index + 1}. ${text.trim()}` : text}
      </Text>
    ))}
  </View>
)

const styles = StyleSheet.create({
  lines: { gap: Sizes.ExtraLight },
  phrase: { fontStyle: 'italic' },
})
