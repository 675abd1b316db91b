import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button, CustomBottomSheet, DateField, HtmlText } from '@/components'
import { today } from '@/core/day'
import type { QuestionProps } from '@/core/questions'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/** Whether somebody can be insured depends on their age. */
export default function InsuredBirthday({
  visible,
  input,
  onAnswer,
  onClose,
}: QuestionProps<'ValidationInsuredAgeBottomSheet'>) {
  useLanguage()
  const [birthday, setBirthday] = useState(input.birthday)
  return (
    <CustomBottomSheet visible={visible} onClose={onClose} title={I18n.dateOfBirth}>
      <View style={styles.content}>
        <HtmlText look="body" html={fill(I18n.enterDateOfBirth, { '{%s%}': bold(input.person) })} />
        <DateField label={I18n.dateOfBirth} value={birthday} onChange={setBirthday} max={today()} />
        <Button title={I18n.continue} disabled={!birthday} onPress={() => onAnswer(birthday)} />
        <Button title={I18n.cancel} look="plain" onPress={onClose} />
      </View>
    </CustomBottomSheet>
  )
}

const styles = StyleSheet.create({ content: { gap: Sizes.Medium, paddingHorizontal: Sizes.Medium } })
