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
function goOn({ ProdutSubCategory, CarrierProductId, planId, ProdutCategory, CarrierId }: HomeParams) {
  const productId = CarrierProductId ?? ''
  if (ProdutSubCategory && !checkGeneralSetting(ListProductNotEffectByPropertyInformation, productId)) {
    globalNavigate(ScreenEnum.SearchExtendedScreen, { subCategoryId: ProdutSubCategory, productId })
  } else if (planId) {
    showPlanDetail({
      planId,
      CarrierProductId: productId,
      ProdutSubCategory: ProdutSubCategory ?? '',
      ProdutCategory,
      CarrierId,
    })
  }
}

/** Follows what the screen was opened with, once. */
export function useArrival(openCategory: (id: string) => void) {
  const navigation = useNavigation<{ setParams: (params: HomeParams) => void }>()
  const params = useParams<'Home'>()
  const arrive = useEffectEvent((arrived: HomeParams) => {
    if (arrived.ProdutSubCategory || arrived.CarrierProductId || arrived.planId) {
      navigation.setParams({ planId: null, ProdutSubCategory: null, CarrierProductId: null })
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
