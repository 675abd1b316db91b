/*
 * Holds the terms of some products as lists of page pictures, and gives those of one product in
 * the current language. A product without an entry gives undefined, not an empty list.
 */
import {
  TNC_10005_ENs,
  TNC_10005_VIs,
  TNC_30001_ENs,
  TNC_30001_VIs,
  TNC_30002_SAME_EN_VI,
  TNC_30005_ENs,
  TNC_30005_VIs,
  TNC_VODADEDA_SAME_EN_VI,
} from '@/assets/image/tnc'
import { inLanguage } from '@/core/language'
import { ProductIdEnum } from '@/core/products'

import type { PictureHandle } from '../Picture'

export interface TermsPage {
  source: PictureHandle
  /** What it says. */
  label: string
}

/**
 * Both languages must be filled in for each product; where one set of pages serves both, the same
 * list stands twice.
 */
const documents = new Map<string, { vietnamese: TermsPage[]; english: TermsPage[] }>([
  [ProductIdEnum.PAD, { vietnamese: TNC_10005_VIs, english: TNC_10005_ENs }],
  [ProductIdEnum.HCA, { vietnamese: TNC_30001_VIs, english: TNC_30001_ENs }],
  [ProductIdEnum.SH, { vietnamese: TNC_30002_SAME_EN_VI, english: TNC_30002_SAME_EN_VI }],
  [ProductIdEnum.VODADEDA, { vietnamese: TNC_VODADEDA_SAME_EN_VI, english: TNC_VODADEDA_SAME_EN_VI }],
  [ProductIdEnum.PERSONAL_HEALTH, { vietnamese: TNC_30005_VIs, english: TNC_30005_ENs }],
])

/** The pages of a product's terms that lie in the app, in the current language. */
export function getBuiltInTermsPages(productId: string | null | undefined) {
  const pages = documents.get(productId ?? '')
  // The language is chosen at each call, so a list kept by the caller stays in the old language
  // after a change.
  return pages && inLanguage(pages.vietnamese, pages.english)
}
