/*
 * Lists the insured people of the open application in a card, with name, birthday and identity
 * number, and links to their details. The kind from useMembersKind sets the column titles, the
 * identity number that is shown and whether adults and children are grouped apart. groupsOf
 * divides the places, and each Row then reads its own person from the form through tell.
 */
import { StyleSheet, View } from 'react-native'

import { keyIcon } from '@/assets/image/members'
import { Card, Link, Picture, Rows, SectionTitle, Text } from '@/components'
import { formatDay } from '@/core/day'
import { labelText } from '@/core/label'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { useFormValue, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { NOTHING } from '@/review'
import type { SectionProps } from '@/sections'
import { fit, Sizes } from '@/theme'

import { insuredPlaces } from '../journey/members'
import { groupsOf } from './groups'
import type { MembersKind } from './kinds'
import { MemberRow } from './MemberRow'
import { useMembersKind } from './useMembersKind'

/**
 * The ids lack the place, which tell appends: a passport at place 2 is read from
 * "insuredPassportNumber_2".
 */
const paperFields = { passport: 'insuredPassportNumber', nationalId: 'insuredNationalId' } as const

const openDetails = () => globalNavigate(ScreenEnum.RenderMemberListTravelScreen)

/** Everybody who is insured, in short. */
export default function MembersTable({ group: { headline } }: SectionProps) {
  useLanguage()
  const kind = useMembersKind()
  const groups = groupsOf(kind, useFormValue(insuredPlaces))
  return (
    <>
      <SectionTitle title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
      <Card isList>
        <View style={styles.head}>
          <Text look="note" style={styles.number}>
            #
          </Text>
          <Text look="note" style={styles.words}>
            {I18n[kind.columnTitle]}
          </Text>
          <Text look="note" right>
            {I18n[kind.paperTitle].replace('\n', ' ')}
          </Text>
        </View>
        {groups.map(({ title, members }) => (
          <View key={title ?? ''}>
            {title && <Text look="label">{title}</Text>}
            <Rows>
              {members.map((place, index) => (
                <Row key={place} kind={kind} place={place} number={kind.isFamily ? index + 1 : place + 1} />
              ))}
            </Rows>
          </View>
        ))}
        <Link title={I18n.viewMemberDetails} onPress={openDetails} style={styles.link} />
      </Card>
    </>
  )
}

/**
 * Takes the kind and the place first and returns the selector that useFormValue runs on the form.
 * With ||, an empty text is replaced by NOTHING just as a missing one is.
 */
const tell =
  ({ paper }: MembersKind, place: number) =>
  ({ get }: Form) => ({
    name: get(`insuredFullName_${place}`) || NOTHING,
    birthday: formatDay(get(`insuredMemberDob_${place}`)) || NOTHING,
    number: get(`${paperFields[paper]}_${place}`) || NOTHING,
  })

/**
 * Place 0 is the policy holder, who gets a key instead of a number. A family counts anew in each
 * group, so places 2 and 3 are the children "01" and "02"; in an undivided list place 2 is "03",
 * since places start at 0.
 */
function Row({ kind, place, number }: { kind: MembersKind; place: number; number: number }) {
  const person = useFormValue(tell(kind, place))
  const isHolder = place === 0
  return (
    <MemberRow
      start={
        <View style={styles.number}>
          {isHolder ? (
            <Picture source={keyIcon} size={20} />
          ) : (
            <Text look="note">{String(number).padStart(2, '0')}</Text>
          )}
        </View>
      }
      title={person.name}
      note={isHolder ? `${person.birthday} - ${I18n[kind.holder]}` : person.birthday}
      end={<Text look="label">{person.number}</Text>}
    />
  )
}

/**
 * Shared by the "#" in the head and by the start of each row, which keeps the two in line.
 */
const NUMBER_WIDTH = 24

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: Sizes.RegularNext, paddingVertical: Sizes.Regular },
  number: { width: fit(NUMBER_WIDTH) },
  words: { flex: 1 },
  link: { alignSelf: 'center', paddingVertical: Sizes.RegularNext },
})
