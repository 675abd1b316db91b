/*
 * Builds two optional text fields whose value is the address of a PDF, shown in a cell to download
 * instead of an input.
 */
import { useEffect } from 'react'

import { OfflineSettingService } from '@/backend'
import { PdfClaimFormCell } from '@/components'
import type { FieldTable, OwnInputProps } from '@/forms'
import { I18n, useLanguage, type TextKey } from '@/i18n'

const toPrint = (downloadTitle: TextKey) => {
  function FormToPrint({ label = '', value }: OwnInputProps<string>) {
    useLanguage()
    // Runs after the first render and whenever the value changes, so a missing address is reported
    // once, not on each render.
    useEffect(() => {
      if (!value) OfflineSettingService.showSomethingWrong(true)
    }, [value])
    return <PdfClaimFormCell title={label} uri={value} downloadTitle={I18n[downloadTitle]} />
  }
  return { kind: 'text', Input: FormToPrint, isRequired: false } as const
}

/** Forms of the insurer. */
export const papers: FieldTable = {
  insuranceClaimForm: toPrint('downloadInsuranceClaimForm'),
  accidentReportForm: toPrint('downloadAccidentReport'),
}
