/*
 * Shows found plans under a line that tells how many there are and for which words. resultRows
 * turns the flat array into heads, cards and feet, and ResultRowView draws each row by its kind,
 * handing presses to the functions of ./open. Nothing here sorts: the plans must come in the order
 * in which they are to be seen.
 */
import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button, HtmlText, List, useLastLine } from '@/components'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import type { CataloguePlan } from '@/plan'
import { Colors, Sizes } from '@/theme'

import { GroupCard } from '../cards/GroupCard'
import { SubCategoryHead } from '../cards/HeaderSubCategory'
import { openFoundPlan, openGroup, openSubCategory } from './open'
import { resultRows, type ResultRow } from './resultRows'

interface ResultsProps {
  /** What the user searched for, as it stands in the box. */
  keyMatched: string
  resultsSearch: readonly CataloguePlan[]
}

export const ResultGroupSearchScreenComponent = memo(function ResultGroupSearchScreenComponent({
  keyMatched,
  resultsSearch,
}: ResultsProps) {
  useLanguage()
  const paddingBottom = useLastLine()
  // Worked out again only for another array of results. The row objects otherwise stay the same,
  // which lets the memoized ResultRowView skip rendering.
  const rows = useMemo(() => resultRows(resultsSearch), [resultsSearch])
  // Counts plans, not cards: two plans of one group count as 2 though they may share a card.
  const count = String(resultsSearch.length)
  const summary = fill(I18n.resultSearch, { '{%n%}': count, '{%s%}': keyMatched })
  return (
    <>
      <View style={styles.summary}>
        <HtmlText look="body" html={markWords(summary, [count, keyMatched])} />
      </View>
      <List
        data={rows}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <ResultRowView row={item} />}
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.list, { paddingBottom }]}
      />
    </>
  )
})

/**
 * Draws one row. A head or foot carries the first plan of its sub-category, which stands for the
 * sub-category as a whole.
 */
const ResultRowView = memo(function ResultRowView({ row }: { row: ResultRow }) {
  useLanguage()
  if (row.kind === 'card') {
    const { plan, variant, others } = row
    return (
      <View style={styles.apart}>
        <GroupCard {...{ plan, variant, others }} onOpen={openFoundPlan} onMore={openGroup} />
      </View>
    )
  }
  if (row.kind === 'head') {
    return (
      <View style={styles.head}>
        <SubCategoryHead {...row.plan} />
      </View>
    )
  }
  // Only a foot gets this far. Its button leads to the whole sub-category, because the cards above
  // come from three groups at most.
  return (
    <Button
      look="smallSecond"
      title={I18n.viewAllResultsBelongThisGroup}
      onPress={() => openSubCategory(row.plan)}
      style={styles.apart}
    />
  )
})

const styles = StyleSheet.create({
  summary: {
    paddingVertical: Sizes.RegularNext,
    paddingHorizontal: Sizes.Medium,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.Silver,
    backgroundColor: Colors.White,
  },
  list: { paddingHorizontal: Sizes.Medium },
  head: { paddingTop: Sizes.Large },
  apart: { marginTop: Sizes.Regular },
})
