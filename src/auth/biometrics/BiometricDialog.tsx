import { useState } from 'react'

import { AlertDialogComponent } from '@/components'
import { I18n, useLanguage, type TextKey } from '@/i18n'
import type { BiometricKind } from '@/platform/biometrics'

interface Words {
  title: TextKey
  subTitle?: TextKey
  yes?: TextKey
}

const offer: Words = { title: 'useYourBiometricToAuthenticateWithTavaro24', yes: 'confirm' }

/** What is asked, by the sensor that the phone has. */
const questions = {
  /** Sign in by biometrics from now on? */
  offer: { face: offer, fingerprint: offer },
  /** The phone has a sensor, but knows no face or finger. */
  notEnrolled: {
    face: { title: 'faceIdNotActiveYet', subTitle: 'goToSettingsToActive', yes: 'openSettings' },
    fingerprint: {
      title: 'fingerPrintNotActiveYet',
      subTitle: 'goToSettingsToActive',
      yes: 'openSettings',
    },
  },
  notRecognized: {
    face: {
      title: 'faceNotRecognized',
      subTitle: 'sorryYourFaceIsNotRecognizable',
      yes: 'tryFaceIdAgain',
    },
    fingerprint: {
      title: 'fingerPrintNotRecognized',
      subTitle: 'sorryYourFingerIsNotRecognizable',
      yes: 'tryFingerPrintAgain',
    },
  },
  /** The same where the mPIN helps too. */
  notRecognizedAtSignIn: {
    face: {
      title: 'faceNotRecognized',
      subTitle: 'sorryYourFaceIsNotRecognizableTryAgain',
      yes: 'tryFaceIdAgain',
    },
    fingerprint: {
      title: 'fingerPrintNotRecognized',
      subTitle: 'sorryYourFingerIsNotRecognizableTryAgain',
      yes: 'tryFingerPrintAgain',
    },
  },
  /** The user has not turned biometrics on; there is nothing to decide here. */
  notActive: {
    face: { title: 'faceIdNotActiveYet', subTitle: 'pleaseTryAgainLaterInMenuPasswordSetting' },
    fingerprint: {
      title: 'fingerPrintNotActiveYet',
      subTitle: 'pleaseTryAgainLaterInMenuPasswordSetting',
    },
  },
} satisfies Record<string, Record<BiometricKind, Words>>

/** Asked before the phone has looked at anybody. */
const invitations: readonly string[] = ['offer', 'notEnrolled']

export interface BiometricQuestion {
  about: keyof typeof questions
  kind: BiometricKind
}

interface BiometricDialogProps {
  /** Nothing is asked without one. */
  question: BiometricQuestion | undefined
  onAnswer: (isYes: boolean) => void
}

export function BiometricDialog({ question, onAnswer }: BiometricDialogProps) {
  useLanguage()
  // The words stay while the dialog fades.
  const [last, setLast] = useState(question)
  if (question && question !== last) setLast(question)
  if (!last) return null
  const { title, subTitle, yes }: Words = questions[last.about][last.kind]
  const refuse = { text: I18n.cancel, press: () => onAnswer(false) }
  return (
    <AlertDialogComponent
      isModalVisible={!!question}
      isNoImage={!invitations.includes(last.about)}
      title={I18n[title]}
      subTitle={subTitle && I18n[subTitle]}
      positiveButtonText={yes ? I18n[yes] : refuse.text}
      onPressPositive={yes ? () => onAnswer(true) : refuse.press}
      negativeButtonText={yes && refuse.text}
      onPressNegative={refuse.press}
    />
  )
}
