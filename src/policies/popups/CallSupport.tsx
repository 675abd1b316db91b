/*
 * Draws a bottom sheet with one link for each number of the input and passes the number of the
 * tapped link to callNumber.
 */
import { StyleSheet } from 'react-native'

import { CustomBottomSheet, Link, Rows } from '@/components'
import { callNumber } from '@/core/links'
import type { QuestionProps } from '@/core/questions'
import { Sizes } from '@/theme'

/** Numbers to call; the sheet stays open for the next try. */
export default function CallSupport({ visible, input, onClose }: QuestionProps<'CallSupportBottomSheet'>) {
  // The number serves as the key of its link, so no number may stand twice in one list.
  return (
    <CustomBottomSheet visible={visible} title={input.title} onClose={onClose}>
      <Rows>
        {input.numbers.map(({ name, number }) => (
          <Link key={number} title={name} onPress={() => void callNumber(number)} style={styles.number} />
        ))}
      </Rows>
    </CustomBottomSheet>
  )
}

const styles = StyleSheet.create({ number: { justifyContent: 'center', paddingVertical: Sizes.Medium } })
