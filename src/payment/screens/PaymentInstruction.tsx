/*
 * Explains the two ways of making a bank transfer as titles, bullets and screenshots. The texts
 * come from one group of translations read on each rendering, where option1 holds the steps for
 * scanning and option2 those for a transfer by hand. Small components below the page's level draw
 * a bullet, a title and a screenshot.
 */
import { StyleSheet, View } from 'react-native'

import { Header, HtmlText, Picture, Screen, Text } from '@/components'
import { contactHotline } from '@/core/constants'
import { inLanguage } from '@/core/language'
import { getS3ResourceLink } from '@/core/links'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/**
 * Pictures exist per language and number, so number 1 ends in vi-1.png or en-1.png. A new
 * screenshot needs a file for both.
 */
const pictureOf = (number: number) =>
  getS3ResourceLink(`static/payment-instruction/payment-instruction-${inLanguage('vi', 'en')}-${number}.png`)

const Bullet = ({ text, marked = '' }: { text: string; marked?: string }) => (
  <View style={styles.bullet}>
    <Text look="body">•</Text>
    <HtmlText look="body" html={markWords(text, [marked])} style={styles.words} />
  </View>
)

/** The number of the way is underlined, where the language names one. */
const Title = ({ title, underlined }: { title: string; underlined: string }) => {
  // Splitting "Way 1: scan" at "Way 1" gives an empty piece and ": scan", with the underlined
  // words drawn between them. If the words aren't in the title there is no second piece, and the
  // title stays plain. They should occur just once, since a third piece wouldn't be drawn.
  const [before, after] = title.split(underlined)
  if (after === undefined) return <Text look="name">{title}</Text>
  return (
    <Text look="name">
      {before}
      <Text decorationLine="underline">{underlined}</Text>
      {after}
    </Text>
  )
}

const Shot = ({ number }: { number: number }) => (
  <Picture source={{ uri: pictureOf(number) }} width={240} height={262} style={styles.shot} />
)

/** The two ways of a transfer, step by step. */
export default function PaymentInstructionScreen() {
  useLanguage()
  const { subTitle, option1, option2, note } = I18n.paymentInstructionInfos
  const { steps: scan } = option1
  const { steps: transfer } = option2
  return (
    <Screen isPaper header={<Header />} style={styles.page}>
      <Text look="pageTitle">{I18n.paymentInstruction}</Text>
      <Text look="body">{subTitle}</Text>
      <Title title={option1.title} underlined={option1.formatTitle} />
      <Bullet text={scan.step1} />
      <Bullet text={scan.step2} marked={scan.formatStep2} />
      <Shot number={1} />
      <Bullet text={scan.step3} />
      <Shot number={2} />
      <Title title={option2.title} underlined={option2.formatTitle} />
      <Bullet text={transfer.step1} />
      <Bullet text={transfer.step2} />
      <Bullet text={transfer.step3} />
      <Text look="name">{fill(note, { '{hotline}': contactHotline })}</Text>
    </Screen>
  )
}

/**
 * The words take the width left beside the dot, so long steps wrap there and not under it.
 */
const styles = StyleSheet.create({
  page: { gap: Sizes.Regular, paddingTop: Sizes.Medium },
  bullet: { flexDirection: 'row', gap: Sizes.ExtraLight },
  words: { flex: 1 },
  shot: { alignSelf: 'center' },
})
