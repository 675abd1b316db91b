/*
 * Leads through the claim for a broken screen one step at a time, with buttons for back and
 * forward and a bar for progress. The steps are a fixed table of functions that build titles and
 * lines from the translated texts. ClaimGuide keeps the index of the step in view, and GuideLine
 * draws each line by its kind. A step marked with hasCosts gets a table of costs above its lines.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import {
  circleButtonNextDisble,
  circleButtonNextEnable,
  circleButtonPreDisble,
  circleButtonPreEnable,
} from '@/assets/image/members'
import { Card, HtmlText, Picture, Press, ProgressBar, SectionTitle, Text } from '@/components'
import { contactHotline } from '@/core/constants'
import { bold, fill, I18n, markWords } from '@/i18n'
import { fit, Sizes, Tone } from '@/theme'

/**
 * A function, since the table of steps is built once, when the module loads: read there, the texts
 * would stay in the language of that moment.
 */
const guide = () => I18n.crackedScreenInstruction

/** A line that starts with a bullet, stands for itself, or ends its part. */
type Line = { bullet: string } | { plain: string } | { result: string }

const bullets = (...lines: string[]): Line[] => lines.map((bullet) => ({ bullet }))

/** What to do, step by step. */
const steps: readonly { title: () => string; lines: () => Line[]; hasCosts?: true }[] = [
  {
    title: () => guide().step1.title,
    lines() {
      // desc opens the step without a bullet, so it is taken out of the options. markWords gets
      // option3 with the hotline number already filled in.
      const { desc, ...step } = guide().step1
      return [
        { plain: desc },
        ...bullets(
          markWords(step.option1, [step.option1Highlighted]),
          markWords(step.option2, [step.option2Highlighted]),
          markWords(fill(step.option3, { '{hotline}': contactHotline }), [step.option3Highlighted]),
        ),
      ]
    },
  },
  {
    title: () => guide().step2.title,
    lines: () => [
      ...bullets(guide().step2.option1, guide().step2.option2, guide().step2.option3),
      { plain: guide().step2.note },
    ],
  },
  {
    title: () => guide().step3.title,
    lines() {
      // The bold plain lines serve as headings: subOption2_1 to subOption2_5 belong to the first,
      // subOption3_1 to the second.
      const step = guide().step3
      return [
        ...bullets(markWords(step.option1, [step.option1Highlighted]), step.option2),
        { plain: bold(step.option2Highlighted) },
        ...bullets(
          step.subOption2_1,
          step.subOption2_2,
          step.subOption2_3,
          step.subOption2_4,
          step.subOption2_5,
        ),
        { plain: bold(step.option3) },
        ...bullets(step.subOption3_1),
      ]
    },
  },
  {
    title: () => guide().step4.title,
    lines: () => bullets(guide().step4.option1, guide().step4.option2, guide().step4.option3),
  },
  {
    title: () => guide().step5.title,
    lines() {
      const step = guide().step5
      return [
        ...bullets(
          markWords(step.option1, [step.option1_1Hightlighted, step.option1_2Hightlighted]),
          markWords(step.option2, [step.option2Hightlighted]),
        ),
        { plain: step.note },
      ]
    },
  },
  {
    title: () => guide().step6.title,
    hasCosts: true,
    lines() {
      // Two cases built alike: a bold heading, bullets, a note, and a result that closes the part.
      // The second has one more bullet, subOption1_1Note.
      const { option1: one, option2: two } = guide().step6
      return [
        { plain: bold(one.title) },
        ...bullets(one.subOption1_1, one.subOption1_2, one.subOption1_3, one.subOption1_4, one.subOption1_5),
        { plain: one.option1_1Note },
        { result: one.option1_2Note },
        { plain: bold(two.title) },
        ...bullets(
          two.subOption1_1,
          two.subOption1_2,
          two.subOption1_3,
          two.subOption1_4,
          two.subOption1_5,
          two.subOption1_1Note,
        ),
        { plain: two.option1_1Note },
        { result: two.option1_2Note },
      ]
    },
  },
]

