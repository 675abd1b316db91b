import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { CircleBackButton, HtmlText, Link, Screen, Text } from '@/components'
import { I18n } from '@/i18n'
import { Sizes, TOUCH_SIZE } from '@/theme'

export interface SignInPageProps {
  /** Without it there is no way back. */
  onBack?: () => void
  /** In its place: gives the whole way up. */
  onCancel?: () => void
  title: string
  /** One sentence below the title; may hold markup. */
  text?: string
  foot?: ReactNode
  /** The cards. */
  children?: ReactNode
}

/** The frame of every step into the app but the first. */
export const SignInPage = ({ onBack, onCancel, title, text, foot, children }: SignInPageProps) => (
  <Screen foot={foot} style={styles.page}>
    {onBack && <CircleBackButton onPress={onBack} />}
    {onCancel && <Link title={I18n.cancel} onPress={onCancel} style={styles.cancel} />}
    <Text look="greeting" style={styles.title}>
      {title}
    </Text>
    {text ? <HtmlText look="body" html={text} style={styles.text} /> : null}
    {children}
  </Screen>
)

const styles = StyleSheet.create({
  page: { paddingTop: Sizes.Regular },
  cancel: { alignSelf: 'flex-end', minHeight: TOUCH_SIZE },
  title: { marginTop: Sizes.SemiLarge },
  text: { marginBottom: Sizes.Large },
})
