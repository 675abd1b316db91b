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

async function addToFamily(places: readonly number[]) {
  const children = places.filter(isChildPlace).length
  const isFull = { adult: places.includes(1), child: children >= 3 }
  const chosen = await askUser('PopupAskTypeMemberWantToAdd', isFull)
  if (chosen === 'adult') addMember(application, 1, GROUP_ADULT)
  if (chosen === 'child') addMember(application, children + 2, GROUP_CHILD)
}

/** Everybody who is insured besides the policy holder: to fill in, to add to and to remove from. */
export default function ReviewGroupMemberInfoScreen() {
  useLanguage()
  const kind = useMembersKind()
  const { places, complete } = useFormValue(countMembers, application)
  const [shown, show] = useState<number>()
  const [removed, setRemoved] = useState<readonly number[]>()
  const isComplete = places.length > 0 && complete === places.length

  function close() {
    const section = kind.isFamily ? 'familyMembersInformationSection' : 'groupMembersInformationSection'
    application.put({ [section]: isComplete })
    globalGoBack()
  }
  function add() {
    if (kind.isFamily) return addToFamily(places)
    addMember(application, places.length + 1, application.get('travelType') ? GROUP_ADULT : undefined)
  }
  async function remove() {
    if (!removed || !(await askUser('RemoveInsuredMembers'))) return
    removeMembers(application, removed)
    setRemoved(undefined)
  }

  /** Somebody stays, and on a trip of a family one of the children does. */
  function mayRemove(place: number) {
    if (!removed || removed.includes(place)) return true
    const isLastOf = (group: readonly number[]) =>
      group.filter((one) => removed.includes(one)).length >= group.length - 1
    return (
      !isLastOf(places) && !(kind.isFamily && isChildPlace(place) && isLastOf(places.filter(isChildPlace)))
    )
  }
  function press(place: number) {
    if (!removed) show(place)
    else if (removed.includes(place)) setRemoved(removed.filter((one) => one !== place))
    else setRemoved([...removed, place])
  }

  const leaveRemoval = () => setRemoved(undefined)
  const done = isComplete && <Button look="small" title={I18n.finishedTravel} onPress={close} />

  return (
    <FormContext value={application}>
      <Screen
        isStill
        header={
          <MembersHead
            title={I18n[kind.title]}
            end={removed ? <Link title={I18n.backVi} onPress={leaveRemoval} /> : done || undefined}
            onClose={removed ? leaveRemoval : close}
          />
        }
        foot={
          removed ? (
            <View style={styles.foot}>
              <Text look="body" style={styles.words}>
                <Text look="total">{removed.length}</Text> {I18n.membersSelected}
              </Text>
              <Button
                look="small"
                title={I18n.removeMember}
                disabled={removed.length === 0}
                onPress={() => void remove()}
              />
            </View>
          ) : (
            <View style={styles.foot}>
              <Text look="total" color={complete === places.length ? Tone.success : undefined}>
                {`${complete + 1} / ${places.length + 1}`}
              </Text>
              <Text look="body">{I18n.profileCompleteness}</Text>
            </View>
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
          <MemberList kind={kind} places={places} removed={removed} mayRemove={mayRemove} onPress={press} />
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
              onPress={() => setRemoved([])}
              style={styles.link}
            />
          )}
        </ScrollView>
      </Screen>
      <EditMember kind={kind} places={places} place={shown} onShow={show} />
    </FormContext>
  )
}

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