/** How to claim for a broken screen, for whoever has just broken it. */
export function ClaimGuide() {
  // Counts from 0 and stays within the table because the buttons are disabled at both ends; go
  // itself doesn't check.
  const [place, setPlace] = useState(0)
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const step = steps[place]
  const go = (by: number) => {
    setPlace(place + by)
    // The ScrollView stays mounted from step to step and would keep its offset, so a new step
    // could open halfway down.
    page.current?.scrollTo({ y: 0 })
  }
  // Also asked for the places just before the first step and just after the last, where there is
  // none: the button at that end gets an empty name.
  const nameOf = (other: number) => steps[other]?.title() ?? ''
  const [isFirst, isLast] = [place === 0, place === steps.length - 1]
  return (
    <>
      <SectionTitle title={guide().heading} />
      <Card>
        <Text look="name">{step?.title()}</Text>
        <ScrollView ref={page} nestedScrollEnabled style={styles.page} contentContainerStyle={styles.lines}>
          {step?.hasCosts && <Costs />}
          {step?.lines().map((line, index) => (
            <GuideLine key={index} line={line} />
          ))}
        </ScrollView>
        <View style={styles.controls}>
          <Press name={nameOf(place - 1)} disabled={isFirst} onPress={() => go(-1)}>
            <Picture source={isFirst ? circleButtonPreDisble : circleButtonPreEnable} size={32} />
          </Press>
          <View style={styles.progress}>
            <ProgressBar isWarm share={(place + 1) / steps.length} name={guide().heading} />
            <Text look="note" center>{`${place + 1} / ${steps.length}`}</Text>
          </View>
          <Press name={nameOf(place + 1)} disabled={isLast} onPress={() => go(1)}>
            <Picture source={isLast ? circleButtonNextDisble : circleButtonNextEnable} size={32} />
          </Press>
        </View>
      </Card>
    </>
  )
}

function GuideLine({ line }: { line: Line }) {
  // Has to come first: the code below takes a line that isn't a bullet for a result, with an arrow
  // and in bold.
  if ('plain' in line) return <HtmlText look="body" html={line.plain} />
  const [mark, html] = 'bullet' in line ? ['•', line.bullet] : ['→', bold(line.result)]
  return (
    <View style={styles.line}>
      <Text look="body">{mark}</Text>
      <HtmlText look="body" html={html} style={styles.words} />
    </View>
  )
}

/** Who pays what of a repair. */
function Costs() {
  const { desc, table, table2 } = guide().step6
  // The columns line up across the rows: row2.L takes one third, and row2.BL and row2.BR halve the
  // other two, so each is as wide as a cell of row3.
  const { row1, row2, row3 } = table
  return (
    <>
      <Text look="body">{desc}</Text>
      <View style={styles.table}>
        <Cell isBold text={row1} />
        <View style={styles.columns}>
          <Cell isBold share={3} text={row2.L} />
          <View style={styles.wide}>
            <Cell isBold text={row2.T} />
            <View style={styles.columns}>
              <Cell share={2} text={row2.BL} />
              <Cell share={2} text={row2.BR} />
            </View>
          </View>
        </View>
        <View style={styles.columns}>
          <Cell share={3} text={row3.L} />
          <Cell share={3} text={row3.M} />
          <Cell share={3} text={row3.R} />
        </View>
      </View>
      <View style={styles.table}>
        <Cell isBold text={table2.T} />
        <Cell text={table2.B} />
      </View>
    </>
  )
}

interface CellProps {
  text: string
  isBold?: boolean
  /** How many stand in its row. */
  share?: number
}

/**
 * The width is a percentage of the row the cell stands in: a share of 3 gives 33.3%, a share of 2
 * gives 50%. Without a share none is set, and the cell stretches across its column.
 */
const Cell = ({ text, isBold, share }: CellProps) => (
  <View style={[styles.cell, share !== undefined && { width: `${100 / share}%` }]}>
    <Text look={isBold ? 'label' : 'note'} center>
      {text}
    </Text>
  </View>
)

/**
 * The table draws its top and left edges and each cell its right and bottom ones, so a line
 * between two cells isn't drawn twice. The fixed height of page keeps the buttons from moving when
 * a step has more lines.
 */
const styles = StyleSheet.create({
  page: { height: fit(260), marginVertical: Sizes.RegularNext },
  lines: { gap: Sizes.Regular },
  line: { flexDirection: 'row', gap: Sizes.Regular },
  words: { flex: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Medium },
  progress: { flex: 1, gap: Sizes.ExtraLight },
  table: { borderTopWidth: 0.5, borderLeftWidth: 0.5, borderColor: Tone.line },
  columns: { flexDirection: 'row' },
  wide: { flex: 1 },
  cell: {
    justifyContent: 'center',
    padding: Sizes.ExtraLight,
    borderRightWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: Tone.line,
  },
})
