import { ScrollView } from 'react-native'

import { Button, CustomBottomSheet } from '@/components'
import { SubCategoryNameEnum } from '@/core/products'
import { I18n } from '@/i18n'
import type { PreQuoteForm } from '@/prequote'

import { PreQuoteStep } from './PreQuoteStep'

interface ValidateTermLifeBottomSheetProps {
  subCategoryId: string
  /** What is asked again; without it, the sheet is closed. */
  form: PreQuoteForm | undefined
  onClose: () => void
}

/** Asks again, above the list, for whom the prices are. */
export function ValidateTermLifeBottomSheet({
  subCategoryId,
  form,
  onClose,
}: ValidateTermLifeBottomSheetProps) {
  // One question less is asked of women.
  const height = subCategoryId === SubCategoryNameEnum.WomanCare ? '65%' : '75%'
  const isSingleHealth = subCategoryId === SubCategoryNameEnum.SingleHealth
  return (
    <CustomBottomSheet visible={!!form} onClose={onClose} snapPoint={height}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {form && <PreQuoteStep form={form} isBottomSheet onDone={onClose} />}
        <Button look="plain" title={isSingleHealth ? I18n.cancelVi : I18n.cancel} onPress={onClose} />
      </ScrollView>
    </CustomBottomSheet>
  )
}
