/*
 * Derives three name fields from one shared row, adding a locked-state handler for the holder and
 * a read-only rule for the insured.
 */
import { fullName, type FieldTable } from '@/forms'

import { askToChange } from './cardData'
import { waitsForRelation } from './siblings'

export const names: FieldTable = {
  policyHolderFullName: { ...fullName, onLocked: askToChange.fullName },
  memberFullName: fullName,
  insuredFullName: { ...fullName, isReadOnly: waitsForRelation },
}
