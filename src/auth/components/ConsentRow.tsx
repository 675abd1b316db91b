/*
 * Keeps the tick of the consent and shows it beside a link to the terms. The hook owns the state
 * and the row only displays it, so a screen can also read whether consent is given.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'

import { Consent, TextLink } from '@/components'
import { globalNavigate, ScreenEnum, useParams, type PlaceName } from '@/core/navigation'
import { I18n } from '@/i18n'

/** The user's consent. Whoever agrees on the page of the terms comes back with it given. */
export function useConsent() {
  // Handed to the page of the terms as the screen that opened it.
  const { name } = useRoute()
  const params = useParams<'LogIn' | 'InputPhone'>()
  const [seen, setSeen] = useState<typeof params>()
  const [isGiven, setGiven] = useState(false)
  // Set while rendering, so the old tick is not shown first. The comparison is by identity: params
  // that were a new object on each render would loop.
  if (params !== seen) {
    setSeen(params)
    // New params outweigh a tick made by hand: without `isAgreed` they clear it.
    setGiven(!!params.isAgreed)
  }
  return {
    isGiven,
    setGiven,
    openTerms: () =>
      globalNavigate(ScreenEnum.NewTermsConditions, { screen: name as PlaceName, showAgreeButton: true }),
  }
}

export function ConsentRow({ isGiven, setGiven, openTerms }: ReturnType<typeof useConsent>) {
  const terms = I18n.termConditionsAndPolicyOnPersonalDataProtection
  return (
    <Consent isAccepted={isGiven} onChange={setGiven} name={`${I18n.agreeTo} ${terms}`}>
      {I18n.agreeTo} <TextLink onPress={openTerms}>{terms}</TextLink>
    </Consent>
  )
}
