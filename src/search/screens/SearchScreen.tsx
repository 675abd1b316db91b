/*
 * Keeps the text of the search box and hands it, with the stage of the search, to the page below.
 * Typing and searching are two paths: typing drops the search under way, while a word picked on
 * the page goes into the box and is searched for at once.
 */
import { useCallback, useDeferredValue, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

import { CustomHeader, HeaderAction, Screen, SearchBox, useFocusLater } from '@/components'
import { globalGoBack, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { CompareTray } from '../compare/CompareTray'
import { SearchPage } from '../page/SearchPage'
import { useSearch } from '../page/useSearch'
import { SearchSettingService } from '../service'

/** Finds plans by what the user calls them. */
export default function SearchScreen() {
  useLanguage()
  const { keyWord = '' } = useParams<'SearchScreen'>()
  // The parameter is only the first value; later changes are those of the user.
  const [text, setText] = useState(keyWord)
  const { stage, search, forget } = useSearch()
  const input = useFocusLater()
  // A letter shows in the box before the page has followed it.
  const page = { text: useDeferredValue(text), stage: useDeferredValue(stage) }

  // New text makes the former results void, and with them the plans picked from these to compare.
  function edit(next: string) {
    setText(next)
    forget()
    SearchSettingService.clearAllAddedItemOnShortlist()
  }
  // Sets the text directly and not through edit, which would forget the search and empty the
  // shortlist.
  const searchFor = useCallback(
    (keyword: string) => {
      Keyboard.dismiss()
      setText(keyword)
      void search(keyword)
    },
    [search],
  )

  return (
    <Screen
      isStill
      isPaper={!page.text.trim() || page.stage === 'typing'}
      header={
        <CustomHeader>
          <View style={styles.box}>
            <SearchBox
              isInHeader
              isProposal={text !== '' && text === keyWord}
              input={input}
              value={text}
              placeHolder={I18n.search}
              onChange={edit}
              onSubmit={() => text.trim() && void search(text.trim())}
            />
          </View>
          <HeaderAction title={I18n.cancel} onPress={globalGoBack} />
        </CustomHeader>
      }
    >
      <SearchPage {...page} onSearch={searchFor} />
      <CompareTray />
    </Screen>
  )
}

const styles = StyleSheet.create({ box: { flex: 1 } })
