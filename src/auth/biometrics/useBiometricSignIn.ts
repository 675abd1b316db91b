import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { IS_IOS } from '@/core/constants'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore, useRootSelector } from '@/core/state'
import { biometrics, type BiometricKind } from '@/platform/biometrics'

import type { BiometricQuestion } from './BiometricDialog'
import { BiometricSettingService } from './service'
import { BiometricSettingSelector } from './state'

const BEFORE_FIRST_PROMPT = 2000

interface BiometricSignInOptions {
  /** Whether face or finger would do just now. */
  isWelcome: boolean
  onPassed: () => void
}

/**
 * Lets a known user in by face or finger. Whoever turned that on is asked by itself after a start of the app, but
 * not over a screen that they have just come back to.
 */
export function useBiometricSignIn({ isWelcome, onPassed }: BiometricSignInOptions) {
  const [kind, setKind] = useState<BiometricKind>()
  const [question, setQuestion] = useState<BiometricQuestion>()
  const isOn = useRootSelector(BiometricSettingSelector.approveUseBiometrics)

  useEffect(() => {
    void biometrics.getSensor().then((sensor) => sensor.state === 'ready' && setKind(sensor.kind))
  }, [])

  const isAsking = useRef(false)
  async function prompt() {
    // The user may press just as the app asks by itself.
    if (isAsking.current) return
    isAsking.current = true
    const result = await BiometricSettingService.confirmByBiometrics()
    isAsking.current = false
    if (result === 'passed') onPassed()
    // An iPhone has said so itself.
    else if (kind && !IS_IOS) setQuestion({ about: 'notRecognizedAtSignIn', kind })
  }

  const promptFirst = useEffectEvent(() => {
    if (isWelcome) void prompt()
  })
  useEffect(() => {
    if (!isOn || AuthenticationSelectors.isAuthenticatedSelector(RootStore.getState())) return undefined
    const timer = setTimeout(promptFirst, BEFORE_FIRST_PROMPT)
    return () => clearTimeout(timer)
  }, [isOn])

  return {
    /** The sensor that can be used, if there is one. */
    kind,
    start() {
      if (isOn) void prompt()
      else if (kind) setQuestion({ about: 'notActive', kind })
    },
    dialog: {
      question,
      onAnswer(isYes: boolean) {
        setQuestion(undefined)
        if (isYes) void prompt()
      },
    },
  }
}
