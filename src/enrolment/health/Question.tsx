/*
 * Draws what a health question looks like both when it is asked and when its answer is only shown.
 * Number and wording come first, then the terms, and last whatever the caller passes as children.
 * All texts come from the params of the entry.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { FieldInfo, HtmlText, wordsOf } from '@/components'
import { labelText } from '@/core/label'
import { getMatchingLanguageTerms } from '@/core/language'
import { bold } from '@/i18n'
import type { SectionEntry } from '@/sections'
import { Sizes } from '@/theme'

interface WithTerms {
  lang?: { vi?: { terms?: string[] } | null; en?: { terms?: string[] } | null } | null
}

/**
 * Each level of the params may be missing or null, so both lists can be undefined when
 * getMatchingLanguageTerms chooses between them.
 */
const termsOf = ({ params }: SectionEntry) => {
  const { lang } = (params ?? {}) as WithTerms
  return getMatchingLanguageTerms(lang?.vi?.terms, lang?.en?.terms)
}

interface QuestionProps {
  /** Its place among the questions, counted from 0. */
  index: number
  question: SectionEntry
  /** The answer, or the ways to answer. */
  children: ReactNode
}

/** A question about somebody's health. */
export function Question({ index, question, children }: QuestionProps) {
  // The wording is shown as HTML behind a bold number, '1.' for index 0. The label of the info
  // button takes it through wordsOf instead.
  const text = labelText(question.params)
  const info = labelText(question.params, 'hover')
  return (
    <View style={styles.question}>
      <View style={styles.line}>
        <HtmlText look="body" html={`${bold(`${index + 1}.`)} ${text}`} style={styles.words} />
        {info ? <FieldInfo label={wordsOf(text)} info={info} /> : null}
      </View>
      {termsOf(question).map((term) => (
        <HtmlText key={term} look="note" html={term} style={styles.term} />
      ))}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  question: { gap: Sizes.Regular, paddingVertical: Sizes.Medium },
  line: { flexDirection: 'row', gap: Sizes.Light },
  words: { flex: 1 },
  term: { paddingLeft: Sizes.Medium },
})
