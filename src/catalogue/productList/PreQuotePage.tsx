/*
 * Puts the questions of a form on a scrolling page under the header of the sub-category. The page
 * keeps no answers; it only passes on which sub-category they are for and what to do when they are
 * done.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { Card, useLastLine } from '@/components'
import { useNoChat } from '@/core/chat'
import { Questions, type PreQuoteForm } from '@/prequote'
import { HeaderSubCategory } from '@/search'
import { Sizes } from '@/theme'

interface PreQuotePageProps {
  subCategoryId: string
  form: PreQuoteForm
  onDone: () => void
}

/** Asks, before the product list, what its prices depend on. */
export function PreQuotePage({ subCategoryId, form, onDone }: PreQuotePageProps) {
  // An investment is something to talk about.
  useNoChat(form.name !== 'investment')
  // Known only at render, so it is joined to the fixed styles below.
  const paddingBottom = useLastLine()
  // With the keyboard open, a press on a button still reaches it instead of only closing the
  // keyboard.
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    >
      <HeaderSubCategory subCategoryId={subCategoryId} />
      <Card isForm>
        <Questions form={form} place={{ subCategoryId }} onDone={onDone} />
      </Card>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {
    gap: Sizes.Medium,
    paddingTop: Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
  },
})
