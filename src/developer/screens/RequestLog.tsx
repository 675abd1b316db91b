/*
 * Lists the logged requests, with the gaps as a red header above them. Pressing an entry unfolds
 * its full address and what was sent and answered. Both lists are read while rendering, so what is
 * shown is as fresh as the last render.
 */
import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { getGaps, getRequestLog, type RequestEntry } from '@/backend'
import { Header, Press, Screen, Text } from '@/components'
import { Colors, Sizes } from '@/theme'

function Entry({ entry }: { entry: RequestEntry }) {
  // Each entry keeps its own open state, which stays with its request as newer ones arrive because
  // the list is keyed by id.
  const [isOpen, setOpen] = useState(false)
  const { method, url, status, duration, time } = entry
  // Drops scheme and host to keep the line short; text without a scheme stays as it is.
  const path = url.replace(/^\w+:\/\/[^/]*/, '')
  return (
    <Press name={`${method} ${url}`} onPress={() => setOpen(!isOpen)} style={styles.entry}>
      <Text look="name">{`${status || '—'} ${method} ${path}`}</Text>
      <Text look="note">{`${time} · ${duration} ms`}</Text>
      {isOpen && <Text look="note">{[url, entry.sent, entry.answered].filter(Boolean).join('\n\n')}</Text>}
    </Press>
  )
}

/** What went over the wire, newest first, below what of it the app can't show; test builds only. */
export default function DebugSceen() {
  // Called for its effect alone: a change of focus renders the screen again, and so reads the log
  // anew.
  useIsFocused()
  // The log is copied into a new array at each render, as FlatList skips its update when it is
  // given the same one.
  return (
    <Screen isStill header={<Header />}>
      <FlatList
        ListHeaderComponent={
          <>
            {[...getGaps()].map((gap) => (
              <View key={gap} style={styles.entry}>
                <Text look="name" tone="danger">
                  {gap}
                </Text>
              </View>
            ))}
          </>
        }
        data={[...getRequestLog()]}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Entry entry={item} />}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  entry: {
    gap: Sizes.Light,
    padding: Sizes.Medium,
    borderBottomWidth: 1,
    borderColor: Colors.Negroni,
  },
})
