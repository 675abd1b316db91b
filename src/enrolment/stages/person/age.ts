import { showSystemError, withOverlay } from '@/backend'
import { findOption, type FieldOption } from '@/core/choices'
import type { Day } from '@/core/day'
import { isAdultAge, PersonCoverOptionEnum } from '@/core/insured'
import { labelText, parseLabel } from '@/core/label'
import { askUser } from '@/core/questions'
import type { Form } from '@/forms'

import { askInsuredAge } from '../../journey/insuredAge'
import { RegisterFlowService } from '../../journey/service'
import { application } from '../../journey/state'
import { askAfterRefusedAge } from './refusedAge'

/** The rule of those who are insured by another one while they are children. */
const BY_AGE = 'checkIsUnderEighteenEligible'
const RELATION = 'policyHolderRelation'

type Options = readonly FieldOption[] | null | undefined

const isJudgedByAge = (relation: string, options: Options) =>
  findOption(options, relation)?.validation === BY_AGE

/** Whether later stages ask about the insured person; of one's own children the backend has told. */
export function asksForSection(relation: string, options: Options) {
  if (!isJudgedByAge(relation, options)) return 'false'
  return relation === PersonCoverOptionEnum.SonOrDaughter ? undefined : 'true'
}

export const chooseAgain = () => application.put({ [RELATION]: null, insuredDateOfBirth: null })

/** Asks for the birthday until there is one that the product takes; answers whether somebody else is to be chosen. */
async function settle(): Promise<'again' | void> {
  const person = labelText(parseLabel(application.get('policyHolderLanguage')))
  let birthday: Day | undefined = ''
  for (;;) {
    birthday = await askUser('ValidationInsuredAgeBottomSheet', { person, birthday })
    if (!birthday) return chooseAgain()
    const told = birthday
    const answer = await withOverlay(() => askInsuredAge(told))
    if (answer?.verdict === 'accepted') return take(told, answer.years)
    if (answer?.verdict !== 'refused') {
      if (answer) showSystemError()
      return chooseAgain()
    }
    const wish = await askAfterRefusedAge()
    if (wish === 'edit') continue
    chooseAgain()
    return wish
  }
}

async function take(birthday: Day, years?: number) {
  const isChild = !isAdultAge(years)
  application.put({
    isRenderInsuredSection: String(isChild),
    ...(isChild && { insuredDateOfBirth: birthday }),
  })
  application.hold(RELATION, false)
  if (!isChild) await RegisterFlowService.submitFormField()
}

const asksForAge = (relation: string) =>
  isJudgedByAge(relation, application.entry(RELATION)?.options) &&
  relation !== PersonCoverOptionEnum.SonOrDaughter

export async function settleAge(relation: string) {
  if (!asksForAge(relation)) return undefined
  application.hold(RELATION, true)
  try {
    return await settle()
  } finally {
    application.hold(RELATION, false)
  }
}

/** There is no going on with a person whose age isn't known: a user who left while it was asked for is asked again. */
export async function isAgeTold() {
  const relation = application.get(RELATION)
  const isTold =
    application.get('isRenderInsuredSection') !== 'true' || !!application.get('insuredDateOfBirth')
  if (isTold || !asksForAge(relation)) return true
  await settleAge(relation)
  return false
}

/** A child that is insured by this application: the user is told that they will hold the policy. */
export function isForChild(form: Form) {
  const isToldHere = !!form.get('insuredDateOfBirth') && 'insuredDateOfBirth' in form.changes()
  return isToldHere && form.get('isRenderInsuredSection') === 'true'
}
