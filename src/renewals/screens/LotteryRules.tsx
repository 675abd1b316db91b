/*
 * Lays out the rules of the lottery from a fixed list of rows that hold only the names of
 * published texts, never the texts themselves. Small builders make the rows that follow a pattern:
 * introduction, time line and steps. While drawing, the page looks up each name under
 * renewalLotteryProgram, leaves out lines without a text, and hands the rest to MarkedText with
 * their patterns. The words can therefore change without a change here, as long as the names stay
 * the same.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import {
  renewalLotteryIllustration,
  renewalLotteryPrizesInfo,
  tavaro24Slogan,
} from '@/assets/image/renewal-lottery'
import { Button, Header, Picture, Screen, SupportPill, Text, type PictureHandle } from '@/components'
import { ClothBand } from '@/components/banners'
import { globalGoBack, globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes, Tone } from '@/theme'

import { useLotteryWords } from '../lottery/document'
import { MarkedText, type MarkLook } from '../lottery/MarkedText'

/** A line of the rules. Its text and the patterns that set off parts of it are published under these names. */
interface RuleRow {
  /**
   * A name, not the words: the page reads it when it draws the row.
   */
  text: string
  look?: 'pageTitle' | 'sectionTitle' | 'name' | 'note'
  /** Stands before the line. */
  point?: string
  /**
   * Pairs of a look and the name of its pattern. A name that isn't published reads as an empty
   * pattern, which marks nothing.
   */
  marks?: readonly (readonly [MarkLook, string])[]
  /** Where the parts that look like a link lead. */
  link?: string
  /** Belongs to a step of the time line. */
  isStep?: boolean
}
/**
 * Pictures come with the app and have no published name, so the two kinds are told apart by the
 * key `picture`.
 */
type Row = RuleRow | { picture: PictureHandle; width: number; height: number }

const SMALL = '•'
/**
 * Each option has a bold pattern of its own, such as subTitle.options.option1_bold, while the
 * three italic patterns are shared by all options.
 */
const introduction = (name: string): RuleRow => ({
  text: `subTitle.options.${name}`,
  point: SMALL,
  marks: [
    ['bold', `subTitle.options.${name}_bold`],
    ...[1, 2, 3].map((place) => ['italic', `subTitle.options.option_italic_${place}`] as const),
  ],
})

/**
 * Makes three rows for a stage: its title with the large point, then two lines below it. The first
 * date in the first line of stage "one" is set off by heading2.options.one.subTitle1_date1_italic.
 * Without dates the lines get no marks.
 */
function timeLine(name: string, hasDates = true): RuleRow[] {
  const place = `heading2.options.${name}`
  const dates = (line: string) =>
    hasDates ? [1, 2].map((date) => ['italic', `${place}.${line}_date${date}_italic`] as const) : []
  return [
    { text: `${place}.title`, look: 'name', point: '●', isStep: true },
    ...['subTitle1', 'subTitle2'].map((line) => ({
      text: `${place}.${line}`,
      point: SMALL,
      marks: dates(line),
      isStep: true,
    })),
  ]
}

/**
 * Makes a title, a description, the numbered options and a note, so step(1, 2) gives five rows.
 * Options count from 1, as their published names do.
 */
const step = (number: number, options: number): RuleRow[] => [
  { text: `howToJoin.step${number}.title`, look: 'name' },
  { text: `howToJoin.step${number}.desc` },
  ...Array.from({ length: options }, (_, index) => {
    // The pattern and the address lie beside the text, not below it: option1,
    // option1_orange_underline and option1_link are keys of the same object, since only dots
    // divide a path.
    const text = `howToJoin.step${number}.options.option${index + 1}`
    return {
      text,
      point: `${index + 1}.`,
      marks: [['link', `${text}_orange_underline`]] as const,
      link: `${text}_link`,
    }
  }),
  { text: `howToJoin.step${number}.note`, look: 'note' },
]

/**
 * The order here is the order on the page. "howToJoin.title" and step 1 stand in it twice, so
 * names can't serve as keys; the page uses the index, which holds because the list never changes.
 */
