/*
 * Draws one benefit as a row, with notes, headings, rates and parts nested as deep as the data
 * goes. BenefitView takes amounts and counts from the variant and the rest from `detailsOf`, then
 * hands that list to Details, which draws each entry through DetailView. A part with details of
 * its own goes back through Details, so the two call each other until a list is empty. Details
 * needs only a name and a list, so it also works without a BenefitNode.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { FieldInfo, HtmlText, Text } from '@/components'
import { BenefitNote, BenefitPart, BenefitRow } from '@/components/cards'
import { getPlanDetailsIcon } from '@/components/pictures/benefits'
import { fill, I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { BenefitCodes } from './codes'
import { detailsOf, infoOf, type Detail } from './details'
import type { BenefitNode } from './tree'
import type { BenefitVariant } from './variants'

interface BenefitViewProps {
  benefit: BenefitNode
  variant: BenefitVariant
}

/** One benefit of a plan with all that the plan tells about it. */
export const BenefitView = memo(function BenefitView({ benefit, variant }: BenefitViewProps) {
  // The result isn't used: this hook ties the memoized row to the language, which is not among its
  // props.
  useLanguage()
  const { name, note } = nameOf(benefit, variant)
  const details = detailsOf(benefit, variant)
  return (
    <BenefitRow
      icon={getPlanDetailsIcon(benefit.BenefitCode)}
      name={name}
      info={<Info name={name} text={infoOf(benefit, variant)} />}
      note={note ?? countParts(benefit, variant)}
      amounts={variant.amounts(benefit)}
      isAlwaysOpen={variant.details?.isAlwaysOpen}
    >
      {details.length > 0 && <Details name={name} details={details} />}
    </BenefitRow>
  )
})

/**
 * Splits the name only for the help line, and only if the variant sets `helpLine`: "Help\nHours:
 * 24/7" gives the name "Help" and the note "Hours: 24/7", or "Hours:\n24/7" with 'inTwoLines'.
 * Without a second line the note is an empty text, not undefined, so the `??` in BenefitView
 * doesn't fall back to the count.
 */
function nameOf({ BenefitCode, CoverBenefitDescription }: BenefitNode, { helpLine }: BenefitVariant) {
  const name = CoverBenefitDescription?.trim() ?? ''
  if (!helpLine || BenefitCode !== BenefitCodes.HELP_LINE) return { name }
  const [first = '', second = ''] = name.split('\n')
  return { name: first, note: helpLine === 'inTwoLines' ? second.replace(/:\s*/, ':\n') : second }
}

/**
 * Gives nothing for fewer than two counted parts, or if the variant has no `count`, which returns
 * the key of the text to fill. Without `isCounted`, all children count.
 */
function countParts(benefit: BenefitNode, { count, isCounted = () => true }: BenefitVariant) {
  const parts = benefit.children.filter(isCounted).length
  return count && parts > 1 ? fill(I18n[count(benefit)], { '{%s%}': parts }) : undefined
}

const Info = ({ name, text }: { name: string; text?: string }) =>
  text ? <FieldInfo label={name} info={text} /> : null

interface DetailsProps {
  /** What they belong to. */
  name: string
  details: readonly Detail[]
}

/**
 * Details carry no id, so their position is the key.
 */
export const Details = ({ name, details }: DetailsProps) =>
  details.map((detail, index) => <DetailView key={index} owner={name} detail={detail} />)

function DetailView({ owner, detail }: { owner: string; detail: Detail }) {
  switch (detail.kind) {
    case 'note':
      return (
        <BenefitNote isUnmarked={detail.isUnmarked}>
          <HtmlText html={detail.text} />
          {detail.amount ? <Text bold>{` ${detail.amount}`}</Text> : null}
        </BenefitNote>
      )
    case 'part': {
      const { name, amount, days, isPlain, info } = detail.row
      return (
        <>
          <BenefitPart
            name={<HtmlText html={name} />}
            info={<Info name={name} text={info} />}
            amount={amount}
            note={days}
            isPlain={isPlain}
          />
          {detail.details.length > 0 && (
            <View style={styles.inner}>
              <Details name={name} details={detail.details} />
            </View>
          )}
        </>
      )
    }
    case 'learnMore':
      // `owner` is the nearest name above: that of the benefit, or of the part in which this
      // detail is nested.
      return <FieldInfo title={I18n.learnMore} label={owner} info={detail.text} />
    case 'heading':
      return <Text look="label">{detail.title}</Text>
    case 'rate':
      return <BenefitPart isPlain name={detail.year} amount={detail.rate} />
  }
}

const styles = StyleSheet.create({
  inner: {
    gap: Sizes.Light,
    paddingLeft: Sizes.Regular,
    borderLeftWidth: 1,
    borderLeftColor: Colors.Negroni,
  },
})
