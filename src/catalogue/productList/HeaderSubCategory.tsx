/*
 * Shows the picture, the name and, if there is one, the description of a sub-category. The name
 * comes from the plan data and the description from the published settings, two lists that are
 * searched by the same id.
 */
import { StyleSheet, View } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Picture, Text } from '@/components'
import { getSubCategoryImage } from '@/components/pictures/subCategories'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { useLanguage } from '@/i18n'
import { PlanSelectors } from '@/plan'
import { Sizes } from '@/theme'

/** What the list is about. */
export function HeaderSubCategory({ subCategoryId }: { subCategoryId: string }) {
  useLanguage()
  const subCategories = useRootSelector(PlanSelectors.subCategoriesSelector)
  const published = useRootSelector(OfflineSettingSelector.subCategorySelector)
  const subCategory = findBy(subCategories, 'subCategoryId', subCategoryId)
  // A sub-category that the settings lack, or don't describe, still gets its header, just without
  // the note.
  const description = findBy(published, 'subCategoryId', subCategoryId)?.description
  // An id that the plan data doesn't hold draws nothing, even if the settings describe it. The
  // hooks stand above this return because each render must call them all.
  if (!subCategory) return null
  return (
    <View style={styles.header}>
      <Picture source={getSubCategoryImage(subCategoryId)} size={50} />
      <View style={styles.words}>
        <Text look="sectionTitle">
          {getMatchingLanguage(subCategory.subCategoryNameVi, subCategory.subCategoryNameEn)}
        </Text>
        {description && <Text look="note">{getMatchingLanguage(description.vi, description.en)}</Text>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
  words: { flex: 1 },
})
