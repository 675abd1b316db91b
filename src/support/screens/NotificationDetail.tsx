/*
 * Shows one message by its id and marks it read while it is in view. The message comes from the
 * inbox, so the page starts empty if need be and fills once a fetch has brought it in.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

import { Header, HtmlPage, Picture, Screen, Text } from '@/components'
import { useEffectOnce, useReturn } from '@/core/hooks'
import { useParams } from '@/core/navigation'
import { useLanguage } from '@/i18n'
import { SCREEN_WIDTH, Sizes } from '@/theme'

import { fetchParkedMessages, markRead, useMessage } from '../inbox/inbox'
import { trackPromotion } from '../inbox/trackPromotion'
import { convertDateToString, titleOf } from '../inbox/words'

/** A link may open this page before its message is there. */
export default function NotificationDetail() {
  useLanguage()
  const { id } = useParams<'NotificationsDetail'>()
  const message = useMessage(id)
  // False as well while the message is not there, so nothing is marked too early.
  const isUnread = !!message && !message.isRead
  const isFocused = useIsFocused()

  useEffectOnce(fetchParkedMessages)
  useReturn(fetchParkedMessages)
  // Also when it is sent again, or its tap is told only after it was shown.
  useEffect(() => {
    // Focus is asked for because the page may lie mounted beneath another, where nobody reads it.
    if (isUnread && isFocused) markRead(id)
  }, [isUnread, isFocused, id])
  const isNews = message?.category === 'news'
  // Waits for the message to arrive; trackPromotion itself keeps later visits from counting.
  useEffect(() => {
    if (isNews) trackPromotion()
  }, [isNews])

  // Stands after all hooks, which must run in the same order with or without a message.
  if (!message) return <Screen isPaper header={<Header />} />
  const { mediaUrl, receivedTime, detailContent, jsCode } = message
  return (
    <Screen
      isPaper
      header={<Header />}
      banner={mediaUrl && <Picture source={{ uri: mediaUrl }} contentFit="cover" style={styles.picture} />}
    >
      {receivedTime && (
        <Text look="note" style={styles.time}>
          {convertDateToString(receivedTime)}
        </Text>
      )}
      <Text look="pageTitle" style={styles.title}>
        {titleOf(message)}
      </Text>
      <HtmlPage html={detailContent ?? ''} script={jsCode ?? ''} label={titleOf(message)} />
    </Screen>
  )
}

/**
 * The picture is 16 to 9 across the whole width: 320 wide gives 180 high.
 */
const styles = StyleSheet.create({
  picture: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 9) / 16 },
  time: { marginTop: Sizes.Medium },
  title: { marginTop: Sizes.Light, marginBottom: Sizes.Medium },
})
