import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { CircleBackButton, HtmlText, Screen, Text } from '@/components'
import { Sizes } from '@/theme'

export interface SignInPageProps {
  /** Without it there is no way back. */
  onBack?: () => void
  /** Stands in its place. */
  top?: ReactNode
  title: string
  /** One sentence below the title; may hold markup. */
  text?: string
  foot?: ReactNode
  /** The cards. */
  children?: ReactNode
}

/** The frame of every step into the app but the first. */
export const SignInPage = ({ onBack, top, title, text, foot, children }: SignInPageProps) => (
  <Screen foot={foot} style={styles.page}>
    {onBack && <CircleBackButton onPress={onBack} />}
    {top}
    <Text look="greeting" style={styles.title}>
      {title}
    </Text>
    {text ? <HtmlText look="body" html={text} style={styles.text} /> : null}
    {children}
  </Screen>
)

const styles = StyleSheet.create({
  page: { paddingTop: Sizes.Regular },
  title: { marginTop: Sizes.SemiLarge },
  text: { marginBottom: Sizes.Large },
})
