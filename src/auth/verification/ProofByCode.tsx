/*
 * Draws whichever step of a proof the `verification` state is in: entry of the address, entry of
 * the code, or the proven address. It keeps no state of its own; fields and links call the
 * functions of `useVerification`, and the changed state picks the next step. The words come in as
 * text keys, so e-mail and phone share this code, and an optional key that is left out removes its
 * line or link.
 */
import { StyleSheet, View } from 'react-native'

import {
  ErrorMessageText,
  InputWithAction,
  Link,
  ResendLink,
  Text,
  TextField,
  type FieldBinding,
} from '@/components'
import { fmtSecToTime } from '@/core/periods'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import type { Verification } from './useVerification'
import type { ProofWords } from './proofs'

/**
 * `label` and `isReadOnly` reach the address and the proven step; the code entry ignores both.
 */
interface ProofByCodeProps extends Pick<FieldBinding<string>, 'isOptional' | 'isReadOnly'> {
  words: ProofWords
  verification: Verification
  /** Once proven, the address can't be dropped for another. */
  isKept?: boolean
  /** What stands above the address, where the form has words of its own. */
  label?: string
}

/** An address or a number, and the code that proves that it is the user's own. */
export function ProofByCode(props: ProofByCodeProps) {
  useLanguage()
  const { words, verification } = props
  const Step = steps[verification.step]
  return (
    <View style={styles.block}>
      {words.heading && (
        <View>
          <Text look="stage">{I18n[words.heading]}</Text>
          {words.about && <Text look="note">{I18n[words.about]}</Text>}
        </View>
      )}
      <Step {...props} />
      {verification.refusal && <ErrorMessageText message={I18n[verification.refusal]} />}
    </View>
  )
}

/**
 * The keys have to match the values of `step` in `useVerification`. Each step is a component of
 * its own, so a change of step mounts a fresh field.
 */
const steps = { address: Address, code: Code, verified: Verified }

function Address({
  words,
  verification,
  label = I18n[words.label],
  isOptional,
  isReadOnly,
}: ProofByCodeProps) {
  const { kind, address, setAddress, isTouched, isWhole, requestCode } = verification
  // An emptied address is a fault only where it is required and there are words for it;
  // `emailWords` has none. The error also waits until something was typed, so an untouched form
  // shows nothing.
  const fault = address ? words.invalid : !isOptional && words.missing
  return (
    <InputWithAction
      {...{ isOptional, isReadOnly }}
      kind={kind}
      label={label}
      hint={I18n[words.hint]}
      value={address}
      onChange={setAddress}
      error={isTouched && !isWhole && fault ? I18n[fault] : undefined}
      action={I18n[words.send]}
      onAction={requestCode}
      isReady={isWhole}
      note={I18n[words.sendNote]}
    />
  )
}

function Code({ words, verification }: ProofByCodeProps) {
  const {
    kind,
    name,
    digits,
    code,
    setCode,
    isCodeWhole,
    wrongCodes,
    secondsLocked,
    secondsToResend,
    submitCode,
    requestCode,
    startOver,
  } = verification
  // `later` wins and stays during a lock, while `another` is hidden until the lock ends. With
  // neither, as in `phoneWords`, there is no link. Both call `startOver`, which also tells the
  // form an empty address.
  const wayOut = words.later ?? (secondsLocked ? undefined : words.another)
  const sent = I18n[words.sent] + (kind === 'phone' ? bold(name) : '')
  return (
    <>
      <InputWithAction
        // After a wrong code the next one can be typed at once.
        key={wrongCodes}
        kind="oneTimeCode"
        maxLength={digits}
        label={I18n[words.codeLabel]}
        hint="OTP"
        value={code}
        onChange={setCode}
        isOptional
        isReadOnly={secondsLocked > 0}
        autoFocus
        error={wrongCodes ? faultOf(words, verification) : undefined}
        action={secondsLocked ? fmtSecToTime(secondsLocked) : I18n[words.submit]}
        onAction={submitCode}
        isReady={isCodeWhole}
        note={wrongCodes ? undefined : sent}
      />
      {!secondsLocked && (
        <View style={styles.resend}>
          <Text look="note">{I18n[words.notReceived]}</Text>
          <ResendLink title={I18n[words.resend]} secondsLeft={secondsToResend} onPress={requestCode} />
        </View>
      )}
      {wayOut && <Link isSmall title={I18n[wayOut]} onPress={startOver} />}
    </>
  )
}

/**
 * Called only once a code was wrong. No count is known when the backend counts the tries and
 * didn't tell, so the general words must come first.
 */
function faultOf(words: ProofWords, { secondsLocked, triesLeft }: Verification) {
  if (triesLeft === undefined) return I18n.wrongOtpPleaseTryAgain
  // The lock is asked before the count: with `isLockKept` a new code resets the count while the
  // lock still runs, and `triesLeft` would then say 5 although the entry is closed.
  if (secondsLocked || triesLeft <= 0) return I18n[words.tooManyWrong]
  // After one wrong e-mail code 5 - 1 = 4 is filled in for {1}. The closing text is joined without
  // a space, so it has to bring its own.
  const tries = bold(fill(I18n.otpAttempRemainCount, { '{1}': triesLeft }).trim())
  return `${I18n[words.wrong].trim()} ${tries}${I18n.passwordAttempRemainFinal}`
}

/**
 * The field is read-only in any case; `isReadOnly` and `isKept` only decide whether the link to
 * another address appears. With `done` the field holds a sentence instead of the address, hence
 * the plain text kind.
 */
function Verified({
  words,
  verification,
  label = I18n[words.label],
  isOptional,
  isReadOnly,
  isKept,
}: ProofByCodeProps) {
  const { kind, name, setAddress, startOver } = verification
  const { another } = words
  return (
    <>
      <TextField
        kind={words.done ? 'text' : kind}
        label={label}
        value={words.done ? I18n[words.done] : name}
        onChange={setAddress}
        isOptional={isOptional}
        isReadOnly
      />
      <Text look="note" tone="success">
        {I18n[words.verified]}
      </Text>
      {another && !isReadOnly && !isKept && <Link isSmall title={I18n[another]} onPress={startOver} />}
    </>
  )
}

/**
 * The row wraps, so a long question moves the resend link to the next line.
 */
const styles = StyleSheet.create({
  block: { gap: Sizes.Regular },
  resend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Sizes.Light },
})
