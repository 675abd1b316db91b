/*
 * Lets the user open fields for typing and hide them again: closed, it offers a button, and open,
 * a heading with a link above the fields. The caller holds the state through `isOpen` and
 * `setOpen`. While closed, the children aren't rendered at all, so what they must keep has to live
 * outside them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button, Link, SeparateLine, Text } from '@/components'
import { I18n, useLanguage } from '@/i18n'

interface ByHandProps {
  title: string
  isOpen: boolean
  setOpen: (isOpen: boolean) => void
  /** What was scanned needs no other way. */
  isScanned?: boolean
  children: ReactNode
}

/** The fields that a scan fills in, for whoever would rather type. */
export function ByHand({ title, isOpen, setOpen, isScanned, children }: ByHandProps) {
  useLanguage()
  return (
    <>
      {!isScanned && <SeparateLine title={I18n.or} />}
      {isOpen ? (
        <>
          <View style={styles.head}>
            <Text look="name" style={styles.title}>
              {title}
            </Text>
            <Link title={I18n.hide} onPress={() => setOpen(false)} />
          </View>
          {children}
        </>
      ) : (
        <Button look="second" title={title} onPress={() => setOpen(true)} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
})
