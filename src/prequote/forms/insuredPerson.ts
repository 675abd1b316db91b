/*
 * Asks for the birthday and gender of the person to be insured, and loads the plans that fit them.
 * The sub-category steers the form: it selects the words, hides the gender for women's covers, and
 * picks the title, note and rows of the card. When no plan is offered, the refusal is shown at the
 * birthday.
 */
import { validateTermLifeIcon } from '@/assets/image/journey'
import { GenderGroup } from '@/components'
import { getPersonImage } from '@/components/pictures/people'
import { formatDay, today } from '@/core/day'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { SubCategoryNameEnum } from '@/core/products'
import { I18n } from '@/i18n'
import { SearchProductService } from '@/search'

import type { PreQuoteForm } from '../form'

const { SingleHealth, WomanCare } = SubCategoryNameEnum

/**
 * Holds only the sub-categories that differ from usualWords, by their ids.
 */
const words = {
  [SingleHealth]: {
    title: 'insuredPersonInformationV2',
    text: 'singleHealthValidateInfoDesc',
    submit: 'submitV2',
    cancel: 'cancelVi',
  },
  [WomanCare]: {
    title: 'insuredInformation',
    text: 'firstPleaseInputInsuredDateOfBirthToStartYourAgeCanDetermineThePremium',
    submit: 'submit',
  },
} as const
const usualWords = {
  title: 'insuredInformation',
  text: 'firstPleaseInputInsuredDateOfBirthToStartYourAgeAndGenderCanDetermineThePremium',
  submit: 'submit',
} as const

export const insuredPerson: PreQuoteForm<'insuredPerson'> = {
  name: 'insuredPerson',
  setting: GeneralSettingPropertyEnum.ShowSubcategoryLifeValidateAge,
  summarySetting: GeneralSettingPropertyEnum.ShowSubCategoryHealthValidate,

  // An id without an entry gives undefined and falls back to the usual words. The cast merely lets
  // any id be looked up; it doesn't promise that there is an entry.
  words: ({ subCategoryId }) => words[subCategoryId as keyof typeof words] ?? usualWords,
  picture: validateTermLifeIcon,
  // The gender is hidden by the place, not by other values, so it doesn't change while the form is
  // open.
  fields: ({ subCategoryId }) => ({
    dob: { kind: 'day', label: 'dateOfBirth', max: today },
    gender: {
      kind: 'choice',
      label: 'gender',
      Input: GenderGroup,
      // Women's covers are for women.
      isHidden: subCategoryId === WomanCare,
    },
  }),

  // Passes over the kept answers: even when asked again, the form starts at today's date with no
  // gender chosen.
  begin: () => ({ dob: today() }),
  // Everything but 'M' is kept as 'F'. Women's covers rely on this, as their hidden field supplies
  // no gender and the request still has to send one.
  read: ({ dob, gender }) => ({ dob: String(dob), gender: gender === 'M' ? 'M' : 'F' }),
  request: ({ dob, gender }) => ({ productId: '', Gender: gender, DOB: dob }),
  load: SearchProductService.loadProductBaseOnValidateAge,
  refusal: { field: 'dob', text: 'invalidBirthday' },

  cardPicture: ({ gender }) => getPersonImage(gender),
  // Women's covers return early with the birthday alone, since their gender was never asked. The
  // others show both rows, and single health differs from the rest only in its title, note and
  // warning.
  card({ dob, gender }, { subCategoryId }) {
    const birth = [I18n.dateOfBirth, formatDay(dob)] as const
    if (subCategoryId === WomanCare) {
      return { title: I18n.insuredInformation, rows: [birth], note: I18n.yourAgeCanDetermineThePremium }
    }
    // Each row is marked as const, so it stays a pair of label and value, not a list of any
    // length.
    const rows = [birth, [I18n.gender, gender === 'M' ? I18n.male : I18n.female] as const]
    return subCategoryId === SingleHealth
      ? {
          title: I18n.insuredPersonInformationV2HasTextEnter,
          rows,
          note: I18n.yourAgeAndGenderCanDetermineThePremiumV2,
          warning: I18n.pleaseChangeInsuredPersonInformationToFindMoreProduct,
        }
      : {
          title: I18n.insuredInformation,
          rows,
          note: I18n.yourAgeAndGenderCanDetermineThePremium,
          warning: I18n.pleaseCheckTheDateOfBirthToApplyForPolicy,
        }
  },
}
