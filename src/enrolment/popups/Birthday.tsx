/*
 * Two bottom sheets that ask for a date of birth and share one body. Birthday holds the chosen
 * date until Continue hands it to onAnswer; Cancel closes without an answer. The exported wrappers
 * turn the input of their question into a title, a first date and a text.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button, CustomBottomSheet, DateField, HtmlText } from '@/components'
import { today, type Day } from '@/core/day'
import type { QuestionProps } from '@/core/questions'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

interface BirthdayProps {
  visible: boolean
  title: string
  first?: Day
  onAnswer: (birthday: Day) => void
  onClose: () => void
  /** Stands above the field. */
  children?: ReactNode
}

/**
 * What is left in sheet is visible, title and onClose, passed on to the bottom sheet as they are.
 */
function Birthday({ first = '', onAnswer, children, ...sheet }: BirthdayProps) {
  useLanguage()
  // The first date counts only when the component mounts; a later change of it doesn't replace
  // what the user has chosen.
  const [birthday, setBirthday] = useState(first)
  return (
    <CustomBottomSheet {...sheet}>
      <View style={styles.content}>
        {children}
        <DateField label={I18n.dateOfBirth} value={birthday} onChange={setBirthday} max={today()} />
        <Button title={I18n.continue} disabled={!birthday} onPress={() => onAnswer(birthday)} />
        <Button title={I18n.cancel} look="plain" onPress={sheet.onClose} />
      </View>
    </CustomBottomSheet>
  )
}

/** Whether somebody can be insured depends on their age. */
export const OfInsured = ({ input, ...sheet }: QuestionProps<'ValidationInsuredAgeBottomSheet'>) => (
  <Birthday {...sheet} title={I18n.dateOfBirth} first={input.birthday}>
    <HtmlText look="body" html={fill(I18n.enterDateOfBirth, { '{%s%}': bold(input.person) })} />
  </Birthday>
)

/**
 * No first date is given, so Continue stays disabled until one is chosen. The placeholder is '%s'
 * here and '{%s%}' above; each has to match its own text.
 */
export const OfPerson = ({ input, ...sheet }: QuestionProps<'EnrolmentInputAge'>) => (
  <Birthday {...sheet} title={fill(I18n.enterDateOfBirthToContinue, { '%s': input.person })} />
)

const styles = StyleSheet.create({ content: { gap: Sizes.Medium, paddingHorizontal: Sizes.Medium } })
