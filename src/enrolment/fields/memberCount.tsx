/*
 * Steps the number of insured people between 3 and 9 and hands it to the form as a string; an
 * empty or unreadable value shows as 3.
 */
import { Counter } from '@/components'
import type { FieldTable, OwnInputProps } from '@/forms'

/** The policy holder and two to eight others. */
const MemberCount = ({ value, onChange, ...field }: OwnInputProps<string>) => (
  <Counter
    {...field}
    min={3}
    max={9}
    value={Number.parseInt(value, 10) || 3}
    onChange={(count) => onChange(String(count))}
  />
)

export const memberCount: FieldTable = { numberOfInsuredMember: { kind: 'text', Input: MemberCount } }
