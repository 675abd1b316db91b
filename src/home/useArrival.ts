/*
 * Turns the parameters of the home screen into a further step: a subcategory search, a plan's
 * details or the full list of categories. The effect hands changed parameters to arrive, which
 * clears them before acting.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { globalNavigate, ScreenEnum, useParams, type ParamsOf } from '@/core/navigation'
import { FlowEnum } from '@/core/session'
import { showPlanDetail } from '@/plan'

import { SHOW_MORE } from './layout'

type HomeParams = ParamsOf<'Home'>

const { ListProductNotEffectByPropertyInformation } = GeneralSettingPropertyEnum

/** Opens what a link to the home screen is really about. */
function goOn({ planId, productId, subCategoryId }: HomeParams) {
  const plan = { planId: planId ?? '', productId: productId ?? '', subCategoryId: subCategoryId ?? '' }
  // The subcategory goes first unless the setting check holds for the product. With both a
  // subcategory and a plan, a true check leads to the plan's details.
  if (subCategoryId && !checkGeneralSetting(ListProductNotEffectByPropertyInformation, plan.productId)) {
    globalNavigate(ScreenEnum.SearchExtendedScreen, { subCategoryId, productId: plan.productId })
  } else if (planId) void showPlanDetail(plan)
}

/** Follows what the screen was opened with, once. */
export function useArrival(openCategory: (id: string) => void) {
  const navigation = useNavigation<{ setParams: (params: HomeParams) => void }>()
  const params = useParams<'Home'>()
  // An effect event sees the latest openCategory without making the effect run again for it.
  const arrive = useEffectEvent((arrived: HomeParams) => {
    if (arrived.subCategoryId || arrived.productId || arrived.planId) {
      // Clearing changes the parameters and reruns the effect, which then finds nothing to follow.
      // The ids live on in arrived.
      navigation.setParams({ planId: null, productId: null, subCategoryId: null })
      goOn(arrived)
    } else if (arrived.type === FlowEnum.OpenAllCategory) {
      navigation.setParams({ type: '' })
      openCategory(SHOW_MORE)
    }
  })
  useEffect(() => {
    arrive(params)
  }, [params])
}
