/*
 * Makes the two dialogs for taking insured persons off, both with the same picture. Ways answers
 * 'select' or 'startOver' and Confirmation answers true; the cancel row of either carries no
 * answer.
 */
import { removeInsuredIcon } from '@/assets/image/remove-insured-icon'
import { questionDialog } from '@/components/dialogs/dialogRow'

/** Insured persons are taken from the list, or all is entered anew. */
export const Ways = questionDialog({
  picture: removeInsuredIcon,
  title: 'removingInsuredMembers',
  answers: [
    { title: 'selectPersonToRemove', answer: 'select' },
    { title: 'startOverWithInsured', note: 'youWillEnterAllFromScratch', answer: 'startOver' },
    { title: 'cancel', look: 'plain' },
  ],
})

/**
 * Has no rows of differing answers as Ways has: whoever asks learns of consent alone.
 */
export const Confirmation = questionDialog({
  picture: removeInsuredIcon,
  title: 'areYouSureToRemoveInsuredMembers',
  text: 'thisActionCantBeUndone',
  answers: [{ title: 'removeAndContinue', answer: true }, { title: 'cancel' }],
})
