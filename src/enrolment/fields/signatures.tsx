/*
 * Offers the inputs of two phone number fields that are settled by a code sent to that number.
 * Both build a verification with useVerification, let ProofByCode show it, and hold the form under
 * their own field id until the step is 'verified'. What follows success differs: the confirmation
 * submits the stage itself, while signing marks the form and then leaves the next move to its
 * caller. For a policy that move is the submit as well.
 */
import { useState } from 'react'

import { phoneWords, ProofByCode, useVerification, type ProofWords } from '@/auth'
import { checkGeneralSetting, RefusalCode } from '@/backend'
import { Button } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { useForm, type FieldTable, type OwnInputProps } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { RegisterFlowService } from '../journey/service'
import { currentJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'
import {
  generateOTPESignClaim,
  sendPhoneVerify,
  validateOTPESignClaim,
  verifyPhoneCode,
  type Signed,
} from './codeRequests'
import { useHeld } from './useHeld'

const goOn = () => void RegisterFlowService.submitFormField()

const confirmationWords: ProofWords = {
  ...phoneWords,
  heading: 'confirmOTPCode',
  submit: 'submitVi',
  sendNote: 'weWillSendTheEPolicyToYouViaThisPhoneForConfirm',
  verified: 'confirmOTPCodeSuccessfully',
}

/** The policy holder's number, proven before the stage goes on by itself. */
function PhoneConfirmation({ id, value, onChange, isOptional, isReadOnly }: OwnInputProps<string>) {
  // With isVerified fixed to false, a number that is already stored still has to be proven when
  // this input is mounted.
  const verification = useVerification({
    kind: 'phone',
    initial: value,
    isVerified: false,
    wait: 90,
    waits: { resend: 'phoneNumberConfirmation' },
    send: sendPhoneVerify,
    check: verifyPhoneCode,
    // The proven number is compared with the stored one after fmtPhoneNumberNot84, so a mere
    // difference in notation doesn't write the field. The submit follows in either case, and comes
    // after the write.
    onChange(phone) {
      if (phone !== fmtPhoneNumberNot84(value)) onChange(phone)
      goOn()
    },
    // The application has ended.
    onNoTriesLeft: () => openProductList(),
  })
  useHeld(id, verification.step !== 'verified')
  return <ProofByCode words={confirmationWords} {...{ verification, isOptional, isReadOnly }} />
}

const signatureWords: ProofWords = {
  ...phoneWords,
  heading: 'eSignConfirmation',
  about: 'otpWillSendToYourPhoneNumberToComplete',
  done: 'youHasCompleteESignSuccessful',
}

interface SignByCodeProps extends OwnInputProps<string> {
  /**
   * A function, so that what is signed is looked up when a code is requested and not when the
   * input is drawn.
   */
  signed: () => Signed
  /** Signed already. */
  isSigned?: boolean
  onSigned?: () => void
  onNoTriesLeft: () => void
}

/** Signs what the form belongs to by a code of four digits. */
export function SignByCode({
  id,
  value,
  onChange,
  isOptional,
  isReadOnly,
  signed,
  isSigned = false,
  onSigned,
  onNoTriesLeft,
}: SignByCodeProps) {
  const form = useForm()
  const verification = useVerification({
    kind: 'phone',
    initial: value,
    isVerified: isSigned,
    digits: 4,
    wait: 90,
    waits: { resend: 'verifyPhoneNumberESign' },
    send: (phone) => generateOTPESignClaim(phone, signed()),
    // The number plays no part here: the code is checked against the agreementId that came back
    // from the sending.
    check: (_, code, sent) => validateOTPESignClaim(sent?.agreementId, code),
    needsSent: true,
    refusals: { [RefusalCode.TooMany]: 'usageLimitExceededPleaseTryAgainIn2Minutes' },
    // The order matters: the number and the mark are put into the form before onSigned runs,
    // because for a policy onSigned submits the stage. The mark is the string 'true', not a
    // boolean.
    onChange(phone) {
      onChange(phone)
      form.put({ isEsigned: 'true' })
      onSigned?.()
    },
    onNoTriesLeft,
  })
  useHeld(id, verification.step !== 'verified')
  return <ProofByCode words={signatureWords} {...{ verification, isOptional, isReadOnly }} />
}

/**
 * Having no tries left ends the application only for products whose general setting says so; for
 * others nothing happens here.
 */
function leaveWhereItEnds() {
  const { ProductDiscardWhenWrongLimitESign } = GeneralSettingPropertyEnum
  if (checkGeneralSetting(ProductDiscardWhenWrongLimitESign, currentJourney().carrierProductId))
    openProductList()
}

/** Once it is signed, the stage goes on by itself. If that fails, there is a button to go on with. */
function PolicySignature(field: OwnInputProps<string>) {
  useLanguage()
  // Turns true when the promise of the submit resolves, whatever it resolves to, so the button is
  // seen only if this input is still on the screen by then.
  const [hasStayed, setStayed] = useState(false)
  const { submitFormField } = RegisterFlowService
  return (
    <>
      <SignByCode
        {...field}
        signed={() => ({ processId: currentJourney().processId, type: 'app' })}
        onSigned={() => void submitFormField().then(() => setStayed(true))}
        onNoTriesLeft={leaveWhereItEnds}
      />
      {hasStayed && <Button title={I18n.continue} onPress={() => submitFormField()} />}
    </>
  )
}

export const signatures: FieldTable = {
  policyHolderMobileNumber_confimation: { kind: 'text', Input: PhoneConfirmation },
  policyHolderMobileNumber_esign: { kind: 'text', Input: PolicySignature },
}
