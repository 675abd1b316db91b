/*
 * Chooses what stands below the search box from the text, the stage of the search and the plans in
 * the state. Found plans get a list that scrolls by itself; everything else is chosen by Words
 * inside a ScrollView. An empty text outweighs the stage, so clearing the box brings back the
 * offered keywords even after a search.
 */
import { memo } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { GeneralInformationService } from '@/backend'
import { Skeleton, Stack, SuggestionsScreenComponent, useLastLine } from '@/components'
import { useRootSelector } from '@/core/state'
import { removeVietnameseAccent } from '@/core/text'
import { useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { SearchResultsSelectors } from '../state'
import { DefaultSearchScreenComponent } from './DefaultSearchScreenComponent'
import { NoResultComponent } from './NoResultComponent'
import { ResultGroupSearchScreenComponent } from './ResultGroupSearchScreenComponent'
import type { SearchStage } from './useSearch'

interface SearchPageProps {
  /** As it stands in the box. */
  text: string
  stage: SearchStage
  onSearch: (keyword: string) => void
}

/** What there is to see for the text in the search box. */
export const SearchPage = memo(function SearchPage(props: SearchPageProps) {
  const paddingBottom = useLastLine()
  const results = useRootSelector(SearchResultsSelectors.searchResultsSelector)
  const { text, stage } = props
  // The state keeps the plans of an earlier search while a new one runs or after it fails, so
  // having results is not enough: the stage must be 'found' too. The list stays outside the
  // ScrollView, since nesting it there would defeat its rendering in batches.
  if (text.trim() && stage === 'found' && results.length > 0) {
    return <ResultGroupSearchScreenComponent keyMatched={text} resultsSearch={results} />
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.page, { paddingBottom }]}>
      <Words {...props} />
    </ScrollView>
  )
})

function Words({ text, stage, onSearch }: SearchPageProps) {
  const langCode = useLanguage()
  const typed = text.trim()
  if (!typed) return <DefaultSearchScreenComponent onPressSearch={onSearch} />
  // With text in the box, this stage gets here only when the results are empty; SearchPage has
  // dealt with the other case.
  if (stage === 'found') return <NoResultComponent />
  if (stage === 'searching') {
    return (
      <Stack isFirst>
        <Skeleton />
      </Stack>
    )
  }
  // Only 'typing' is left. Suggestions lose their accents both when listed and when pressed, so
  // onSearch gets the plain form of the word.
  return (
    <SuggestionsScreenComponent
      keyMatched={typed}
      suggestionsSearch={GeneralInformationService.loadSuggestions(langCode, text).map(
        removeVietnameseAccent,
      )}
      onPresSearch={(keyword) => onSearch(removeVietnameseAccent(keyword))}
    />
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: Sizes.Medium },
})
