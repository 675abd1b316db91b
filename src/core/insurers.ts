import { I18n } from '@/i18n'

import { contactHotline } from './constants'
import { masterText, type MasterRecord } from './label'
import { findBy } from './lists'
import { settings } from './settings'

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

type Carrier = Pick<MasterRecord, 'Description' | 'VN_Description'> & { Code: string }

/** The name of an insurer; one the app doesn't know by itself is looked up in the carriers. */
export const getPartnerText = (
  insurerCode: string | null | undefined,
  carriers?: readonly Carrier[] | null,
) => names.get(insurerCode ?? '')?.() ?? masterText(findBy(carriers, 'Code', insurerCode))

const hotlines = new Map([
  ['BMI', settings.HOTLINE_BMI],
  ['PVI', settings.HOTLINE_PVI],
])

/** The number that helps with an insurer's policies: its own, or the app's. */
export const getPartnerPhone = (insurerCode: string | null | undefined) =>
  hotlines.get(insurerCode ?? '') || contactHotline
