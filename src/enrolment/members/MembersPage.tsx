/*
 * Runs the page on which members are added, filled in and removed. The members live in the
 * `application` form; the page itself holds only which member is open and which places are ticked
 * for removal. `countMembers` derives the places and the completeness from the form, and the list,
 * the foot and the sheet follow from these. While a removal is under way, the head, the foot and a
 * press on a row change their meaning. Closing writes to the form whether everybody is complete.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { Button, HtmlText, Link, Notice, Picture, Screen, Text } from '@/components'
import { CardHead } from '@/components/cards'
import { globalGoBack } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { FormContext, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { Sizes, Tone } from '@/theme'

import { POLICY_HOLDER_RELATION } from '../journey/companions'
import { addMember, removeMembers } from '../journey/members'
import { application } from '../journey/state'
import { countMembers } from './countMembers'
import { EditMember } from './EditMember'
import { isChildPlace } from './groups'
import { MemberList } from './MemberList'
import { MembersHead } from './MembersHead'
import { useMembersKind } from './useMembersKind'

const { GROUP_ADULT, GROUP_CHILD } = POLICY_HOLDER_RELATION

/**
 * Place 1 is kept for the second adult, and children fill the places from 2 on without gaps. With
 * two children, at 2 and 3, the next one gets 2 + 2 = 4, whether or not place 1 is taken. An
 * answer that is neither kind adds nobody.
 */
async function addToFamily(places: readonly number[]) {
  const children = places.filter(isChildPlace).length
  const isFull = { adult: places.includes(1), child: children >= 3 }
  const chosen = await askUser('PopupAskTypeMemberWantToAdd', isFull)
  if (chosen === 'adult') addMember(application, 1, GROUP_ADULT)
  if (chosen === 'child') addMember(application, children + 2, GROUP_CHILD)
}

/** Takes members off. `removed` holds the places that are ticked, once the user has begun to. */
function useRemoval(places: readonly number[], isFamily: boolean | undefined) {
  // Undefined means that no removal is under way; an empty array means that one has begun with
  // nobody ticked.
  const [removed, setRemoved] = useState<readonly number[]>()
  const leave = () => setRemoved(undefined)
  return {
    removed,
    begin: () => setRemoved([]),
    leave,
    toggle(place: number) {
      if (!removed) return
      const isChosen = removed.includes(place)
      setRemoved(isChosen ? removed.filter((one) => one !== place) : [...removed, place])
    },
    async remove() {
      // If the user declines, the ticks stay as they are.
      if (!removed || !(await askUser('RemoveInsuredMembers'))) return
      removeMembers(application, removed)
      // The ticks are dropped after the removal, since they name places as they were before it.
      leave()
    },
    /** One member has to stay, and on a trip of a family one of the children. */
    mayRemove(place: number) {
      // Somebody ticked can always be unticked, or the choice could not be taken back.
      if (!removed || removed.includes(place)) return true
      // True once all but one of the group are ticked: with 1 and 2 of [1, 2, 3] ticked, 2 >= 2
      // holds and 3 has to stay. In a group of one it is true from the start.
      const isLastOf = (group: readonly number[]) =>
        group.filter((one) => removed.includes(one)).length >= group.length - 1
      // In a family with places [1, 2, 3], ticking child 2 blocks child 3, but adult 1 can still
      // be ticked.
      return !isLastOf(places) && !(isFamily && isChildPlace(place) && isLastOf(places.filter(isChildPlace)))
    },
  }
}

