import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage, type TextKey } from '@/i18n'
import { Sizes } from '@/theme'

import { Answers, type Answer } from './Answers'
import type { ButtonLook } from './Button'
import { HtmlText } from './HtmlText'
import { inFlow } from './markup'
import { Picture, type PictureHandle } from './Picture'
import { Screen } from './Screen'

interface MessageProps {
  picture?: PictureHandle
  /** May hold markup, like `text`. */
  title?: string
  text?: string
  answers?: readonly Answer[]
  children?: ReactNode
}

/** Says what there is to say where there is nothing else to show: an empty list, a failure, an outcome. */
export function Message({ picture, title, text, answers = [], children }: MessageProps) {
  return (
    <View style={styles.message}>
      {picture && <Picture source={picture} width={340} height={195} />}
      {title ? <HtmlText look="pageTitle" center html={inFlow(title)} style={styles.title} /> : null}
      {text ? <HtmlText look="body" center scorpion html={inFlow(text)} /> : null}
      {children ? <View style={styles.facts}>{children}</View> : null}
      {answers.length > 0 && <Answers answers={answers} style={styles.answers} />}
    </View>
  )
}

interface NoticePageProps extends MessageProps {
  header?: ReactNode
  isLoading?: boolean
}

/** A whole screen that says one thing and shows the ways on. */
export function NoticePage({ header, isLoading, ...message }: NoticePageProps) {
  return (
    <Screen isPaper header={header} isLoading={isLoading} style={styles.page}>
      <Message {...message} />
    </Screen>
  )
}

interface PageRow {
  picture?: PictureHandle
  title?: TextKey
  text?: TextKey
  answers: readonly { title: TextKey; does: () => void; look?: ButtonLook }[]
  header?: ReactNode
}

/** Makes a screen from a row of data, for outcomes that say the same to everybody. */
export function noticePage({ picture, title, text, answers, header }: PageRow) {
  return function Page() {
    useLanguage()
    return (
      <NoticePage
        header={header}
        picture={picture}
        title={title && I18n[title]}
        text={text && I18n[text]}
        answers={answers.map(({ title: key, does, look }) => ({ title: I18n[key], onPress: does, look }))}
      />
    )
  }
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', paddingBottom: Sizes.Large },
  message: {
    alignItems: 'center',
    gap: Sizes.Light,
    paddingVertical: Sizes.Medium,
    paddingHorizontal: Sizes.ExtraLight,
  },
  title: { maxWidth: '85%' },
  facts: { alignSelf: 'stretch', alignItems: 'center', gap: Sizes.Regular, marginTop: Sizes.RegularNext },
  answers: { marginTop: Sizes.RegularNext },
})
