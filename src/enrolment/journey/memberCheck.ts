import { checkGeneralSetting } from '@/backend'
import { ageOn } from '@/core/day'
import { fieldIdOf } from '@/core/fieldId'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { coversShop } from '@/core/products'
import { isEmpty, type Form } from '@/forms'

import { memberPlaces, type MemberPlace } from './members'
import { currentJourney } from './state'

/** From then on people have an identity card. */
const AGE_OF_CARD = 16

export type Readable = Pick<Form, 'ids' | 'state' | 'get' | 'entry' | 'createCell' | 'around'>

function judge(form: Readable, { place, kinds }: MemberPlace, productId: string) {
  const headline = fieldIdOf('informationOfInsured', place)
  const { isAnswered } = form.around(headline)
  const isKnownEmployee =
    coversShop(productId) &&
    !isEmpty(form.entry(headline)?.value) &&
    !kinds.some((kind) => isAnswered(fieldIdOf(kind, place)))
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

const verdicts = new WeakMap<Readable, Map<string, { read: () => boolean }>>()

/**
 * Whether all is there that is asked of an insured person: on trips everything, elsewhere children need neither a card
 * nor what is optional. Among many people, only whoever is being told of is judged anew.
 */
export function isMemberComplete(
  form: Readable,
  place: number,
  productId = currentJourney().carrierProductId ?? '',
) {
  const known = verdicts.get(form) ?? new Map<string, { read: () => boolean }>()
  verdicts.set(form, known)
  const key = `${productId}/${place}`
  const verdict =
    known.get(key) ??
    form.createCell(() => {
      const member = findBy(memberPlaces(form), 'place', place)
      return !!member && judge(form, member, productId)
    })
  known.set(key, verdict)
  return verdict.read()
}