/** Everybody who is insured besides the policy holder: to fill in, to add to and to remove from. */
export default function ReviewGroupMemberInfoScreen() {
  useLanguage()
  const kind = useMembersKind()
  // The form is passed in, because the `FormContext` is provided only further down, in what this
  // page returns.
  const { places, complete } = useFormValue(countMembers, application)
  const [shown, show] = useState<number>()
  const { removed, begin, leave, toggle, remove, mayRemove } = useRemoval(places, kind.isFamily)
  // Without the first test, an empty list would count as complete, as 0 equals 0.
  const isComplete = places.length > 0 && complete === places.length

  function close() {
    const section = kind.isFamily ? 'familyMembersInformationSection' : 'groupMembersInformationSection'
    // Written when incomplete, too, so that an earlier true doesn't outlast a member added later.
    application.put({ [section]: isComplete })
    globalGoBack()
  }
  function add() {
    if (kind.isFamily) return addToFamily(places)
    // The holder has place 0, so the next free place is one more than the count: after [1, 2]
    // comes 3. This relies on places without gaps.
    addMember(application, places.length + 1, application.get('travelType') ? GROUP_ADULT : undefined)
  }
  // False while somebody is incomplete. It is turned into undefined below, because `MembersHead`
  // puts its close button only in place of null or undefined.
  const done = isComplete && <Button look="small" title={I18n.finishedTravel} onPress={close} />

  // During a removal, the link and the closing of the head only end that mode and leave the page
  // open. The warning that one person has to stay appears when all but one are ticked; with a
  // single member that is at once, as 0 equals 1 - 1. The button for adding gives way to a warning
  // when `kind.most` is reached.
  return (
    <FormContext value={application}>
      <Screen
        isStill
        header={
          <MembersHead
            title={I18n[kind.title]}
            end={removed ? <Link title={I18n.backVi} onPress={leave} /> : done || undefined}
            onClose={removed ? leave : close}
          />
        }
        foot={
          removed ? (
            <RemovalFoot count={removed.length} onPress={() => void remove()} />
          ) : (
            <CompletenessFoot complete={complete} count={places.length} />
          )
        }
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <CardHead
            isPage
            start={<Picture source={kind.picture} size={80} />}
            title={I18n[kind.listTitle]}
            note={I18n[kind.listText]}
          />
          <MemberList
            kind={kind}
            places={places}
            removed={removed}
            mayRemove={mayRemove}
            onPress={removed ? toggle : show}
          />
          {removed && removed.length === places.length - 1 && (
            <Warning html={I18n.thisProductRequiredAtLeastInsuredPerson} />
          )}
          {!removed && places.length >= kind.most && (
            <Warning html={I18n.youAreReachedYourLimitOnTheNumberOfMembers} />
          )}
          {!removed && places.length < kind.most && (
            <Button look="second" title={I18n.addedMembersTravel} onPress={() => void add()} />
          )}
          {!removed && (
            <Link
              sign="bin"
              title={I18n.removeMembers}
              color={Tone.danger}
              onPress={begin}
              style={styles.link}
            />
          )}
        </ScrollView>
      </Screen>
      <EditMember kind={kind} places={places} place={shown} onShow={show} />
    </FormContext>
  )
}

/**
 * With nobody ticked the button is disabled, so the question about removing is never asked for an
 * empty choice.
 */
const RemovalFoot = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <View style={styles.foot}>
    <Text look="body" style={styles.words}>
      <Text look="total">{count}</Text> {I18n.membersSelected}
    </Text>
    <Button look="small" title={I18n.removeMember} disabled={count === 0} onPress={onPress} />
  </View>
)

/** Counts the policy holder, too, of whom all is told by now. */
const CompletenessFoot = ({ complete, count }: { complete: number; count: number }) => (
  <View style={styles.foot}>
    <Text look="total" color={complete === count ? Tone.success : undefined}>
      {`${complete + 1} / ${count + 1}`}
    </Text>
    <Text look="body">{I18n.profileCompleteness}</Text>
  </View>
)

const Warning = ({ html }: { html: string }) => (
  <Notice icon={<Picture source={alertOctagonIcon} size={18} />}>
    <HtmlText html={html} />
  </Notice>
)

const styles = StyleSheet.create({
  page: {
    gap: Sizes.SemiLarge,
    paddingHorizontal: Sizes.Medium,
    paddingBottom: Sizes.Large,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  words: { flex: 1 },
  link: { alignSelf: 'center' },
})
