import { useMemo, useRef, useState, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { FullScreenModal } from '../dialogs/FullScreenModal'
import { ModalHead } from '../dialogs/ModalHead'
import { usePhoneEdges } from '../edges'
import { Text } from '../Text'
import { SearchBox } from '../search'
import { PickerRow, type PickerItem } from './PickerRow'
import { createSearch } from './search'

interface SearchBottomSheetProps<Item extends PickerItem> {
  visible: boolean
  title: string
  /** A list without it has no search: it is seen whole at once. */
  placeHolderSearch?: string
  data: readonly Item[]
  currentId?: Item['id']
  /** What to know about the whole list. */
  below?: ReactElement
  /** Why there is nothing to choose from. */
  ifEmpty?: string
  select: (item: Item) => void
  onClose: () => void
}

/**
 * The list picker over the whole screen. It keeps its search while its owner keeps it; a list that belongs to
 * something else, such as the districts of another province, wants a `key` of its own.
 */
export function SearchBottomSheet<Item extends PickerItem>({
  visible,
  title,
  placeHolderSearch,
  data,
  currentId,
  below,
  ifEmpty,
  select,
  onClose,
}: SearchBottomSheetProps<Item>) {
  useLanguage()
  const [query, setQuery] = useState('')
  const search = useMemo(() => createSearch(data), [data])
  const list = useRef<FlatList<Item>>(null)
  const { bottom } = usePhoneEdges()

  function searchFor(text: string) {
    setQuery(text)
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }

  const found = search(query)

  function choose(item: Item) {
    onClose()
    select(item)
  }

  return (
    <FullScreenModal
      visible={visible}
      title={title}
      onClose={onClose}
      isBackButtonIgnored
      head={
        <ModalHead title={title} onClose={onClose}>
          {placeHolderSearch ? (
            <SearchBox value={query} placeHolder={placeHolderSearch} onChange={searchFor} />
          ) : null}
        </ModalHead>
      }
    >
      <FlatList
        ref={list}
        role="radiogroup"
        aria-label={title}
        data={found}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <>
            {item.group && item.group !== found[index - 1]?.group ? (
              <Text role="heading" look="label" style={styles.group}>
                {item.group}
              </Text>
            ) : null}
            <PickerRow {...item} isChosen={item.id === currentId} onPress={() => choose(item)} />
          </>
        )}
        ListEmptyComponent={
          <Text look="body" tone="quiet" center style={styles.below}>
            {(!data.length && ifEmpty) || I18n.noResults}
          </Text>
        }
        ListFooterComponent={below && <View style={styles.below}>{below}</View>}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Sizes.Regular, paddingBottom: bottom }}
      />
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  below: { padding: Sizes.Medium },
  group: { paddingTop: Sizes.Medium, paddingHorizontal: Sizes.Medium },
})
