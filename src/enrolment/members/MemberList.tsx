/*
 * Lists the policy holder and the other insured members in their groups. The same rows serve two
 * modes: they open a member while `removed` is undefined, and are checkboxes once it is an array,
 * even an empty one. The list keeps no state; presses go to the caller, and names and completeness
 * are read from the form.
 */
import { View } from 'react-native'

import { keyIcon } from '@/assets/image/members'
import { Card, ChoiceMark, Picture, Rows, SectionTitle, Sign } from '@/components'
import { getPersonImage } from '@/components/pictures/people'
import { useFormValue } from '@/forms'
import { I18n } from '@/i18n'

import { isMemberComplete } from '../journey/memberCheck'
import { groupsOf } from './groups'
import type { MembersKind } from './kinds'
import { MemberRow } from './MemberRow'

interface MemberListProps {
  kind: MembersKind
  /**
   * Without the policy holder, whose place 0 is put in front here.
   */
  places: readonly number[]
  /** Those who are about to be removed, while some are. */
  removed?: readonly number[]
  /**
   * False disables the row, so it has to be true for all places while members are only opened.
   */
  mayRemove: (place: number) => boolean
  onPress: (place: number) => void
}

const twoDigits = (count: number) => String(count).padStart(2, '0')

/** Those who are insured, to be opened or ticked; the policy holder can't be either. */
export function MemberList({ kind, places, removed, mayRemove, onPress }: MemberListProps) {
  // Family adults [0, 1] give place 1 the number "01", and children [2, 3] give place 2 "01" as
  // well. Without a family, [0, 1, 2] gives place 1 "02".
  return groupsOf(kind, [0, ...places]).map(({ title, note, members }) => (
    <View key={title ?? ''}>
      {title && <SectionTitle isFirst title={title} note={note} />}
      <Card isList>
        <Rows>
          {members.map((place, index) =>
            place === 0 ? (
              <Holder key={place} title={I18n[kind.holder]} />
            ) : (
              <Member
                key={place}
                place={place}
                // The second adult of a family is its first member, elsewhere the policy holder is.
                number={twoDigits(kind.isFamily && members[0] === 0 ? index : index + 1)}
                isTicked={removed?.includes(place)}
                disabled={!mayRemove(place)}
                onPress={() => onPress(place)}
              />
            ),
          )}
        </Rows>
      </Card>
    </View>
  ))
}

function Holder({ title }: { title: string }) {
  // The holder's name comes from the holder's own field, not from one numbered by place as for the
  // others.
  const name = useFormValue(({ get }) => get('policyHolderFullName'))
  return <MemberRow start={<Picture source={keyIcon} size={24} />} title={title} note={name} />
}

interface MemberProps {
  place: number
  number: string
  isTicked?: boolean
  disabled: boolean
  onPress: () => void
}

/**
 * `press` carries `disabled` and `onPress` on to the row. While ticking, the checkbox takes the
 * place of the picture that tells whether the member is complete, and the arrow goes.
 */
function Member({ place, number, isTicked, ...press }: MemberProps) {
  const name = useFormValue(({ get }) => get(`insuredFullName_${place}`))
  const isComplete = useFormValue((form) => isMemberComplete(form, place))
  const gender = useFormValue(({ get }) => get(`insuredGender_${place}`))
  return (
    <MemberRow
      start={
        isTicked === undefined ? (
          <Picture source={getPersonImage(gender, isComplete ? 'complete' : 'off')} size={24} />
        ) : (
          <ChoiceMark kind="checkbox" isSelected={isTicked} />
        )
      }
      title={I18n.member + number}
      note={name}
      end={isTicked === undefined && <Sign name="next" size={18} />}
      isTicked={isTicked}
      {...press}
    />
  )
}
