/*
 * Describes the form fields for a phone: brand, model, IMEI and invoice. Brand and model are
 * choices drawn from the phone list in the store, and the model follows the brand. The IMEI and
 * invoice inputs open guide pages, which write their results into the application themselves
 * rather than through onChange.
 */
import { StyleSheet } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { InputWithAction, Link, Stack, UploadIDImageButton } from '@/components'
import { LENGTH_OF_PHONE_IMEI_NUMBER } from '@/core/constants'
import { labelText } from '@/core/label'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { reading, type FieldTable, type OwnInputProps, type Surroundings } from '@/forms'
import { I18n } from '@/i18n'
import { fit } from '@/theme'

/**
 * Wrapped in a function so that the store is read when options are asked for, not when the module
 * loads.
 */
const phones = () => reading(() => OfflineSettingSelector.phoneBrandsSelector(RootStore.getState()))

/** Phones are known by their names, exactly as they are listed. */
const named = (names: readonly string[]) => [...new Set(names)].map((name) => ({ id: name, name }))

const note = (form: Surroundings) => labelText(form.entry()?.params, 'subText')

const Imei = (field: OwnInputProps<string>) => (
  <InputWithAction
    {...field}
    kind="imei"
    hint={'_ '.repeat(LENGTH_OF_PHONE_IMEI_NUMBER)}
    action={I18n.scanIMEI}
    isForEmpty
    onAction={() => globalNavigate(ScreenEnum.PhoneIMEIGuideCaptureScreen)}
  />
)

/**
 * Retaking empties the value, which also takes the retake link away; the image button then opens
 * the guide for a new photo.
 */
function Invoice({ label, value, onChange, isReadOnly }: OwnInputProps<string>) {
  const open = () => globalNavigate(ScreenEnum.PhoneInvoiceGuideCaptureScreen)
  return (
    <Stack>
      <UploadIDImageButton
        assetData={value}
        name={label}
        titleDesc={I18n.takePhoto}
        onPress={isReadOnly ? undefined : open}
        style={styles.invoice}
      />
      {value && !isReadOnly ? <Link isSmall title={I18n.retake} onPress={() => onChange('')} /> : null}
    </Stack>
  )
}

export const phone: FieldTable = {
  propertyBrand: {
    kind: 'choice',
    // A brand may stand in several rows of the list; named keeps the first of each, so rows A, A,
    // B give the choices A and B.
    options: () => named(phones().map(({ brand }) => brand)),
    hint: 'selectPhoneBrand',
    searchHint: 'selectPhoneBrand',
    clears: ['propertyModel'],
    note,
  },
  propertyModel: {
    kind: 'choice',
    options: ({ get }) =>
      named(
        phones()
          .filter(({ brand }) => brand === get('propertyBrand'))
          .flatMap(({ models }) => models.map(({ model }) => model)),
      ),
    hint: 'selectPhoneModelName',
    searchHint: 'selectPhoneModelName',
    // Models are filtered by the brand, so the field stays closed until a brand is set.
    isReadOnly: (form) => !!form.entry()?.readonly || !form.get('propertyBrand'),
    note,
  },
  propertyImei: {
    kind: 'text',
    Input: Imei,
    check: (imei) => (imei.length === LENGTH_OF_PHONE_IMEI_NUMBER ? undefined : I18n.invalidImeiNumber),
    note,
  },
  scanPaymentInvoice: { kind: 'text', Input: Invoice },
}

const styles = StyleSheet.create({ invoice: { width: fit(104), height: fit(104), flexDirection: 'column' } })
