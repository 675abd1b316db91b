/*
 * Shows a greeting toast for the type in the route's parameters or, failing that, the one in the
 * session. `used` remembers the parameters already looked at, and a session type that greets is
 * replaced by `Logged`, so that neither greets twice.
 */
import { useEffect, useRef } from 'react'

import { AuthenticationActions, AuthenticationSelectors, FlowEnum } from '@/core/session'
import { RootStore, useRootSelector } from '@/core/state'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n } from '@/i18n'

const greetings = new Map<string | undefined, 'signUpSuccessfully' | 'signInSuccessfully'>([
  [FlowEnum.Register, 'signUpSuccessfully'],
  [FlowEnum.Login, 'signInSuccessfully'],
])

/** Greets whoever has just signed in, as the route or the session tells. Each of them counts once. */
export function useGreeting(params: { type?: string }) {
  const typeLogin = useRootSelector(AuthenticationSelectors.typeLoginSelector)
  const used = useRef<unknown>(undefined)
  useEffect(() => {
    const fromRoute = used.current === params ? undefined : greetings.get(params.type)
    used.current = params
    const greeting = fromRoute ?? greetings.get(typeLogin)
    if (!greeting) return
    showToast({
      type: ToastEnum.SignUpToast,
      position: ToastPositionEnum.Top,
      text1: I18n[greeting],
      text2: I18n.hide,
    })
    // This changes `typeLogin` and runs the effect again; `used` and the missing entry for
    // `Logged` then end it early.
    if (greetings.has(typeLogin)) RootStore.dispatch(AuthenticationActions.updateTypeLogin(FlowEnum.Logged))
  }, [params, typeLogin])
}
