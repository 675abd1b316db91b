import type { ComponentType } from 'react'

import {
  BottomSheetPresentType,
  checkGeneralSetting,
  OfflineSettingSelector,
  OfflineSettingService,
  Purpose_Type_Car,
} from '@/backend'
import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'
import { RootStore, type RootState } from '@/core/state'
import type { TextKey } from '@/i18n'

export interface PreQuoteFormProps {
  /** Lies over the product list in place of standing before it. */
  isBottomSheet?: boolean
  /** The answers are kept, and the plans have their prices. */
  onDone: () => void
}

/** What a sub-category wants to know before it can tell prices. */
export interface PreQuoteForm {
  title: TextKey
  /** The list of the sub-categories that ask it. */
  setting: GeneralSettingProperty
  /** The list of those that sum the answers up above their plans, if it is another one. */
  summarySetting?: GeneralSettingProperty
  /** One after the other. */
  Forms?: readonly ComponentType<PreQuoteFormProps>[]
  Summary?: ComponentType<{ onPressChange: () => void }>
  /** Asks again over the list; without it, the list opens the form in a sheet of its own. */
  reopen?: () => void
  /** Forgets the answers. */
  reset?: () => void
}

const {
  onShowPopupCtplCar,
  onShowPopupInvestInformation,
  onShowPopupPDCar,
  onSubmitNumberEmployee,
  setBottomSheetFamilyAccidentState,
  setPopupBillingProtectionState,
} = OfflineSettingService

const read = <Value>(selector: (state: RootState) => Value) => selector(RootStore.getState())

/** In the order in which a sub-category with several of them asks. */
const preQuoteForms: readonly PreQuoteForm[] = [
  {
    title: 'insuredInformation',
    setting: GeneralSettingPropertyEnum.ShowSubcategoryLifeValidateAge,
    summarySetting: GeneralSettingPropertyEnum.ShowSubCategoryHealthValidate,
  },
  {
    title: 'numberOfEmployeeInformation',
    setting: GeneralSettingPropertyEnum.ShowSubcategoryCorporateInputNumber,
    reopen: () =>
      onSubmitNumberEmployee({
        ...read(OfflineSettingSelector.popupInputNumberEmployeeSelector),
        isShowInputNumberEmployee: true,
      }),
    reset: () => onSubmitNumberEmployee({ isShowInputNumberEmployee: false, numberEmployee: 1 }),
  },
  {
    title: 'tripInformation',
    setting: GeneralSettingPropertyEnum.ShowSubCategoryTravel,
    reopen: () => OfflineSettingService.setShowPopupTravelEasy({ isShowPopup: true }),
  },
  {
    title: 'propertyInformation',
    setting: GeneralSettingPropertyEnum.ShowSubCategoryCTPLCar,
    reopen: () => OfflineSettingService.onSetShowPopupCtplCar(true),
    reset: () =>
      onShowPopupCtplCar({
        isShowPopup: false,
        seats: undefined,
        pickupOrMinivan: undefined,
        purposeOfUsingVehicle: Purpose_Type_Car.NON_COMMERCIAL,
      }),
  },
  {
    title: 'propertyInformation',
    setting: GeneralSettingPropertyEnum.ShowSubCategoryPDCar,
    reopen: () =>
      onShowPopupPDCar({
        ...read(OfflineSettingSelector.popupPDCarStateSelector),
        isShowPopup: true,
        isPlanDetail: false,
      }),
    reset: () => onShowPopupPDCar({ isShowPopup: false, isPlanDetail: false }),
  },
  {
    title: 'insuredInformation',
    setting: GeneralSettingPropertyEnum.ShowSubCategoryBillingProtection,
    reopen: () =>
      setPopupBillingProtectionState({
        ...read(OfflineSettingSelector.popupBillingProtectionStateSelector),
        isShowPopup: true,
        isPlanDetail: false,
      }),
    reset: () =>
      setPopupBillingProtectionState({
        isShowPopup: false,
        isPlanDetail: false,
        emi: '',
        insuredPeriod: '',
        creditCompany: '',
      }),
  },
  {
    title: 'familyInformation',
    setting: GeneralSettingPropertyEnum.ShowSubCategoryFamilyAccident,
    reopen: () => setBottomSheetFamilyAccidentState({ presentType: BottomSheetPresentType.BottomSheet }),
    reset: () =>
      setBottomSheetFamilyAccidentState({
        extraData: { members: '' },
        presentType: BottomSheetPresentType.FlatView,
      }),
  },
  {
    title: 'investInformation',
    setting: GeneralSettingPropertyEnum.ShowStagingMyInvestment,
    reopen: () =>
      onShowPopupInvestInformation({
        ...read(OfflineSettingSelector.investInformationSelector),
        isShowPopup: true,
      }),
    reset: () =>
      onShowPopupInvestInformation({
        isShowPopup: false,
        periodicWave: '3',
        annualAmount: '6',
        dateOfBirth: '',
        gender: null,
        maritalStatus: '2',
        numberOfChildren: 0,
      }),
  },
]

/** What a sub-category asks before its product list. */
export const formsBefore = (subCategoryId: string) =>
  preQuoteForms.filter(({ setting }) => checkGeneralSetting(setting, subCategoryId))

/** What a product list sums up. */
export const formsAbove = (subCategoryId: string) =>
  preQuoteForms.filter(({ setting, summarySetting = setting }) =>
    checkGeneralSetting(summarySetting, subCategoryId),
  )

export const resetPreQuoteAnswers = () => preQuoteForms.forEach(({ reset }) => reset?.())
