import { useEffect, useRef, useState, type ComponentRef } from 'react'
import { Keyboard, ScrollView, StyleSheet, View, type TextInput } from 'react-native'

import { GeneralInformationService } from '@/backend'
import {
  CustomHeader,
  HeaderAction,
  Screen,
  SearchBox,
  Skeleton,
  Stack,
  SuggestionsScreenComponent,
} from '@/components'
import { globalGoBack, useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { CompareTray } from '../compare/CompareTray'
import { DefaultSearchScreenComponent } from '../page/DefaultSearchScreenComponent'
import { NoResultComponent } from '../page/NoResultComponent'
import { ResultGroupSearchScreenComponent } from '../page/ResultGroupSearchScreenComponent'
import { useSearch } from '../page/useSearch'
import { SearchSettingService } from '../service'
import { SearchResultsSelectors } from '../state'

/** The keyboard comes once the page has slid in. */
const FOCUS_DELAY = 500

function useFocusAtStart() {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [])
  return input
}

/** Finds plans by what the user calls them. */
export default function SearchScreen() {
  const langCode = useLanguage()
  const { keyWord = '' } = useParams<'SearchScreen'>()
  const [text, setText] = useState(keyWord)
  const { stage, search, forget } = useSearch()
  const results = useRootSelector(SearchResultsSelectors.searchResultsSelector)
  const input = useFocusAtStart()
  const typed = text.trim()

  function edit(next: string) {
    setText(next)
    forget()
    SearchSettingService.clearAllAddedItemOnShortlist()
  }
  function searchFor(keyword: string) {
    Keyboard.dismiss()
    setText(keyword)
    void search(keyword)
  }

  const hasResults = typed && stage === 'found' && results.length > 0
  return (
    <Screen
      isStill
      isPaper={!typed || stage === 'typing'}
      header={
        <CustomHeader>
          <View style={styles.box}>
            <SearchBox
              isInHeader
              input={input}
              value={text}
              placeHolder={I18n.search}
              onChange={edit}
              onSubmit={() => typed && void search(typed)}
            />
          </View>
          <HeaderAction title={I18n.cancel} onPress={globalGoBack} />
        </CustomHeader>
      }
    >
      {hasResults ? (
        <ResultGroupSearchScreenComponent keyMatched={text} resultsSearch={results} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          {!typed && <DefaultSearchScreenComponent onPressSearch={searchFor} />}
          {typed && stage === 'typing' && (
            <SuggestionsScreenComponent
              keyMatched={typed}
              suggestionsSearch={GeneralInformationService.loadSuggestions(langCode, text)}
              onPresSearch={searchFor}
            />
          )}
          {typed && stage === 'searching' && (
            <Stack isFirst>
              <Skeleton />
            </Stack>
          )}
          {typed && stage === 'found' && <NoResultComponent />}
        </ScrollView>
      )}
      <CompareTray />
    </Screen>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  page: { paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Medium },
})
