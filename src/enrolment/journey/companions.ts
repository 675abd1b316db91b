import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { TravelTypeEnum } from '@/core/travel'
import type { Surroundings } from '@/forms'

/** What somebody who was added to a trip is to the policy holder. */
export const POLICY_HOLDER_RELATION = { GROUP_ADULT: '22', GROUP_CHILD: '23', CHILD: '3' } as const

const { GROUP_ADULT, GROUP_CHILD } = POLICY_HOLDER_RELATION

// The backend knows these records letter by letter, quotation marks and empty texts included.

const inGroup = {
  en: {
    text: 'Group member',
    about: 'Select Group member if the Insured Person has no above relationship with the Policy Holder',
  },
  vi: { text: 'Thành viên đoàn' },
}
const aboutGroup = (name: string) =>
  `Vui lòng chọn "${name}" nếu Người được bảo hiểm không thuộc những mối quan hệ trên.`

const labels = {
  group: {
    lang: {
      en: { text: inGroup.en.text, sysText: '', subText: inGroup.en.about },
      vi: { text: inGroup.vi.text, sysText: '', subText: aboutGroup('“Thành viên đoàn”') },
    },
  },
  groupAdult: {
    lang: {
      en: { text: inGroup.en.text, sysText: '', description: inGroup.en.about },
      vi: { text: inGroup.vi.text, sysText: '', description: aboutGroup('Thành viên đoàn') },
    },
  },
  child: {
    lang: {
      en: { text: 'Children', sysText: '', description: 'If he/she is your child' },
      vi: { text: 'Con cái', sysText: '', description: 'Nếu là con của Chủ hợp đồng.' },
    },
  },
}

const records: Partial<Record<string, Partial<Record<string, object>>>> = {
  [TravelTypeEnum.GROUP]: { [GROUP_ADULT]: labels.group },
  [TravelTypeEnum.FAMILY]: { [GROUP_ADULT]: labels.groupAdult, [GROUP_CHILD]: labels.child },
}

/** The headline of a person who was added to a trip, unless it is as it came. */
export function travelCompanion({ id, get, entry }: Surroundings) {
  const relationId = fieldIdOf('policyHolderRelation', readFieldId(id).place)
  const relation = get(relationId)
  const record = records[get('travelType')]?.[relation]
  const isAsItCame = relation === entry(relationId)?.value
  return record && !isAsItCame ? { value: JSON.stringify(record) } : undefined
}
