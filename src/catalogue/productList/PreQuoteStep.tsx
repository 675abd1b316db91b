import { ScrollView, StyleSheet } from 'react-native'

import { familyImg } from '@/assets/image/journey'
import { Card, Message } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import type { PreQuoteForm, PreQuoteFormProps } from '@/prequote'
import { fit, Sizes } from '@/theme'

import { HeaderSubCategory } from './HeaderSubCategory'

interface PreQuoteStepProps extends PreQuoteFormProps {
  form: PreQuoteForm
  /** Which of the form's pages. */
  page?: number
}

/** Asks what the prices depend on. Where the app can't ask yet, it says what they will depend on. */
export function PreQuoteStep({ form, page = 0, ...props }: PreQuoteStepProps) {
  useLanguage()
  const Form = form.Forms?.[page]
  if (Form) return <Form {...props} />
  return (
    <Message
      picture={familyImg}
      title={I18n[form.title]}
      text={I18n.premiumWillBeAffectedByYourInformation}
      answers={[{ title: I18n.continue, onPress: props.onDone }]}
    />
  )
}

/** The same before the product list. */
export const PreQuotePage = ({ subCategoryId, ...step }: PreQuoteStepProps & { subCategoryId: string }) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.page}
  >
    <HeaderSubCategory subCategoryId={subCategoryId} />
    <Card>
      <PreQuoteStep {...step} />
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
