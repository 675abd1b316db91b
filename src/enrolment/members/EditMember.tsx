/*
 * Shows one insured member at a time in a full-screen sheet: the fields of that member, and a bar
 * that leads to the neighbours. The page around it owns who is shown. An arrow calls `onShow` with
 * another place, closing calls it with undefined, and the outcome comes back as the prop `place`.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import {
  circleButtonNextDisble,
  circleButtonNextEnable,
  circleButtonPreDisble,
  circleButtonPreEnable,
} from '@/assets/image/members'
import {
  FloatingBar,
  FullScreenModal,
  Link,
  ModalHead,
  Picture,
  Press,
  Text,
  type PictureHandle,
} from '@/components'
import { getPersonImage } from '@/components/pictures/people'
import { fieldIdOf } from '@/core/fieldId'
import { findBy } from '@/core/lists'
import { Field, useFormValue } from '@/forms'
import { I18n } from '@/i18n'
import { Sizes } from '@/theme'

import { isMemberComplete } from '../journey/memberCheck'
import { memberPlaces } from '../journey/members'
import { isChildPlace } from './groups'
import type { MembersKind } from './kinds'

interface EditMemberProps {
  kind: MembersKind
  places: readonly number[]
  /** Nothing while no member is shown. */
  place?: number
  onShow: (place?: number) => void
}

/**
 * Takes out the first "#" only; the number is drawn apart from the title.
 */
const withoutNumber = (title: string) => title.replace('#', '').trim()

/** Who is shown, and of how many. */
function positionOf({ isFamily }: MembersKind, places: readonly number[], place: number) {
  // Place 0 is the policy holder, who counts but isn't in `places`: place 1 of [1, 2, 3] is number
  // 2 of 4.
  if (!isFamily) return [withoutNumber(I18n.member), place + 1, places.length + 1] as const
  // In a family, place 1 is the second adult and children start at 2, so the child at place 3 is
  // number 2 of the children.
  return isChildPlace(place)
    ? ([withoutNumber(I18n.childMember), place - 1, places.filter(isChildPlace).length] as const)
    : ([withoutNumber(I18n.adultMember), place + 1, 2] as const)
}

/** What there is to tell of one member, with the ways to those beside them. */
export function EditMember({ kind, places, place: shown, onShow }: EditMemberProps) {
  // The member stays drawn until the sheet has closed.
  const [place, setPlace] = useState(shown)
  // Setting state while drawing makes React draw again at once. The second test ends that, since
  // `place` equals `shown` by then; the first keeps the last member when `shown` becomes
  // undefined.
  if (shown !== undefined && shown !== place) setPlace(shown)
  const close = () => onShow(undefined)
  const title = I18n[kind.personTitle].replace('\n', ' ')

  // `Person` has the place as its key, so a step to a neighbour mounts it anew, scrolled to the
  // top.
  return (
    <FullScreenModal
      isForm
      visible={shown !== undefined}
      title={title}
      onClose={close}
      head={<ModalHead title={title} end={<Link title={I18n.backVi} onPress={close} />} onClose={close} />}
    >
      {place !== undefined && (
        <>
          <Person key={place} place={place} />
          <Steps kind={kind} places={places} place={place} onShow={onShow} />
        </>
      )}
    </FullScreenModal>
  )
}

function Person({ place }: { place: number }) {
  // A place that the form doesn't hold has no kinds, and the page is then empty instead of
  // failing.
  const kinds = useFormValue((form) => findBy(memberPlaces(form), 'place', place)?.kinds ?? [])
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.person}
    >
      {kinds.map((kind) => (
        <Field key={kind} id={fieldIdOf(kind, place)} />
      ))}
    </ScrollView>
  )
}

function Steps({ kind, places, place, onShow }: EditMemberProps & { place: number }) {
  const isComplete = useFormValue((form) => isMemberComplete(form, place))
  const gender = useFormValue(({ get }) => get(`insuredGender_${place}`))
  const [title, number, count] = positionOf(kind, places, place)
  // The button is named after the member it leads to; `slice(0, 2)` leaves out the count. From
  // place 1 the way back is disabled, as 0 isn't in `places`, and so it is from child 2 while
  // there is no second adult.
  const step = (to: number, [on, off]: readonly [PictureHandle, PictureHandle]) => {
    const isThere = places.includes(to)
    return (
      <Press
        name={positionOf(kind, places, to).slice(0, 2).join(' ')}
        disabled={!isThere}
        onPress={() => onShow(to)}
      >
        <Picture source={isThere ? on : off} size={40} />
      </Press>
    )
  }
  return (
    <FloatingBar style={styles.steps}>
      {step(place - 1, [circleButtonPreEnable, circleButtonPreDisble])}
      <View style={styles.position}>
        <Picture source={getPersonImage(gender, isComplete ? 'complete' : 'off')} size={24} />
        <Text look="amount">
          {title} <Text look="amount" orange>{`${number} / ${count}`}</Text>
        </Text>
      </View>
      {step(place + 1, [circleButtonNextEnable, circleButtonNextDisble])}
    </FloatingBar>
  )
}

const styles = StyleSheet.create({
  person: { gap: Sizes.Medium, padding: Sizes.Medium, paddingBottom: Sizes.Wide },
  steps: { justifyContent: 'space-between' },
  position: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
})
