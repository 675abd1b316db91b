/*
 * Shows the sub-categories of the catalogue in a bottom sheet, grouped by category. The `catId`
 * selects one group, or with `SHOW_MORE` all of them, each under its own title. A press on a card
 * empties the shortlist and opens the products of that sub-category. The sheet keeps no state of
 * its own: its owner decides whether it is open, and the focus of the screen whether it may show.
 */
import { useIsFocused } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Card, CloseButton, CustomBottomSheet, Missing, Picture, SectionTitle, Text } from '@/components'
import { getSubCategoryHomeIcon } from '@/components/pictures/subCategories'
import { getMatchingLanguage, matchingText } from '@/core/language'
import { findBy, groupCollections } from '@/core/lists'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { PlanSelectors, PlanService, type SubCategory } from '@/plan'
import { SearchSettingService } from '@/search'
import { fit, Sizes } from '@/theme'

import { SHOW_MORE } from '../layout'

interface AllSubCategoryProps {
  visible: boolean
  /** A category, or `SHOW_MORE` for all of them. */
  catId: string
  /**
   * Called by the close button and by the sheet itself. The owner has to answer by setting
   * `visible` to false.
   */
  onClose: () => void
}

/** The sub-categories of one category or of all; each leads to its products. */
export function AllSubCategory({ visible, catId, onClose }: AllSubCategoryProps) {
  useLanguage()
  // Hides the sheet while another screen lies above, without telling the owner. As `visible` stays
  // true, the sheet is there again when the user comes back.
  const isFocused = useIsFocused()
  // The members of a group share their `categoryId`, so the first one can speak for the whole
  // category.
  const groups = groupCollections(useRootSelector(PlanSelectors.subCategoriesSelector), 'categoryId')
  const isAll = catId === SHOW_MORE
  // Undefined while the catalogue is empty or when no group has this id; the sheet then shows no
  // cards.
  const chosen = groups.find(([first]) => first?.categoryId === catId)
  const title = isAll ? I18n.allProducts : categoryName(chosen)
  return (
    <CustomBottomSheet
      name={title}
      visible={visible && isFocused}
      onClose={onClose}
      snapPoint={isAll ? '100%' : '60%'}
    >
      <View style={styles.head}>
        <Text look="sectionTitle" style={styles.title}>
          {title}
        </Text>
        <CloseButton onPress={onClose} />
      </View>
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.page}
      >
        {!groups.length && <Missing load={PlanService.loadCatalogue} />}
        {isAll
          ? groups.map((plans) => (
              <CategoryDetail key={plans[0]?.categoryId} plans={plans} categoryName={categoryName(plans)} />
            ))
          : chosen && <SubCategories plans={chosen} />}
      </ScrollView>
    </CustomBottomSheet>
  )
}

/**
 * The default lets an unknown category through: the list is empty, and both names are passed on as
 * undefined.
 */
const categoryName = (plans: SubCategory[] = []) =>
  getMatchingLanguage(plans[0]?.categoryNameVi, plans[0]?.categoryNameEn)

/**
 * Used only when all categories show. For a single one the head of the sheet already bears the
 * name.
 */
const CategoryDetail = ({ plans, categoryName: title }: { plans: SubCategory[]; categoryName: string }) => (
  <View>
    <SectionTitle title={title} isFirst />
    <SubCategories plans={plans} />
  </View>
)

const SubCategories = ({ plans }: { plans: SubCategory[] }) => (
  <View style={styles.cards}>
    {plans.map((plan) => (
      <SubCategoryButton key={plan.subCategoryId} plan={plan} />
    ))}
  </View>
)

/**
 * The shortlist is emptied before the navigation, so the product screen does not open with items
 * that were picked among other products.
 */
function openProducts(subCategoryId: string) {
  SearchSettingService.clearAllAddedItemOnShortlist()
  globalNavigate(ScreenEnum.SearchExtendedScreen, { subCategoryId, isBrowsing: true })
  SearchSettingService.updateFirstRenderProduct(true)
}

/**
 * The names come from the catalogue and the description from the published configuration, joined
 * by `subCategoryId`. Either may lack the other, so a card can go without a published description.
 */
function SubCategoryButton({ plan }: { plan: SubCategory }) {
  const { subCategoryId, subCategoryNameVi, subCategoryNameEn } = plan
  const published = useRootSelector(OfflineSettingSelector.subCategorySelector)
  const description = findBy(published, 'subCategoryId', subCategoryId)?.description
  return (
    <Card onPress={() => openProducts(subCategoryId)} style={styles.card}>
      <Picture source={getSubCategoryHomeIcon(subCategoryId)} size={45} />
      <Text look="name">{getMatchingLanguage(subCategoryNameVi, subCategoryNameEn)}</Text>
      <Text look="note">{matchingText(description)}</Text>
    </Card>
  )
}

/**
 * Two cards take 2 × 48.5 = 97 % of a row, and `space-between` leaves the other 3 % as the gap
 * between them. A third card no longer fits and wraps.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  title: { flex: 1 },
  // As wide as the sheet and down to its edge, so that the cards keep their shadows.
  scroller: { marginHorizontal: -Sizes.Medium, marginBottom: -Sizes.Large },
  page: { paddingTop: Sizes.Regular, paddingHorizontal: Sizes.Medium, paddingBottom: fit(150) },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Sizes.Regular },
  card: { width: '48.5%', gap: Sizes.ExtraLight },
})
