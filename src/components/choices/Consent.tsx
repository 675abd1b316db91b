import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

import { Press } from '../Press'
import { Text } from '../Text'
import { ChoiceMark } from './ChoiceMark'

interface ConsentProps {
  isAccepted: boolean
  onChange: (isAccepted: boolean) => void
  isReadOnly?: boolean
  /** What is agreed to, in plain words. */
  name: string
  /** The same words, with links among them where there are any. */
  children?: ReactNode
}

/** A box to tick beside a sentence. A press on the sentence ticks it too, except where it leads elsewhere. */
export function Consent({ isAccepted, onChange, isReadOnly, name, children = name }: ConsentProps) {
  const change = isReadOnly ? undefined : () => onChange(!isAccepted)
  return (
    <View style={styles.consent}>
      <Press role="checkbox" name={name} aria-checked={isAccepted} disabled={isReadOnly} onPress={change}>
        <ChoiceMark kind="checkbox" isSelected={isAccepted} />
      </Press>
      <Text look="body" onPress={change} style={styles.sentence}>
        {children}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', gap: Sizes.RegularNext },
  sentence: { flex: 1 },
})
