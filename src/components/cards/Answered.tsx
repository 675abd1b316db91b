import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

import { Text } from '../Text'

interface AnsweredProps {
  question: string
  answer?: string
  /** The answer is a sum of money. */
  isAmount?: boolean
  /** In place of an answer in words, such as photos. */
  children?: ReactNode
}

/** A question and what was answered. */
export const Answered = ({ question, answer, isAmount, children }: AnsweredProps) => (
  <View style={styles.answered}>
    <Text look="name">{question}</Text>
    {answer ? <Text look={isAmount ? 'total' : 'body'}>{answer}</Text> : null}
    {children}
  </View>
)

const styles = StyleSheet.create({ answered: { paddingVertical: Sizes.Regular } })
