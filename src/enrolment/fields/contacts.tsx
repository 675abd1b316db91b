/*
 * Lets policy holders prove their email address and phone number by a code. Each input hands its
 * own way of sending and checking to one shared verification, which passes the value on to the
 * form. Until an address is proven, the form is held back and remembers what was typed, and that
 * is where the verification starts when the field is mounted again. Whether the address may be
 * exchanged depends on whom the insurance is for.
 */
import { useEffect } from 'react'

import {
  emailProof,
  emailWords,
  phoneWords,
  ProofByCode,
  sendEmailVerify,
  useVerification,
  verifyEmailCode,
  type Verification,
} from '@/auth'
import { GeneralInformationService, RefusalCode } from '@/backend'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { JourneyTypeEnum } from '@/core/session'
import {
  mobileNumber,
  useForm,
  useFormValue,
  type FieldTable,
  type OwnInputProps,
  type Surroundings,
} from '@/forms'

import { currentJourney } from '../journey/state'
import { sendPhoneVerify, verifyPhoneCode } from './codeRequests'
import { isMe } from './siblings'
import { useHeld } from './useHeld'

/** An address without its proof isn't known to the form, which would go on without it. It is there for who comes back. */
function useUnproven(id: string, { step, address }: Verification) {
  const form = useForm()
  const unproven = step === 'verified' ? '' : address
  // An optional field would otherwise count as complete although its address was typed and never
  // proven. Emptying it lets the form go on.
  useHeld(id, unproven !== '')
  useEffect(() => form.begin(id, unproven), [form, id, unproven])
}

/** Users who insure themselves are reached where their account is. */
const useIsForHolder = () => useFormValue((form) => isMe(form.get('policyHolderRelation')))

function HolderEmail({ id, label, value, onChange, isOptional, isReadOnly }: OwnInputProps<string>) {
  const verification = useVerification({
    ...emailProof,
    initial: value,
    begun: useForm().begun(id),
    send: (email) => sendEmailVerify({ email }),
    async check(email, code) {
      const answer = await verifyEmailCode({
        email,
        code,
        journeyType: JourneyTypeEnum.PURCHASING,
        proposalId: currentJourney().processId,
      })
      // It belongs to the account, too.
      if (answer.data?.success) void GeneralInformationService.getUserData().catch(() => {})
      // The refreshed account isn't waited for, and its failure is swallowed: the address is
      // proven either way.
      return answer
    },
    refusals: { [RefusalCode.Conflict]: 'yourEmailHasBeenUsedPleaseUseAnotherEmail' },
    onChange,
  })

  useUnproven(id, verification)

  return (
    <ProofByCode
      words={emailWords}
      isKept={useIsForHolder()}
      {...{ verification, label, isOptional, isReadOnly }}
    />
  )
}

/**
 * Unlike the email, the number keeps its lock after too many wrong codes, so leaving the field and
 * coming back doesn't open the entry again.
 */
function HolderPhone({ id, label, value, onChange, isOptional, isReadOnly }: OwnInputProps<string>) {
  const verification = useVerification({
    kind: 'phone',
    initial: value,
    begun: useForm().begun(id),
    wait: 90,
    waits: { resend: 'verifyPhoneNumber', lock: 'disableVerifyPhoneNumber' },
    isLockKept: true,
    send: sendPhoneVerify,
    check: verifyPhoneCode,
    refusals: {
      [RefusalCode.Conflict]: 'yourPhoneNumberHasBeenUsedPleaseUseAnotherPhoneNumber',
      [RefusalCode.TooMany]: 'usageLimitExceededPleaseTryAgainIn2Minutes',
    },
    onChange,
  })
  useUnproven(id, verification)
  const isForHolder = useIsForHolder()
  // The flag is compared as the text 'true', so a boolean true wouldn't match.
  const isForChild = useFormValue((form) => form.get('isRenderInsuredSection') === 'true')
  // The number stays as it is for holders who insure themselves, when the insured section is
  // shown, and in a renewal.
  return (
    <ProofByCode
      words={{ ...phoneWords, another: 'useAnotherPhone' }}
      isKept={isForHolder || isForChild || !!currentJourney().isRenewJourney}
      {...{ verification, label, isOptional, isReadOnly }}
    />
  )
}

export const contacts: FieldTable = {
  policyHolderEmail: { kind: 'text', Input: HolderEmail },
  policyHolderMobileNumber: { kind: 'text', Input: HolderPhone },
  insuredMobileNumber: {
    ...mobileNumber,
    hint: 'phoneNumberHolder',
    // The note comes from another field that stands at the same place: its id is built from this
    // field's own place, so each insured person gets the matching text.
    note: (form: Surroundings) =>
      labelText(form.entry(fieldIdOf('descriptionMobileNumber', readFieldId(form.id).place))?.params),
  },
}
