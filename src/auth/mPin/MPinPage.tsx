import { useIsFocused } from '@react-navigation/native'

import { SignInPage, type SignInPageProps } from '../components/SignInPage'
import { HotlineHelp } from './HotlineHelp'
import { MPinCard, type MPinCardProps } from './MPinCard'

export type MPinPageProps = Omit<MPinCardProps, 'autoFocus'> & Pick<SignInPageProps, 'onBack' | 'text'>

/** A screen that asks for an mPIN. The entry takes the keyboard whenever the screen is shown. */
export function MPinPage({ onBack, text, ...card }: MPinPageProps) {
  const isFocused = useIsFocused()
  return (
    <SignInPage onBack={onBack} title={card.label} text={text} foot={card.triesLeft === 0 && <HotlineHelp />}>
      <MPinCard key={String(isFocused)} autoFocus={isFocused} {...card} />
    </SignInPage>
  )
}
