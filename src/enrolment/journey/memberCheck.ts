import { checkGeneralSetting } from '@/backend'
import { ageOn } from '@/core/day'
import { fieldIdOf } from '@/core/fieldId'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { isEmpty, type Form } from '@/forms'

import { memberPlaces, type MemberPlace } from './members'
import { currentJourney } from './state'

/** From then on people have an identity card. */
const AGE_OF_CARD = 16

type Readable = Pick<Form, 'ids' | 'state' | 'get' | 'entry'>
type Person = Pick<MemberPlace, 'place' | 'kinds'>

/**
 * Whether all is there that is asked of an insured person: on trips everything, elsewhere children need neither a card
 * nor what is optional.
 */
export function isMemberComplete(form: Readable, { place, kinds }: Person, productId = '') {
  const isKnownEmployee =
    productId === ProductIdEnum.SELF_EMPLOYEE_PROTECTION &&
    !isEmpty(form.entry(fieldIdOf('informationOfInsured', place))?.value)
  if (isKnownEmployee) return true

  const isTrip = checkGeneralSetting(GeneralSettingPropertyEnum.ProductShowInforCardTrip, productId)
  const isChild = !isTrip && ageOn(form.get(fieldIdOf('insuredMemberDob', place))) < AGE_OF_CARD
  return kinds.every((kind) => {
    const { value, error, isRequired, isHidden } = form.state(fieldIdOf(kind, place))
    if (error) return false
    if (isHidden || !isEmpty(value)) return true
    return isChild && (!isRequired || kind === 'insuredNationalId')
  })
}

/** The same of whoever has a place in the open application. */
export function isPlaceComplete(form: Readable, place: number) {
  const member = findBy(memberPlaces(form), 'place', place)
  return !!member && isMemberComplete(form, member, currentJourney().carrierProductId)
}
