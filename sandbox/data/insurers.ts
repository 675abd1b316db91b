import type { Text } from './catalogue/subCategories.ts'

/** By their codes. */
export const insurers: Record<string, Text> = {
  BMI: ['Bao Minh Insurance', 'Bảo hiểm Bảo Minh'],
  PVI: ['PVI Insurance', 'Bảo hiểm PVI'],
  MIC: ['MIC Insurance', 'Bảo hiểm MIC'],
  VBI: ['VBI Insurance', 'Bảo hiểm VBI'],
  HDI: ['HD Insurance', 'Bảo hiểm HD'],
  BVL: ['Bao Viet Life Insurance', 'Bảo Việt Nhân Thọ'],
  BLI: ['Bao Long Insurance', 'Bảo hiểm Bảo Long'],
  FWD: ['FWD Life Insurance', 'Bảo hiểm nhân thọ FWD'],
  AAA: ['AAA Insurance', 'Bảo hiểm AAA'],
  MSIG: ['MSIG Insurance', 'Bảo hiểm MSIG'],
  PTI: ['PTI Insurance', 'Bảo hiểm PTI'],
  BSH: ['BSH Insurance', 'Bảo hiểm BSH'],
  OPES: ['OPES Insurance', 'Bảo hiểm OPES'],
}
