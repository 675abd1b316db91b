/*
 * Asks for the monthly instalment of a loan and how long to insure it, and prices the plans that
 * protect its payment. Instalments and periods are lists from the store, and their ids are what is
 * kept and sent. The slider, however, works in months, so begin turns a period's id into months,
 * read turns months into an id, and the check refuses months that would not survive the way there
 * and back.
 */
import { validateTermLifeIcon } from '@/assets/image/journey'
import { financialProtectionFundIcon } from '@/assets/image/fund'
import { GeneralInformationSelectors } from '@/backend'
import { fmtDong } from '@/core/amount'
import { getIdInsuredPeriod, getValueInsuredPeriod } from '@/core/choices'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { reading } from '@/forms'
import { bold, I18n } from '@/i18n'
import { SearchProductService } from '@/search'

import type { PreQuoteForm } from '../form'

const { emiMasterSelector, insuredPeriodBillingProtectionSelector } = GeneralInformationSelectors
/**
 * A function, as is the one for periods, so the store is asked when the list is needed and not
 * when the module loads.
 */
const instalments = () => reading(() => emiMasterSelector(RootStore.getState()))
const periods = () => reading(() => insuredPeriodBillingProtectionSelector(RootStore.getState()))

/**
 * The lower end of the slider, and the one number that passes without being looked up.
 */
const LEAST_MONTHS = 3
/** This one goes out as the first period when the list lacks it; any other would be taken for it. */
const isOffered = (months: number) =>
  months === LEAST_MONTHS ||
  getValueInsuredPeriod(getIdInsuredPeriod(months, periods()), periods()) === months

export const loan: PreQuoteForm<'loan'> = {
  name: 'loan',
  setting: GeneralSettingPropertyEnum.ShowSubCategoryBillingProtection,
  productSetting: GeneralSettingPropertyEnum.ProductShowBillingProtectionInformation,
  leavesPlan: true,

  words: () => ({
    title: 'loanInformation',
    text: 'kindlyProvideInformationAboutYourLoanToChooseSuitableProducts',
    submit: 'submitV2',
    cancel: 'cancelVi',
  }),
  picture: validateTermLifeIcon,
  fields: () => ({
    emi: {
      kind: 'choice',
      label: 'equatedMonthlyInstallmentEMI',
      hint: 'selectEMI',
      // The text is looked up on demand, like the unit of the slider and the name of the company.
      info: () => I18n.isASetMonthlyPaymentProvidedByABorrowerTo,
      options: () => instalments().map(({ Id, Description }) => ({ id: Id, name: fmtDong(Description) })),
    },
    closest: {
      kind: 'notice',
      words: () =>
        [
          I18n.kindlySelectTheClosestAmountWithTheEMI,
          bold(I18n.forExample),
          I18n.ifTheEMIIsPleaseSelectVND,
        ].join('<br>'),
    },
    months: {
      kind: 'slider',
      label: 'selectTheInsuredPeriod',
      min: LEAST_MONTHS,
      max: 12,
      unit: () => ` ${I18n.months}`,
      // With periods of 3, 6 and 12 months, 6 finds its own id and reads back as 6. But 7 has no
      // id and gets that of the first period, which reads back as 3, so it is refused.
      check: (months) => (isOffered(months) ? undefined : I18n.invalidValue),
    },
    creditCompany: {
      kind: 'choice',
      label: 'creditCompany',
      // There is one choice and it can't be edited, so the value has to come from the kept answers
      // through begin.
      options: () => [{ id: 'DIRIZIVE', name: I18n.dirizive }],
      isReadOnly: true,
    },
  }),

  begin: ({ emi, insuredPeriod, creditCompany }) => ({
    emi,
    months: getValueInsuredPeriod(insuredPeriod, periods()),
    creditCompany,
  }),
  // The id is looked up in the list as it is now. It relies on the check having passed, since
  // months without a period would silently be kept as another one.
  read: ({ emi, months, creditCompany }) => ({
    emi: String(emi),
    insuredPeriod: getIdInsuredPeriod(Number(months), periods()),
    creditCompany: String(creditCompany),
  }),
  // Duration carries the id of the period, not the months. The credit company is kept for the card
  // but not sent.
  request: ({ emi, insuredPeriod }) => ({ productId: '', EMIOption: emi, Duration: insuredPeriod }),
  load: SearchProductService.loadProductList,

  cardPicture: () => financialProtectionFundIcon,
  // An empty instalment or period is passed on as it is, so its row shows no amount or unit. An
  // instalment that is no longer in the list is shown as 0. The company's name is looked up by its
  // id in small letters, 'DIRIZIVE' under 'dirizive', and is blank if there is no such text.
  card: ({ emi, insuredPeriod, creditCompany }) => ({
    title: I18n.loanInformation,
    text: I18n.thePremiumMayBeBasedOnTheInformationYouProvide,
    rows: [
      [I18n.emi, emi && fmtDong(findBy(instalments(), 'Id', emi)?.Description ?? 0)],
      [
        I18n.insuredPeriod,
        insuredPeriod && `${getValueInsuredPeriod(insuredPeriod, periods())} ${I18n.monthsUpcase.trim()}`,
      ],
      [I18n.creditCompany, I18n.getString(creditCompany.toLowerCase()) ?? ''],
    ],
  }),
}
