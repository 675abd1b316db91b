/*
 * Asks for an investment plan and the person behind it, in two headed parts of one long form, and
 * loads the plans for the answers. The form and the kept answers speak differently: the slider
 * holds millions while an amount's id is kept, and the gender is a letter in the form but a
 * boolean when kept. begin and read translate between the two, and both need the list of annual
 * amounts from the store. Answers given by someone who isn't signed in are dropped when the sheet
 * is put away.
 */
import { View } from 'react-native'

import { fundIncreasesAssetsIcon } from '@/assets/image/fund'
import { GeneralInformationSelectors } from '@/backend'
import { DateField, GenderGroup, Text } from '@/components'
import { ONE_MILION } from '@/core/constants'
import { getIdAnnualAmount, getValueAnnualAmount, YEARS_INVESTED } from '@/core/choices'
import { formatDay, today } from '@/core/day'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { maritalStatuses } from '@/core/insured'
import { findBy } from '@/core/lists'
import { getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { useForm, type FieldRow, type OwnInputProps } from '@/forms'
import { I18n, type TextKey } from '@/i18n'
import { SearchProductService } from '@/search'
import { forgetAnswers } from '@/answers'

import { ExploreFinanceRequirementsComponent } from '../ExploreFinance'
import type { PreQuoteForm } from '../form'

/**
 * Reads the store at each call, so a list that arrives later is used. It is no subscription: a
 * change of the list doesn't redraw anything by itself.
 */
const annualAmounts = () => GeneralInformationSelectors.annualAmountSelector(RootStore.getState())

/**
 * An id without a number of years gives empty text, not a bare unit.
 */
const inYears = (id: string) => (YEARS_INVESTED[id] ? `${YEARS_INVESTED[id]} ${I18n.years}` : '')

/**
 * Makes a row that holds no value. It takes the keys of its texts and looks them up when it is
 * drawn.
 */
const heading = (title: TextKey, text: TextKey): FieldRow => ({
  kind: 'notice',
  Input: () => (
    <View>
      <Text look="name">{I18n[title]}</Text>
      <Text look="note">{I18n[text]}</Text>
    </View>
  ),
})

/** Without a birthday there is no price, so putting the calendar away isn't passed over. */
function Birthday({ id, ...field }: OwnInputProps<string>) {
  // Works only inside a form, as it reports the refusal to the form around it.
  const form = useForm()
  return (
    <DateField
      {...field}
      max={today()}
      onClose={() => {
        // Marks the field at once when the calendar closes and there is still no date; with a
        // date, closing changes nothing.
        if (!field.value) form.refuse(id, I18n.youNeedToFillYourAgeToBeDetermineThePremium)
      }}
    />
  )
}

/**
 * Null means that nothing was chosen yet and becomes empty text, so that it isn't mistaken for
 * false, which is 'F'.
 */
const genderOf = (isMale: boolean | null) => (isMale === null ? '' : isMale ? 'M' : 'F')

export const investment: PreQuoteForm<'investment'> = {
  name: 'investment',
  setting: GeneralSettingPropertyEnum.ShowStagingMyInvestment,
  productSetting: GeneralSettingPropertyEnum.ProductShowCardInvestInformation,
  leavesPlan: true,

  words: () => ({ submit: 'updateVi' }),
  fields: () => ({
    plan: heading('myInvestment', 'theRestRemainsAccountsToEarnFurtherInterest'),
    periodicWave: {
      kind: 'choice',
      as: 'tiles',
      label: 'selectInsuredPeriod',
      // The shortest one isn't offered any more.
      options: () => ['2', '3'].map((id) => ({ id, name: inYears(id) })),
    },
    millions: {
      kind: 'slider',
      label: 'selectAnnualPremium',
      min: 5,
      max: 20,
      unit: () => I18n.milionShort,
    },
    person: heading('myInformation', 'provideInformationToRegisterThePolicy'),
    dateOfBirth: { kind: 'day', label: 'dateOfBirth', Input: Birthday },
    gender: { kind: 'choice', label: 'gender', Input: GenderGroup },
    maritalStatus: { kind: 'choice', label: 'maritalStatus', options: maritalStatuses, isRequired: false },
    numberOfChildren: {
      kind: 'text',
      as: 'digits',
      label: 'numberOfChildren',
      maxLength: 2,
      isRequired: false,
    },
  }),
  Before: ExploreFinanceRequirementsComponent,
  pageTitle: 'investmentInformation',

  // Takes annualAmount out of the values, because the form knows only millions. Without a kept
  // amount the slider starts at 10, inside its range of 5 to 20. The other answers pass through
  // unchanged.
  begin: ({ annualAmount, gender, ...kept }) => ({
    ...kept,
    millions: annualAmount ? getValueAnnualAmount(annualAmount, annualAmounts()) : 10,
    gender: genderOf(gender),
  }),
  // Undoes begin: the millions become the id of an amount again, and 'M' becomes true. Any other
  // gender becomes false, so the null of a gender not yet chosen doesn't outlast a sent form. A
  // number of children left as empty text counts as 0.
  read: ({ periodicWave, millions, dateOfBirth, gender, maritalStatus, numberOfChildren }) => ({
    periodicWave: String(periodicWave),
    annualAmount: getIdAnnualAmount(Number(millions), annualAmounts()),
    dateOfBirth: String(dateOfBirth),
    gender: gender === 'M',
    maritalStatus: String(maritalStatus),
    numberOfChildren: Number(numberOfChildren),
  }),
  // AnnualAmount is the id of the amount as a number, not a sum of money. The marital status and
  // the children are kept but not sent.
  request: ({ periodicWave, annualAmount, gender, dateOfBirth }) => ({
    productId: '',
    Duration: Number(periodicWave),
    AnnualAmount: Number(annualAmount),
    Gender: genderOf(gender),
    DOB: dateOfBirth,
  }),
  load: SearchProductService.loadLoadUVLProductList,
  refusal: { field: 'dateOfBirth', text: 'invalidBirthday' },
  // Runs when the questions were asked again and closed without new answers; those of a signed-in
  // user stay as they were.
  onCancel() {
    // What a guest told of their means is not for the next user, and no price is shown for it.
    if (getSession() === 'signedIn') return
    forgetAnswers('investment')
  },

  cardPicture: () => fundIncreasesAssetsIcon,
  card({ periodicWave, annualAmount, dateOfBirth, gender }) {
    // The sum is read from the description of the kept id. An id that isn't in the list gives 0,
    // and a description that doesn't start with a number gives NaN; both count as no amount below
    // and are shown as '0'.
    const amount = Number.parseInt(findBy(annualAmounts(), 'Id', annualAmount)?.Description ?? '0', 10)
    return {
      title: I18n.investInformation,
      rows: [
        [I18n.insuredPeriod, inYears(periodicWave)],
        [I18n.annualAmount, amount ? amount / ONE_MILION + I18n.milionShortly : '0'],
        [I18n.dob, formatDay(dateOfBirth)],
        [I18n.gender, gender ? I18n.male : I18n.female],
      ],
    }
  },
}