const rows: readonly Row[] = [
  { text: 'title', look: 'pageTitle' },
  { text: 'subTitle.desc' },
  introduction('option1'),
  introduction('option2'),
  { text: 'subTitle.note', look: 'note' },
  { text: 'heading.desc', look: 'sectionTitle' },
  {
    text: 'heading.subDesc',
    marks: [
      ['bold', 'heading.subDesc1_bold'],
      ['bold', 'heading.subDesc2_bold'],
    ],
  },
  { picture: renewalLotteryPrizesInfo, width: 358, height: 448 },
  { text: 'heading2.desc', look: 'sectionTitle' },
  { picture: renewalLotteryIllustration, width: 240, height: 152 },
  ...timeLine('one'),
  ...timeLine('two'),
  ...timeLine('three', false),
  { text: 'heading2.note.title', look: 'note', marks: [['bold', 'heading2.note.title_bold']] },
  { text: 'howToJoin.title', look: 'sectionTitle' },
  ...step(1, 2),
  ...step(2, 3),
  { text: 'howToJoin.title', look: 'sectionTitle' },
  ...step(1, 2),
  ...step(3, 3),
]

/**
 * Only the large point of a stage gets the accent tone; bullets and numbers keep the tone of the
 * text.
 */
const Line = ({ point, isStep, children }: { point?: string; isStep?: boolean; children: ReactNode }) => (
  <View style={[styles.line, isStep && styles.step]}>
    {point && (
      <Text look="body" tone={point === '●' ? 'accent' : undefined} style={styles.point}>
        {point}
      </Text>
    )}
    <View style={styles.words}>{children}</View>
  </View>
)

/** The rules of the lottery, all of them published. */
export default function RenewalLotteryProgramScreen() {
  useLanguage()
  const words = useLotteryWords()
  const read = (name: string) => words(`renewalLotteryProgram.${name}`)
  return (
    <Screen
      header={<Header end={<SupportPill />} />}
      banner={
        <ClothBand ground="Derby" isCentred style={styles.banner}>
          <Picture source={tavaro24Slogan} width={308} height={110} />
        </ClothBand>
      }
      isLaidOver
      bar={<Button title={I18n.renewalLottery.viewPolicyAndRenew} onPress={globalGoBack} />}
      style={styles.page}
    >
      {rows.map((row, place) => {
        if ('picture' in row) {
          return (
            <View key={place} style={styles.picture}>
              <Picture source={row.picture} width={row.width} height={row.height} />
            </View>
          )
        }
        const { text, look, point, marks = [], link, isStep } = row
        // Skips the whole line, so that no bullet or number is left standing before an empty text.
        if (!read(text)) return null
        return (
          <Line key={place} point={point} isStep={isStep}>
            <MarkedText
              look={look}
              center={look === 'pageTitle'}
              text={read(text)}
              marks={marks.map(([part, name]) => ({ look: part, pattern: read(name) }))}
              onOpen={
                link
                  ? () => globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl: read(link) })
                  : undefined
              }
            />
          </Line>
        )
      })}
    </Screen>
  )
}

/**
 * In `step` the negative margin takes back the page's gap and the padding puts the same space
 * inside the border. Both must equal the gap of `page`, or the line at the left breaks between
 * rows.
 */
const styles = StyleSheet.create({
  // Below the header there is no status line.
  banner: { paddingTop: Sizes.Regular },
  page: { gap: Sizes.Regular, paddingTop: Sizes.SemiLarge },
  picture: { alignItems: 'center' },
  line: { flexDirection: 'row', gap: Sizes.Regular },
  // The line runs on between the steps.
  step: {
    marginTop: -Sizes.Regular,
    paddingTop: Sizes.Regular,
    marginLeft: Sizes.Regular,
    paddingLeft: Sizes.Regular,
    borderLeftWidth: 3,
    borderColor: Tone.accent,
  },
  // Texts begin below each other, whatever stands before them.
  point: { minWidth: Sizes.Medium },
  words: { flex: 1 },
})
