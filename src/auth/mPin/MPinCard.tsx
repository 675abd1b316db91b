import { useEffect, type ReactNode } from 'react'
import { Keyboard, StyleSheet } from 'react-native'

import { disableLockedIconImg, lockedIconImg } from '@/assets/image/icon'
import { Card, Link, Picture, PinField, TearLine } from '@/components'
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
  /** The way on for whoever can't go on here. */
  action?: { title: string; onPress: () => void }
  autoFocus?: boolean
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
  action,
  autoFocus,
  children,
}: MPinCardProps) {
  const isLocked = triesLeft === 0
  useEffect(() => {
    if (isLocked) Keyboard.dismiss()
  }, [isLocked])

  const error = isLocked ? bold(lockedText) : triesLeft && wrongText(triesLeft)
  return (
    <Card isForm style={styles.card}>
      <Picture source={isLocked ? disableLockedIconImg : lockedIconImg} size={78} style={styles.lock} />
      <PinField
        {...field}
        label={label}
        error={error || undefined}
        isReadOnly={isLocked}
        autoFocus={autoFocus}
      />
      {error ? null : children}
      {action && (
        <>
          <TearLine style={styles.tear} />
          <Link {...action} style={styles.action} />
        </>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: Sizes.Large },
  lock: { alignSelf: 'center' },
  tear: { marginVertical: 0 },
  action: { alignSelf: 'center', height: fit(44), marginVertical: fit(-12) },
})
