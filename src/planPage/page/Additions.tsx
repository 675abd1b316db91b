/*
 * Offers extras for the quoted plan and hands presses to the draft. The plan comes from the page
 * context and the picks from the draft context, so a toggle goes up to the page's state and
 * returns as a new `chosen`. A shop gets packages, which also need a number of employees; another
 * product gets riders sorted by `RiderId`, or nothing.
 */
import { useMemo } from 'react'

import { selectTold } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { PackageList, RiderList } from '@/benefits'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { sortByKeyName } from '@/core/lists'
import { coversShop } from '@/core/products'
import { useRootSelector } from '@/core/state'

import { useDraft, usePlanPage } from './PlanPage'

/** What can be added to the plan: riders or, for a shop, packages for those who work there. */
export function Additions() {
  const { productId, subCategoryId, quote } = usePlanPage()
  const { chosen, toggle, employees, askForEmployees } = useDraft()
  const { insuredPerson } = useRootSelector(selectTold(subCategoryId))
  const { plan } = quote
  const riders = useMemo(() => sortByKeyName(plan?.RiderRelations ?? [], 'RiderId'), [plan])

  if (coversShop(productId)) {
    return (
      <PackageList
        riders={plan?.RiderRelations}
        chosen={chosen}
        employees={employees}
        onToggle={toggle}
        onAskEmployees={askForEmployees}
      />
    )
  }
  const isWithout = checkGeneralSetting(GeneralSettingPropertyEnum.ProductIgnoreRiderRelations, productId)
  // Riders show only beside benefits, so an absent or empty `PlanBenefits` hides them too. A shop
  // has already returned above, so none of these checks hides its packages.
  if (isWithout || !riders.length || !plan?.PlanBenefits?.length) return null
  return (
    <RiderList
      riders={riders}
      benefits={plan.PlanBenefits}
      productId={productId}
      chosen={chosen}
      insured={insuredPerson}
      onToggle={toggle}
    />
  )
}
