/*
 * Draws an error message as an icon beside text that may hold markup, inside an Alert that gets
 * the same message.
 */
import { StyleSheet } from 'react-native'

import { alertIconImg } from '@/assets/image/icon'
import { Sizes } from '@/theme'

import { Alert } from '../Alert'
import { HtmlText } from '../HtmlText'
import { Picture } from '../Picture'

interface ErrorMessageTextProps {
  /** May hold markup. */
  message: string
  id?: string
}

/** The line under a field that says what is wrong. */
export function ErrorMessageText({ message, id }: ErrorMessageTextProps) {
  return (
    <Alert id={id} message={message} style={styles.row}>
      <Picture source={alertIconImg} size={20} />
      <HtmlText look="error" html={message} style={styles.message} />
    </Alert>
  )
}

/**
 * Aligned to the top, so that the icon stays at the first line when a long message wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Sizes.Light },
  message: { flex: 1 },
})
