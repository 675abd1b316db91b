import { contactHotline } from '@/core/constants'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import { GeneralInformationSelectors } from './generalInformation'

const names = new Map([
  ['BMI', () => I18n.baoMinhInsurer],
  ['BVI', () => 'Bảo Việt'],
  ['CSG', () => 'CSG'],
  ['HDI', () => 'HDI'],
  ['MIC', () => 'MIC'],
  ['PVI', () => 'PVI'],
  ['VBI', () => 'VBI'],
  ['BLI', () => 'Bảo Long'],
  ['BVL', () => I18n.baoVietLifeInsurance],
  ['FWD', () => I18n.fwd],
  ['OPES', () => 'OPES'],
])

/** As the gateway's list calls an insurer. */
export const carrierName = (insurerCode: string | null | undefined) => {
  const carriers = GeneralInformationSelectors.carrierListSelector(RootStore.getState())
  return masterText(findBy(carriers, 'Code', insurerCode))
}

/** The name of an insurer; one the app doesn't know by itself is looked up in the gateway's list. */
export const getPartnerText = (insurerCode: string | null | undefined) =>
  names.get(insurerCode ?? '')?.() ?? carrierName(insurerCode)

const hotlines = new Map([
  ['BMI', settings.HOTLINE_BMI],
  ['PVI', settings.HOTLINE_PVI],
])

/** The number that helps with an insurer's policies: its own, or the app's. */
export const getPartnerPhone = (insurerCode: string | null | undefined) =>
  hotlines.get(insurerCode ?? '') || contactHotline

// Documents of an insurer in the resource store.
export const OPES_CLAIM_GUIDELINE = '/static/tnc-document/r6_OPES_claimGuideline.pdf'
const OPES_DECREE_13 = '/static/tnc-document/opes-decree13.pdf'
/** Its notice on personal data, for those who are asked for their consent. */
export const OBJECT_URI_OPES_DECREE_13 = { uri: settings.S3_FRONT_END_RESOURCE + OPES_DECREE_13 }
