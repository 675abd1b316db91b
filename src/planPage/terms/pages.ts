import { checkGeneralSetting, GeneralInformationService } from '@/backend'
import { getBuiltInTermsPages, type TermsPage } from '@/components/pictures/terms'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { settings } from '@/core/settings'
import { fill, I18n } from '@/i18n'

interface Terms {
  productId: string
  hasRider?: boolean
  /** Read before anything is bought: some products have other terms then. */
  isOnPlanPage?: boolean
}

/** The name of a set of pages: "20001-en-planDetail-rider". */
function getFileTC({ productId, hasRider, isOnPlanPage }: Terms) {
  const hasOwn =
    isOnPlanPage && checkGeneralSetting(GeneralSettingPropertyEnum.ListProductHaveMultipleTC, productId)
  return [productId, I18n.getLanguage(), hasOwn && 'planDetail', hasRider && 'rider']
    .filter(Boolean)
    .join('-')
}

/** The pages of a product's terms, each with its name in reports: those that lie in the app, else the published ones. */
export function termsPages(terms: Terms): (TermsPage & { type: string })[] {
  const builtIn = getBuiltInTermsPages(terms.productId)
  if (builtIn) return builtIn.map((page, place) => ({ ...page, type: `local.${place}` }))
  const paths = GeneralInformationService.getTNCDocumentConfig()[getFileTC(terms)] ?? []
  return paths.map((path, place) => ({
    source: { uri: settings.S3_FRONT_END_RESOURCE + path },
    label: fill(I18n.pageAsPicture, {
      '{1}': I18n.termsAndCondition,
      '{2}': place + 1,
      '{3}': paths.length,
    }),
    type: `remote.${place}`,
  }))
}
