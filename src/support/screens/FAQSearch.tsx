/*
 * Searches the questions in memory and shows one of four contents: recent searches, suggestions,
 * results or a notice that nothing was found. Typing changes the text and drops old results;
 * pressing a suggestion or a recent search runs searchFor, which fills them again. Submitting from
 * the keyboard trims the text and goes back to suggestions.
 */
import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useMemo, useState } from 'react'
import { FlatList, Keyboard, ScrollView, StyleSheet } from 'react-native'

import { searchNoResult } from '@/assets/image/search'
import { OfflineSettingSelector, OfflineSettingService, type FaqQuestion } from '@/backend'
import {
  Header,
  HtmlText,
  ItemSearchRecentComponent,
  Link,
  Message,
  Rows,
  Screen,
  SearchBox,
  SectionTitle,
  SuggestionsScreenComponent,
  useFocusLater,
  useKeptPlace,
} from '@/components'
import { useRootSelector } from '@/core/state'
import { fill, I18n, markWords } from '@/i18n'
import { Sizes } from '@/theme'
import { callSupporter } from '@/tracking'

import { useFaq } from '../faq/faq'
import { MoreHelp } from '../faq/MoreHelp'
import { QuestionCard } from '../faq/QuestionCard'
import { search, searchable, suggest, withoutDots } from '../faq/search'

/** Finds the questions that hold some words, on the phone itself. */
export default function FAQSearch() {
  const topics = useFaq()
  // Prepared once for as long as the topics stay the same, not again for each letter typed.
  const questions = useMemo(() => searchable(topics.flatMap((topic) => topic.questions)), [topics])
  const [text, setText] = useState('')
  // Undefined means that no search has been made; an empty list means that one found nothing. The
  // two lead to different contents.
  const [found, setFound] = useState<FaqQuestion[]>()
  const input = useFocusLater(useIsFocused())
  // A letter shows in the box before the page has followed it.
  const typed = useDeferredValue(text)

  function edit(next: string) {
    setText(next)
    // Results belong to the words they were found with, so any edit takes them away.
    setFound(undefined)
  }
  function searchFor(words: string) {
    Keyboard.dismiss()
    // The box and the search get the cleaned words, while the recent list keeps them as they came.
    // A press on a recent one passes through here again and is cleaned then.
    const cleaned = withoutDots(words)
    setText(cleaned)
    setFound(search(questions, cleaned))
    OfflineSettingService.pushKeywordForFAQRecentSearch(words)
  }

  // The order matters: results go first, since the text is still filled after a search and would
  // otherwise bring the suggestions back. An empty box without results leads to the recent
  // searches.
  function content() {
    if (found?.length) return <Found questions={found} words={text} />
    if (found) return <NothingFound />
    if (!typed) return <Recent onSearch={searchFor} />
    return (
      <SuggestionsScreenComponent
        ignoresCase
        keyMatched={typed}
        suggestionsSearch={suggest(questions, typed)}
        onPresSearch={searchFor}
      />
    )
  }

  // The results scroll by themselves, so they stay outside the ScrollView; inside it the list
  // would lose its windowing. The other contents need the ScrollView, which lets a first tap reach
  // a row while the keyboard is open.
  return (
    <Screen
      isStill
      isPaper={!found?.length}
      header={
        <Header
          middle={
            <SearchBox
              isInHeader
              input={input}
              value={text}
              placeHolder={I18n.searchYourQuestion}
              onChange={edit}
              onSubmit={() => text.trim() && edit(text.trim())}
            />
          }
        />
      }
    >
      {found?.length ? (
        content()
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          {content()}
        </ScrollView>
      )}
    </Screen>
  )
}

function Recent({ onSearch }: { onSearch: (words: string) => void }) {
  const recent = useRootSelector(OfflineSettingSelector.faqRecentSearch)
  // Without this the title would stand above an empty list.
  if (!recent.length) return null
  return (
    <>
      <SectionTitle isFirst title={I18n.recentSearch} />
      <Rows>
        {recent.map((words) => (
          <ItemSearchRecentComponent
            key={words}
            keyWord={words}
            onPress={() => onSearch(words)}
            onRemove={() => OfflineSettingService.removeKeyworkForFAQRecentSearch(words)}
          />
        ))}
      </Rows>
    </>
  )
}

/**
 * The index can serve as key because the list does not change while it is shown: a new search
 * comes from suggestions or recent ones, after this list has gone.
 */
function Found({ questions, words }: { questions: readonly FaqQuestion[]; words: string }) {
  const count = String(questions.length)
  // The number and the words are both marked: three results for "claim" mark "3" and "claim".
  const summary = markWords(fill(I18n.numSearchResult, { '{%n%}': count }), [count, words])
  return (
    <FlatList
      ref={useKeptPlace<FaqQuestion>()}
      data={questions}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <QuestionCard question={item} words={words} />}
      ListHeaderComponent={<HtmlText look="body" html={summary} style={styles.summary} />}
      ListFooterComponent={MoreHelp}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    />
  )
}

const NothingFound = () => (
  <Message
    picture={searchNoResult}
    title={I18n.noResults}
    text={I18n.sorryWeCanNotFindTheItemYouAreSearchingForPleaseTryAnotherKeyword}
  >
    <Link title={I18n.contactUsForSupport} onPress={callSupporter} />
  </Message>
)

/**
 * The page style serves the result list and the ScrollView alike, so the edges do not shift
 * between contents.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Wide },
  summary: { paddingVertical: Sizes.Medium },
})
