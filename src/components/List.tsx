import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'

import { Boundary } from '@/core/Boundary'

export interface ListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>
}

/** A list that scrolls. An item that can't be drawn is left out, and the others stay. */
export const List = <Item,>({ renderItem, ...list }: ListProps<Item>) => (
  <FlatList
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    {...list}
    renderItem={(item) => <Boundary>{renderItem?.(item)}</Boundary>}
  />
)
