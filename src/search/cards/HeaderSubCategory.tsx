/*
 * Heads a list of plans with the picture, name and description of their subcategory. Names come
 * from the subcategories of the catalogue and the description from the published settings, joined
 * by the same id. `HeaderSubCategory` finds the names by id, while `SubCategoryHead` takes them
 * from callers that have them already.
 */
import { StyleSheet, View } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Picture, Text } from '@/components'
import { getSubCategoryImage } from '@/components/pictures/subCategories'
import { getMatchingLanguage, matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { useLanguage } from '@/i18n'
import { PlanSelectors, type CataloguePlan } from '@/plan'
import { Sizes } from '@/theme'

/** What a list is about. */
export function HeaderSubCategory({ subCategoryId }: { subCategoryId: string }) {
  const subCategories = useRootSelector(PlanSelectors.subCategoriesSelector)
  const subCategory = findBy(subCategories, 'subCategoryId', subCategoryId)
  // An id that the catalogue doesn't hold draws no heading at all.
  return subCategory && <SubCategoryHead {...subCategory} level={1} />
}

interface SubCategoryHeadProps extends Pick<
  CataloguePlan,
  'subCategoryId' | 'subCategoryNameVi' | 'subCategoryNameEn'
> {
  /** 1 where it heads the whole page. */
  level?: 1 | 2
}

/**
 * The default level suits a heading within a page, so the head of a page has to pass 1.
 */
export function SubCategoryHead({
  subCategoryId,
  subCategoryNameVi,
  subCategoryNameEn,
  level = 2,
}: SubCategoryHeadProps) {
  // Draws the names anew when the language changes, though the props stay the same.
  useLanguage()
  const published = useRootSelector(OfflineSettingSelector.subCategorySelector)
  // Without a published entry or a description, the picture and the name stand alone.
  const description = findBy(published, 'subCategoryId', subCategoryId)?.description
  return (
    <View style={styles.header}>
      <Picture source={getSubCategoryImage(subCategoryId)} size={50} />
      <View style={styles.words}>
        <Text look="sectionTitle" aria-level={level}>
          {getMatchingLanguage(subCategoryNameVi, subCategoryNameEn)}
        </Text>
        {description && (
          <Text look="note" numberOfLines={2}>
            {matchingText(description)}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
  words: { flex: 1 },
})
