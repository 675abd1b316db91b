import { useEffect, type ReactNode } from 'react'
import { Keyboard, StyleSheet } from 'react-native'

import { disableLockedIconImg, lockedIconImg } from '@/assets/image/icon'
import { Card, Link, Picture, PinField, Spinner, TearLine } from '@/components'
import { bold, fill, I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

import type { useMPinEntry } from './useMPinEntry'

export interface MPinCardProps extends Pick<ReturnType<typeof useMPinEntry>, 'field'> {
  /** What is asked for. */
  label: string
  /** Told after a wrong entry: how many more may follow. */
  triesLeft?: number
  /** Said when none may. */
  lockedText?: string
  /** Takes an entry all the same. */
  isOpen?: boolean
  /** The way on for users who can't go on here. */
  action?: { title: string; onPress: () => void }
  autoFocus?: boolean
  /** Shows that the entry is being judged, where nothing else does. */
  isJudging?: boolean
  /** Below the discs while nothing is wrong. */
  children?: ReactNode
}

const wrongText = (triesLeft: number) =>
  [
    `${bold(I18n.passwordConfirmedIsNotCorrect)}\n`,
    I18n.passwordAttemptRemain,
    bold(fill(I18n.passwordAttempRemainCount, { '{1}': triesLeft })),
    I18n.passwordAttempRemainFinal,
  ].join('')

/** Where an mPIN is typed, whatever for. */
export function MPinCard({
  field,
  label,
  triesLeft,
  lockedText = I18n.exceededPassword,
  isOpen,
  action,
  autoFocus,
  isJudging,
  children,
}: MPinCardProps) {
  const isLocked = triesLeft === 0
  const isClosed = isLocked && !isOpen
  useEffect(() => {
    if (isClosed) Keyboard.dismiss()
  }, [isClosed])

  const error = isLocked ? bold(lockedText) : triesLeft && wrongText(triesLeft)
  return (
    <Card isForm style={styles.card}>
      {isJudging ? (
        <Spinner size="large" style={styles.lock} />
      ) : (
        <Picture source={isLocked ? disableLockedIconImg : lockedIconImg} style={styles.lock} />
      )}
      <PinField
        {...field}
        label={label}
        error={error || undefined}
        isReadOnly={isClosed}
        autoFocus={autoFocus}
      />
      {error ? null : children}
      {action && (
        <>
          <TearLine />
          <Link {...action} style={styles.action} />
        </>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: Sizes.Large },
  lock: { alignSelf: 'center', width: fit(78), height: fit(78) },
  action: { alignSelf: 'center', height: fit(44), marginTop: fit(-12), marginBottom: fit(-17) },
})
