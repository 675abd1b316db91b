import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Day } from '@/core/day'
import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { Button } from '../Button'
import { ActionModal } from '../dialogs/ActionModal'
import { Text } from '../Text'
import { Calendar } from './Calendar'

interface CalendarModalProps {
  visible: boolean
  title?: string
  /** What is chosen until the user chooses. */
  value?: Day
  min?: Day
  max?: Day
  actionTitle: string
  /** Given nothing when no day is chosen. */
  onChoose: (day?: Day) => void
  cancelTitle?: string
  onCancel?: () => void
  /** The user pressed beside the calendar. */
  onClose?: () => void
}

/** Asks for a day. The choice stays while the owner keeps the modal, so that it can be looked at again. */
export function CalendarModal({
  visible,
  title,
  value,
  min,
  max,
  actionTitle,
  onChoose,
  cancelTitle,
  onCancel,
  onClose,
}: CalendarModalProps) {
  const [chosen, setChosen] = useState(value)
  const [given, setGiven] = useState(value)
  if (value !== given) {
    setGiven(value)
    setChosen(value)
  }
  return (
    <ActionModal visible={visible} name={title} onClose={onClose}>
      <View style={styles.card}>
        {title ? (
          <Text look="sectionTitle" center>
            {title}
          </Text>
        ) : null}
        <Calendar value={chosen} onChange={setChosen} min={min} max={max} />
        <View style={styles.answers}>
          <Button title={actionTitle} onPress={() => onChoose(chosen)} />
          {cancelTitle ? <Button look="second" title={cancelTitle} onPress={onCancel} /> : null}
        </View>
      </View>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH - 2 * Sizes.Medium,
    gap: Sizes.RegularNext,
    padding: Sizes.Medium,
    paddingBottom: fit(20),
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
  answers: { gap: Sizes.Regular },
})
