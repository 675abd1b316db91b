import { useRef, useState } from 'react'

import { useReturn } from '@/core/hooks'
import { biometrics } from '@/platform/biometrics'

import type { BiometricQuestion } from './BiometricDialog'
import { BiometricSettingService } from './service'

/**
 * Offers to sign in by face or finger from now on. Whoever accepts is led to the confirmation; every other end,
 * also that of a phone without a sensor, is `onLeave`.
 */
export function useBiometricOffer(onLeave: () => void) {
  const [question, setQuestion] = useState<BiometricQuestion>()
  const isInSettings = useRef(false)

  async function start() {
    const { state, kind = 'fingerprint' } = await biometrics.getSensor()
    if (state === 'notAvailable') onLeave()
    else setQuestion({ about: state === 'ready' ? 'offer' : 'notEnrolled', kind })
  }

  async function onAnswer(isYes: boolean) {
    setQuestion(undefined)
    if (!question || !isYes) return onLeave()
    const { about, kind } = question
    if (about === 'notEnrolled') {
      isInSettings.current = await biometrics.openSettings()
      if (!isInSettings.current) onLeave()
      return
    }
    const result = await BiometricSettingService.listeningSensorBiometric(kind)
    if (result === 'notAvailable') onLeave()
    else if (result !== 'passed') setQuestion({ about: 'notRecognized', kind })
  }

  useReturn(() => {
    if (!isInSettings.current) return
    isInSettings.current = false
    void start()
  })

  return { start, dialog: { question, onAnswer } }
}
