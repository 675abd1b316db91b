/*
 * Asks a company for its number of employees and loads the plans priced for that group size. The
 * number is text in the field, a number among the kept answers and text again in the request. If
 * no plan is offered for it, the refusal puts the same message on the field as the range check
 * does.
 */
import { employeeIcon, employeeMainImage } from '@/assets/image/number-employee'
import { groupTripTypeIcon } from '@/assets/image/travel'
import { numberWithCommasDot } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { I18n } from '@/i18n'
import { SearchProductService } from '@/search'

import type { PreQuoteForm } from '../form'

/**
 * The highest number accepted, itself included.
 */
const MOST = 50_000

export const employees: PreQuoteForm<'employees'> = {
  name: 'employees',
  setting: GeneralSettingPropertyEnum.ShowSubcategoryCorporateInputNumber,
  productSetting: GeneralSettingPropertyEnum.ProductsShowEmployeeNo,
  hasNoCard: true,

  words: () => ({
    title: 'numberOfEmployeeInformation',
    text: 'firstPleaseInputEmployeeNumberToStartYourNumberCanDetermineThePremiumYouNeedToFillYourAgeToBeDetermineThePremium',
    submit: 'submit',
  }),
  picture: employeeMainImage,
  fields: () => ({
    numberEmployee: {
      kind: 'text',
      as: 'money',
      label: 'numberOfEmployee',
      hint: 'exNumberEmployee',
      icon: employeeIcon,
      // Both ends are included: 1 and 50000 pass, 0 and 50001 don't. Empty text counts as 0, and
      // text that is no number becomes NaN, which fails both comparisons, so each of them is
      // refused.
      check: (count) => (Number(count) >= 1 && Number(count) <= MOST ? undefined : I18n.invalidNumber),
      isSilentWhenEmpty: true,
    },
  }),

  begin: ({ numberEmployee }) => ({ numberEmployee }),
  read: ({ numberEmployee }) => ({ numberEmployee: Number(numberEmployee) }),
  request: ({ numberEmployee }) => ({ GroupSize: String(numberEmployee) }),
  load: SearchProductService.loadProductBaseOnEmployeeNo,
  refusal: { field: 'numberEmployee', text: 'invalidNumber' },

  cardPicture: () => groupTripTypeIcon,
  card: ({ numberEmployee }) => ({
    title: I18n.numberOfEmployee,
    rows: [[I18n.numberOfEmployee, numberWithCommasDot(numberEmployee)]],
  }),
}
