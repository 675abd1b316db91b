/*
 * Draws the parts of a page that explains a way to pay: a note with its logo, a wide picture and a
 * card of numbered steps. A step carries its sentence and the words to stress together; these are
 * marked up just before the sentence is drawn as HTML.
 */
import { StyleSheet, View } from 'react-native'

import { Card, Disc, HtmlText, Picture, SectionTitle, Text, type PictureHandle } from '@/components'
import { markWords } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

/** Which way to pay a page is about. */
export const MethodNote = ({ logo, title, note }: { logo: PictureHandle; title: string; note: string }) => (
  <View style={styles.note}>
    <Picture source={logo} size={50} />
    <View style={styles.words}>
      <Text look="name">{title}</Text>
      <Text look="note">{note}</Text>
    </View>
  </View>
)

/**
 * Drawn at a fixed 360 by 137, so a picture of other proportions doesn't change the layout.
 */
export const WidePicture = ({ source }: { source: PictureHandle }) => (
  <Picture source={source} width={360} height={137} />
)

/** A sentence, then the words in it that stand out. */
export type Step = readonly [text: string, ...marked: string[]]

/**
 * ["Open the app", "app"] gives the sentence and the marked words ["app"]. The sentence is the
 * key, so it may occur once per list; the numbers come from the order.
 */
export const NumberedSteps = ({ title, steps }: { title: string; steps: readonly Step[] }) => (
  <>
    <SectionTitle title={title} />
    <Card isForm>
      {steps.map(([text, ...marked], index) => (
        <View key={text} style={styles.step}>
          <Disc size={24} color={Colors.Coral}>
            <Text look="tag" white>
              {index + 1}
            </Text>
          </Disc>
          <HtmlText look="body" html={markWords(text, marked)} style={styles.words} />
        </View>
      ))}
    </Card>
  </>
)

/**
 * The words take what the logo or the disc leaves of the row, so long texts wrap beside it.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    marginTop: Sizes.Medium,
    marginBottom: Sizes.Regular,
  },
  words: { flex: 1 },
  step: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, minHeight: fit(24) },
})
