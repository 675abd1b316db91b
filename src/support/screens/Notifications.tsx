/*
 * Shows the inbox as tabs with counts above a list. The messages come from the inbox; a tab's test
 * both counts and filters them, so number and list agree. The chosen tab moves the strip at once,
 * while a deferred copy of it moves the list.
 */
import { memo, useDeferredValue, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { notificationBellImg } from '@/assets/image/notification'
import {
  CustomHeader,
  HeaderAction,
  List,
  Message as Notice,
  Screen,
  TabStrip,
  Text,
  useEdges,
  useKeptPlace,
} from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { Shadows } from '@/theme'

import { markAllRead, useMessages, type Message } from '../inbox/inbox'
import { tabs } from '../inbox/kinds'
import { MessageRow } from '../inbox/MessageRow'
import { withCount } from '../inbox/words'

/** Everything this phone was told for its present user. */
export default function Notifications() {
  useLanguage()
  const messages = useMessages()
  const [tab, setTab] = useState(0)
  // The strip answers a press before its list is there.
  const shown = useDeferredValue(tab)
  // One message may count under several tabs: unread news counts under all, unread and news. The
  // counts change with the messages, not with the tab.
  const counts = useMemo(() => tabs.map(({ holds }) => messages.filter(holds).length), [messages])
  const titles = tabs.map(({ title }, index) => withCount(I18n[title], counts[index]))
  // The notice for an empty inbox needs the first tab as well; on another tab the strip stays, so
  // there is a way back.
  return (
    <Screen
      isStill
      isPaper
      header={
        <CustomHeader>
          <View style={styles.title}>
            <Text look="pageTitle" white style={Shadows.words}>
              {I18n.notification}
            </Text>
            <Text look="label" white style={Shadows.words}>
              {I18n.yourAllNotification}
            </Text>
          </View>
          <HeaderAction title={I18n.makeAllRead} onPress={markAllRead} />
        </CustomHeader>
      }
    >
      {messages.length > 0 || tab > 0 ? (
        <>
          <TabStrip titles={titles} selected={tab} onSelect={setTab} />
          {/* Another tab or a new message begins at the top; reading one leaves its reader where they are. */}
          <Messages key={`${shown} ${messages.length}`} messages={messages} holds={tabs[shown]?.holds} />
        </>
      ) : (
        <View style={styles.empty}>
          <Notice picture={notificationBellImg} title={I18n.youDontHaveAnyNotification} />
        </View>
      )}
    </Screen>
  )
}

/**
 * Few rows are drawn at first, so the list appears soon; the rest follow in batches.
 */
const SHOWN_FIRST = 6

/**
 * Kept outside the component so that it stays the same function. A default written in place would
 * be new at each render and make the filter run again.
 */
const isAny = () => true

interface MessagesProps {
  messages: readonly Message[]
  /** Which of them are shown. */
  holds?: (message: Message) => boolean
}

/**
 * On a press the screen renders first with the new tab and the old deferred one. The props here
 * are then unchanged, so memo skips the list and the strip can answer first.
 */
const Messages = memo(function Messages({ messages, holds = isAny }: MessagesProps) {
  const { bottom } = useEdges()
  // Filtered again when the messages or the test change, not when the edges do.
  const shown = useMemo(() => messages.filter(holds), [messages, holds])
  return (
    <List
      ref={useKeptPlace<Message>()}
      data={shown}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <MessageRow message={item} />}
      initialNumToRender={SHOWN_FIRST}
      maxToRenderPerBatch={4}
      windowSize={5}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
})

const styles = StyleSheet.create({
  title: { flex: 1 },
  empty: { flex: 1, justifyContent: 'center' },
})
