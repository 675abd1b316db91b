/*
 * Searches the user's policies by product name in a full-screen modal. Two texts drive it: what
 * stands in the box, and what was last submitted. While they differ, suggestions are shown; once
 * they agree, or the box is empty, the list of found cards takes their place. Submitting the box
 * and pressing a suggestion run through the same function, which makes the two agree again.
 */
import { useMemo, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

import { GeneralInformationService } from '@/backend'
import {
  CloseButton,
  FullScreenModal,
  List,
  SearchBox,
  SuggestionsScreenComponent,
  Text,
  TextLink,
  useFocusLater,
} from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { PlanSelectors, PlanService } from '@/plan'
import { Sizes } from '@/theme'

import { cardOfAll } from '../cards'
import { PolicySelectors } from '../state'
import { CardRow } from './CardRow'
import { searchPolicies } from './search'

interface CardSearchProps {
  visible: boolean
  onClose: () => void
}

/** Finds cards by the names of their products; what was searched for stays as long as the wallet is open. */
export function CardSearch({ visible, onClose }: CardSearchProps) {
  useLanguage()
  const plans = useRootSelector(PlanSelectors.rawPlansSelector)
  const policies = useRootSelector(PolicySelectors.policyCardsSelector)
  const [typed, setTyped] = useState('')
  const [searched, setSearched] = useState('')
  // The condition holds only while the modal is visible with an empty box, so reopening it on
  // earlier results doesn't ask for focus.
  const input = useFocusLater(visible && !typed)
  // The submitted text is kept trimmed, so spaces at the ends don't count as typing: with "care"
  // searched, "care " still shows the results and "care p" brings suggestions.
  const isTyping = typed.trim() !== '' && typed.trim() !== searched
  // Matching runs again only when the submitted text, the policies or the plans change, not at
  // each keystroke. Nothing submitted gives no cards.
  const cards = useMemo(
    () => (searched ? searchPolicies(searched, policies ?? [], plans).map(cardOfAll) : []),
    [searched, policies, plans],
  )

  function search(text: string) {
    const wanted = text.trim()
    // Blank input leaves the earlier results as they are.
    if (!wanted) return
    setTyped(wanted)
    setSearched(wanted)
    Keyboard.dismiss()
  }
  function change(text: string) {
    setTyped(text)
    // An emptied box ends typing, so without this reset the results of the last search would come
    // back under it.
    if (!text) setSearched('')
  }
  function getSupport() {
    // The modal is told to close before the app moves to the questions page.
    onClose()
    globalNavigate(ScreenEnum.FAQ)
  }

  return (
    <FullScreenModal
      visible={visible}
      title={I18n.searchCard}
      onClose={onClose}
      head={
        <View style={styles.head}>
          <View style={styles.box}>
            <SearchBox
              input={input}
              value={typed}
              placeHolder={I18n.searchCard}
              onChange={change}
              onSubmit={() => search(typed)}
            />
          </View>
          <CloseButton onPress={onClose} />
        </View>
      }
    >
      {isTyping ? (
        <View style={styles.page}>
          <SuggestionsScreenComponent
            ignoresCase
            keyMatched={typed}
            suggestionsSearch={GeneralInformationService.loadSuggestionsGeneral(
              typed.trim(),
              PlanService.getAllProductName(),
            )}
            onPresSearch={search}
          />
        </View>
      ) : (
        <List
          data={cards}
          keyExtractor={({ key }) => key}
          ListHeaderComponent={
            searched ? <Text look="label">{`${cards.length} ${I18n.resultFound}`}</Text> : undefined
          }
          renderItem={({ item, index }) => (
            <CardRow
              card={item}
              onPress={() => void askUser('DetailWalletModal', { cards, index, isFromPolicy: false })}
            />
          )}
          initialNumToRender={6}
          contentContainerStyle={styles.page}
        />
      )}
      <Text look="body" center style={styles.foot}>
        {I18n.haveAnotherQuestion}
        <TextLink onPress={getSupport}>{I18n.getSupport.replace('→', '').trim()}</TextLink>
      </Text>
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, padding: Sizes.Medium },
  box: { flex: 1 },
  page: { flexGrow: 1, paddingHorizontal: Sizes.Medium },
  foot: { padding: Sizes.Medium },
})
