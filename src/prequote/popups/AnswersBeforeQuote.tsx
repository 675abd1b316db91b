/*
 * Puts one pre-quote form into a popup. The name in the input picks the form from `preQuoteForms`,
 * and the place is handed on to its words and questions. A form with a `pageTitle` gets a
 * full-screen page, the others a bottom sheet with a cancel button. Finishing the questions
 * answers true; cancelling only closes.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { Button, CustomBottomSheet, FullScreenModal } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { Questions } from '../Questions'
import { preQuoteForms } from '../table'

/** Asks again, over the list or the plan, what the prices depend on. */
export default function AnswersBeforeQuote({
  visible,
  input: { name, place },
  onAnswer,
  onClose,
}: QuestionProps<'AnswersBeforeQuote'>) {
  useLanguage()
  const form = preQuoteForms[name]
  const words = form.words(place)
  const title = form.pageTitle && I18n[form.pageTitle]
  const questions = <Questions form={form} place={place} onDone={() => onAnswer(true)} />
  // The sheet is named by the form's title, or by the text of its submit button when it has none.
  return title ? (
    <FullScreenModal isForm visible={visible} title={title} onClose={onClose}>
      <ScrollView {...scrolling} contentContainerStyle={styles.page}>
        {questions}
      </ScrollView>
    </FullScreenModal>
  ) : (
    <CustomBottomSheet
      name={I18n[words.title ?? words.submit]}
      visible={visible}
      onClose={onClose}
      snapPoint="75%"
    >
      <ScrollView {...scrolling} style={styles.inSheet} contentContainerStyle={styles.sheet}>
        {questions}
        <Button look="plain" title={I18n[words.cancel ?? 'cancel']} onPress={onClose} />
      </ScrollView>
    </CustomBottomSheet>
  )
}

/**
 * With 'handled', a tap on a button works at once while the keyboard is open, instead of only
 * closing the keyboard.
 */
const scrolling = {
  automaticallyAdjustKeyboardInsets: true,
  keyboardShouldPersistTaps: 'handled',
  showsVerticalScrollIndicator: false,
} as const

const styles = StyleSheet.create({
  // What is longer than the sheet runs to its edges.
  inSheet: { marginHorizontal: -Sizes.Medium, marginBottom: -Sizes.Large },
  sheet: { paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Large },
  page: { paddingTop: Sizes.SemiLarge, paddingHorizontal: Sizes.Medium, paddingBottom: fit(64) },
})
