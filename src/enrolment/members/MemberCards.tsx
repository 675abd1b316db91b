/*
 * Lays out groups of insured people as a read-only page, one card for each member, with a heading
 * where the group has a title.
 */
import { Screen, SectionTitle, Stack } from '@/components'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import type { PeopleGroup } from './groups'
import type { MembersKind } from './kinds'
import { MemberCard, type Member } from './MemberCard'
import { MembersHead } from './MembersHead'

interface MemberCardsProps {
  kind: MembersKind
  /**
   * The caller does the counting. The number is also the key of the card, so it must be unique
   * within its group, though two groups may both start at 1.
   */
  groups: readonly PeopleGroup<Member & { number: number }>[]
}

/** A page about everybody whom a policy insures. */
export function MemberCards({ kind, groups }: MemberCardsProps) {
  useLanguage()
  return (
    <Screen header={<MembersHead title={I18n[kind.readTitle]} onClose={globalGoBack} />}>
      {groups.map(({ title, note, members }, index) => (
        <Stack key={index} isFirst={!title}>
          {title && <SectionTitle isFirst={index === 0} title={title} note={note} />}
          {members.map(({ number, ...member }) => (
            <MemberCard key={number} kind={kind} number={number} member={member} />
          ))}
        </Stack>
      ))}
    </Screen>
  )
}
