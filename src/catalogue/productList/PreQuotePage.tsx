import { ScrollView, StyleSheet } from 'react-native'

import { Card } from '@/components'
import { Questions, type PreQuoteForm } from '@/prequote'
import { fit, Sizes } from '@/theme'

import { HeaderSubCategory } from './HeaderSubCategory'

interface PreQuotePageProps {
  subCategoryId: string
  form: PreQuoteForm
  onDone: () => void
}

/** Asks, before the product list, what its prices depend on. */
export const PreQuotePage = ({ subCategoryId, form, onDone }: PreQuotePageProps) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.page}
  >
    <HeaderSubCategory subCategoryId={subCategoryId} />
    <Card isForm>
      <Questions form={form} place={{ subCategoryId }} onDone={onDone} />
    </Card>
  </ScrollView>
)

const styles = StyleSheet.create({
  page: {
    gap: Sizes.Medium,
    paddingTop: Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
    paddingBottom: fit(64),
  },
})
