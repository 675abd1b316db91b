/*
 * Draws an investment as a timeline: for each year shown, the amount paid in on the left, a flag
 * with the year in the middle and the account value on the right. The rows are cut to the number
 * of pictures, paired with them and then filtered, before YearRow draws them one by one. Without
 * any rows, the caller's replacement stands in the table's place, while the date and interest rate
 * above it remain.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { paperClipImg } from '@/assets/image/icon'
import {
  flagImg,
  moneyBig,
  moneySmall,
  piggieOrMoney,
  piggieOrMoneyBig,
  piggieOrMoneyNormal,
} from '@/assets/image/uvl'
import { Card, HandleDocsButton, HtmlText, Picture, Text, type PictureHandle } from '@/components'
import { CardPart, Figure } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { DEFAULT_INTEREST_RATE_ILLUSTRATION } from '@/core/constants'
import { formatDay, today } from '@/core/day'
import { getYearTh } from '@/core/periods'
import { I18n, markWords, useLanguage } from '@/i18n'
import type { IllustrationRow } from '@/plan'
import { Colors, fit, Sizes } from '@/theme'

interface FinancialPlanComponentProps {
  /**
   * Expected in the order of the years: rows are neither sorted here nor matched to a picture by
   * their year, only by their place.
   */
  rows?: readonly IllustrationRow[]
  /** In place of the table, while there are no rows. */
  missing?: ReactNode
  /** Opens the insurer's own illustration. Without it, a note says that it follows. */
  onOpenDocument?: () => void
}

/** They grow with the years. */
const pictures: readonly { money: PictureHandle; piggy: PictureHandle }[] = [
  { money: moneySmall, piggy: piggieOrMoney },
  { money: moneySmall, piggy: piggieOrMoney },
  { money: moneySmall, piggy: piggieOrMoneyNormal },
  { money: moneyBig, piggy: piggieOrMoneyBig },
]

/** What is paid into an investment, and what it may grow to. */
export function FinancialPlanComponent({ rows, missing, onOpenDocument }: FinancialPlanComponentProps) {
  useLanguage()
  // Pictures are paired before the filter, so a dropped year doesn't shift those after it. The
  // first row stays even without an account value; later ones need one. With account values of 0,
  // 0, 5 and 9, the first, third and fourth rows are shown, and the last still has the biggest
  // pictures.
  const shown = (rows ?? [])
    .slice(0, pictures.length)
    .map((row, place) => ({ row, ...pictures[place] }))
    .filter(({ row }, place) => place === 0 || row.AccountValue)
  return (
    <Card isList>
      <CardPart>
        <View>
          <Text look="sectionTitle">{I18n.illustration}</Text>
          <Text look="note">{I18n.basedOnyourFinancialPlan}</Text>
        </View>
        <View style={styles.band}>
          <View style={styles.half}>
            <Figure isCentred label={I18n.illustrationDate} value={formatDay(today())} />
          </View>
          <View style={styles.line} />
          <View style={styles.half}>
            <Figure
              isCentred
              label={I18n.interestRateIllustration}
              value={DEFAULT_INTEREST_RATE_ILLUSTRATION + I18n.year}
            />
          </View>
        </View>
        {shown.length > 0 ? (
          <View>
            <View style={styles.row}>
              <Text look="label" right style={styles.half}>
                {I18n.invesmentAmount}
              </Text>
              <View style={styles.year} />
              <Text look="label" style={styles.half}>
                {I18n.acctountValue}
              </Text>
            </View>
            {shown.map((year, index) => (
              <YearRow key={index} {...year} isLast={index === shown.length - 1} />
            ))}
          </View>
        ) : (
          missing
        )}
        {onOpenDocument ? (
          <HandleDocsButton icon={paperClipImg} title={I18n.readPDFFile} action={onOpenDocument} />
        ) : (
          <HtmlText
            look="note"
            html={markWords(I18n.noteFinacialPlan, [
              I18n.noteFinacialPlanBolFirst,
              I18n.noteFinacialPlanBolSecond,
            ])}
          />
        )}
      </CardPart>
    </Card>
  )
}

interface YearRowProps {
  row: IllustrationRow
  /**
   * Both pictures follow from the row's place in the list. Since the list is cut to the number of
   * pictures, each row shown has its pair.
   */
  money?: PictureHandle
  piggy?: PictureHandle
  /**
   * Counted among the rows that are left after the filter, so the line between the flags ends at
   * the last year that can be seen.
   */
  isLast: boolean
}

/**
 * The joint below the flag grows with the height of the row and so leads on to the next year; the
 * last row has nothing to lead to. A row without a year is labelled as year 0.
 */
const YearRow = ({ row, money, piggy, isLast }: YearRowProps) => (
  <View style={styles.row}>
    <View style={[styles.half, styles.amount]}>
      {money && <Picture source={money} size={32} />}
      <Text look="body" right>
        {fmtDong(row.InvestmentAmt)}
      </Text>
    </View>
    <View style={styles.year}>
      <Picture source={flagImg} size={20} />
      <Text look="label" center>
        {getYearTh(row.InvestmentYear ?? 0)}
      </Text>
      {!isLast && <View style={styles.joint} />}
    </View>
    <View style={styles.half}>
      {piggy && <Picture source={piggy} size={32} />}
      <Text look="amount">{fmtDong(row.AccountValue)}</Text>
    </View>
  </View>
)

/**
 * The heading and the year rows share the same columns: two halves that stretch and a year of
 * fixed width between them. The heading keeps an empty year column for this reason, so a change to
 * one of these widths has to hold for both.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    padding: Sizes.Regular,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
  line: { width: 1, backgroundColor: Colors.Negroni },
  half: { flex: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: Sizes.Regular },
  amount: { alignItems: 'flex-end' },
  year: { width: fit(56), alignItems: 'center' },
  joint: {
    flexGrow: 1,
    width: 2,
    minHeight: Sizes.Medium,
    marginVertical: fit(2),
    backgroundColor: Colors.Negroni,
  },
})
