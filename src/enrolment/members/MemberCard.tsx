/*
 * Draws one insured person as a card: name, birth date and gender on top, then the identity paper
 * and the relation to the policy holder. Which rows appear depends on the kind of cover and on
 * what is known of the person, so the caller may leave out any field of `Member`.
 */
import { GeneralInformationSelectors } from '@/backend'
import { keyIcon } from '@/assets/image/members'
import { Card, DataRow, Picture, Rows, Text } from '@/components'
import { formatDay, type DayLike } from '@/core/day'
import { PersonCoverOptionEnum } from '@/core/insured'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { I18n } from '@/i18n'
import { NOTHING, tellValue } from '@/review'

import type { MembersKind } from './kinds'
import { MemberRow } from './MemberRow'

/** What is known of somebody who is insured with others. */
export interface Member {
  name?: string
  dateOfBirth?: DayLike
  /** "M" or "F". */
  gender?: string
  passport?: string
  nationalId?: string
  /** A key of the table of relationships. */
  relation?: string
  /** The words by which the relation was chosen, where they are known. */
  relationWords?: string
}

interface MemberCardProps {
  kind: MembersKind
  number: number
  member: Member
}

/** Who somebody is, among those whom a policy insures. */
export function MemberCard({ kind, number, member }: MemberCardProps) {
  const relations = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const { name, dateOfBirth, gender, passport, nationalId, relation, relationWords } = member
  // The holder is known by the relation alone, so a caller has to pass `FieldMe` for the key icon
  // and the holder's line to appear.
  const isHolder = relation === PersonCoverOptionEnum.FieldMe
  const isTrip = kind.paper === 'passport'
  // An empty text counts as missing, too, and then the relation is looked up in the table by its
  // key.
  const told = relationWords || masterText(findBy(relations, 'Id', relation))
  // A passport is shown wherever there is one, and takes the place of the national ID. Without it,
  // a trip shows no paper at all, while other covers show the ID row even when its value is
  // missing. The holder's relation is told on a trip only, without the note that the others get
  // there.
  return (
    <Card isList>
      <Rows>
        <MemberRow
          start={isHolder && <Picture source={keyIcon} size={24} />}
          title={name ?? ''}
          note={[formatDay(dateOfBirth), gender && tellValue('insuredGender', gender)]
            .filter(Boolean)
            .join(' - ')}
          end={<Text look="note">{`#${number}`}</Text>}
        >
          {isHolder && <Text look="note">{I18n[kind.holder]}</Text>}
        </MemberRow>
        {!isTrip && !passport && (
          <DataRow label={I18n.nidCitizenCardNumber} value={nationalId || NOTHING} kind="identity" />
        )}
        {passport ? <DataRow label={I18n.passportNumber} value={passport} kind="identity" /> : null}
        {told && (isTrip || !isHolder) ? (
          <DataRow
            label={I18n.relationship}
            value={told}
            note={isTrip && !isHolder ? I18n.withPolicyHolder : undefined}
          />
        ) : null}
      </Rows>
    </Card>
  )
}
