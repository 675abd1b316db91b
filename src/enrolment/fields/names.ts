import { capitalizeWords } from '@/core/names'
import type { FieldTable } from '@/forms'
import { I18n } from '@/i18n'

import { askToChange } from './cardData'
import { waitsForRelation } from './siblings'

function nameFault(name: string) {
  const words = name.trim().split(/\s+/).filter(Boolean)
  if (words.length === 0) return I18n.requiredField
  return words.length === 1 ? I18n.fullNameNeedSpace : undefined
}

export const fullName = {
  kind: 'text',
  as: 'fullName',
  hint: 'exFullName',
  tidy: (name: string) => capitalizeWords(name).trim(),
  check: nameFault,
} as const

export const names: FieldTable = {
  policyHolderFullName: { ...fullName, onLocked: askToChange.fullName },
  memberFullName: fullName,
  insuredFullName: { ...fullName, isReadOnly: waitsForRelation },
}
