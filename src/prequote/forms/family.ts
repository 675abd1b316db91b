/*
 * Asks how many members a family has, and prices the family's accident plans by that number. The
 * count stays text all the way from the field to the request and the card. One flag outside the
 * form links three of its methods: onCancel sets it, begin looks at it to decide whether the field
 * starts empty, and read clears it.
 */
import { validateTermLifeIcon } from '@/assets/image/journey'
import { auditIcon, familyTripTypeIcon } from '@/assets/image/travel'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { bold, I18n, markWords } from '@/i18n'
import { SearchProductService } from '@/search'

import type { PreQuoteForm } from '../form'

/**
 * Both limits are themselves allowed.
 */
const LEAST = 2
const MOST = 10

/** Once it was put away, the number that is kept doesn't come back into the sheet until another one is sent. */
let isEmptied = false

/**
 * The separator carries the bullet, so each item after the bold heading gets one and the heading
 * gets none.
 */
const whoCounts = () =>
  [
    bold(I18n.familyMembersInclude),
    I18n.familyMembersInclude_Item1,
    I18n.familyMembersInclude_Item2,
    I18n.familyMembersInclude_Item3,
  ].join('<br>• ')

export const family: PreQuoteForm<'family'> = {
  name: 'family',
  setting: GeneralSettingPropertyEnum.ShowSubCategoryFamilyAccident,
  productSetting: GeneralSettingPropertyEnum.ProductNeedToValidateMembers,

  words: () => ({ title: 'familyInformation', text: 'familyAccidentValidateMembers', submit: 'updateVi' }),
  picture: validateTermLifeIcon,
  fields: () => ({
    members: {
      kind: 'text',
      as: 'digits',
      label: 'numberOfFamilyMembers',
      hint: 'enter12Members',
      maxLength: 2,
      icon: auditIcon,
      info: whoCounts,
      note: () =>
        markWords(I18n.numberOfFamilyMembersDesc, [I18n.numberOfFamilyMembersDescHighlighted], {
          ignoresCase: true,
        }),
      // The two digits that the field takes reach up to 99, so the range needs this check: '2' and
      // '10' pass, '1' and '11' are refused, and empty text counts as 0 and is refused too.
      check: (count) =>
        Number(count) >= LEAST && Number(count) <= MOST ? undefined : I18n.invalidNumberOfMembers,
      isJudgedWhenLeft: true,
      isSilentWhenEmpty: true,
    },
  }),

  begin: ({ members }) => ({ members: isEmptied ? '' : members }),
  // Has a side effect besides converting, so call it only for answers that are really sent. With 4
  // kept, a cancelled sheet next opens empty; once 5 is sent, it opens with 5 again.
  read({ members }) {
    isEmptied = false
    return { members: String(members) }
  },
  request: ({ members }) => ({ productId: '', NoOfMembers: members }),
  load: SearchProductService.loadProductList,
  // Touches the flag alone. The kept number stays, and the card and the request go on using it.
  onCancel: () => void (isEmptied = true),

  cardPicture: () => familyTripTypeIcon,
  card: ({ members }) => ({
    title: I18n.familyInformationShort,
    text: I18n.yourFamilyMembersCanDetermineThePremium,
    rows: [[I18n.numberOfFamilyMembers, members]],
  }),
}
