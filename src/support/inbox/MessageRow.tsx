/*
 * Draws one inbox message as a row: a disc for its category, then title, summary and time of
 * arrival. Unread messages have another background. A press passes on only the id, so the detail
 * screen has to look the message up itself.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { Disc, Picture, Press, Text } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes, Tone } from '@/theme'

import type { Message } from './inbox'
import { kinds } from './kinds'
import { convertDateToString, summaryOf, titleOf } from './words'

/**
 * Marking a message as read copies that message alone. The others keep their objects, so memo
 * spares their rows a new render.
 */
export const MessageRow = memo(function MessageRow({ message }: { message: Message }) {
  useLanguage()
  const { id, category, isRead, receivedTime } = message
  return (
    <Press
      onPress={() => globalNavigate(ScreenEnum.NotificationsDetail, { id })}
      style={[styles.row, !isRead && styles.unread]}
    >
      <KindDisc category={category} />
      <View style={styles.words}>
        <Text look="amount" numberOfLines={2}>
          {titleOf(message)}
        </Text>
        <Text look="body" numberOfLines={4}>
          {summaryOf(message)}
        </Text>
        <Text look="note">{receivedTime ? convertDateToString(receivedTime) : ''}</Text>
      </View>
    </Press>
  )
})

const DISC = 48

/**
 * A message without a category is looked up as ''.
 */
function KindDisc({ category = '' }: { category?: string }) {
  // An unknown category gets the colour of system messages and no icon. A known kind without a
  // size of its own gets 24, half the disc.
  const { color, icon, size = 24 } = kinds[category] ?? { color: kinds.system?.color }
  return (
    <Disc size={DISC} color={color}>
      {icon && <Picture source={icon} size={size} />}
      {category === 'news' && (
        <Text look="tag" bold white center>
          {I18n.saleOff}
          {'\n%'}
        </Text>
      )}
    </Disc>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Sizes.RegularNext,
    paddingVertical: Sizes.RegularNext,
    paddingHorizontal: Sizes.Medium,
    borderBottomWidth: 0.5,
    borderBottomColor: Tone.line,
    backgroundColor: Tone.surface,
  },
  unread: { backgroundColor: Tone.tile },
  words: { flex: 1, gap: Sizes.ExtraLight },
})
