/*
 * Supplies the input by which a claim is signed with a code, and the way out when no tries are
 * left. Whether it is signed is read from the claim's form, not from the input.
 */
import { MenuTabEnum, resetNavigationToScreen, ScreenEnum } from '@/core/navigation'
import { showWarning } from '@/core/toast'
import { SignByCode } from '@/enrolment'
import { useFormValue, type FieldTable, type OwnInputProps } from '@/forms'
import { I18n } from '@/i18n'

import { reopenClaim } from '../journey/service'
import { claimForm, claimJourney } from '../journey/state'

/** Leaves the claim, unless it is signed: the answer to the right code may have got lost. */
async function leave() {
  const isKept = await reopenClaim()
  // Read only after the claim was reopened, so that a signature the backend knows of can still
  // count. A signed claim stays on its screen.
  if (claimForm.get('isEsigned') === 'true') return
  resetNavigationToScreen([
    { name: ScreenEnum.Main, params: { screen: MenuTabEnum.Claim, params: { stage: 'all' } } },
  ])
  if (isKept) showWarning(I18n.weWillSaveYourProgessAndYouCanContinueLater)
}

function ClaimSignature(field: OwnInputProps<string>) {
  const isSigned = useFormValue(({ get }) => get('isEsigned') === 'true')
  return (
    <SignByCode
      {...field}
      signed={() => ({ processId: claimJourney().processId, type: 'claim' })}
      isSigned={isSigned}
      onNoTriesLeft={() => void leave()}
    />
  )
}

/**
 * The key must equal the field's id in the form.
 */
export const signature: FieldTable = { claimantEsignMobileNumber: { kind: 'text', Input: ClaimSignature } }
