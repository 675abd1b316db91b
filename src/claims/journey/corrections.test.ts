/*
 * Checks which later answers a claim keeps after an earlier one is corrected; the questions are
 * imported for their effect alone.
 */
import '../questions'
import { claimForm, keepClaimJourney } from './state'

/**
 * Only fields of the stage First come with a value, the one that is corrected afterwards.
 */
const open = (currentStage: string, ids: string[]) =>
  keepClaimJourney({
    processId: '5-1',
    applicationStage: 'CLAIM',
    currentStage,
    fields: ids.map((id) => ({ id, value: currentStage === 'First' ? 'before' : undefined })),
  })

const later = ['accountNumber', 'otherDocumentName_1', 'uploadClaimDocument_Bill']

test.each([
  ['question_TreatmentType', ['accountNumber']],
  ['question_AccidentDate', later],
])('after a corrected %s a claim still holds %j', (corrected, left) => {
  open('Later', later)
  claimForm.put(Object.fromEntries(later.map((id) => [id, ['1']])))
  open('First', [corrected])
  claimForm.put({ [corrected]: 'after' })
  claimForm.settle()
  open('Later', later)
  expect(Object.keys(claimForm.changes()).toSorted()).toEqual(left)
})
