/*
 * Draws a dialog with one tile for an adult and one for a child, and answers with the kind that is
 * pressed. The asker hands in, for either kind, whether it is full. A full kind has its tile
 * dimmed and disabled, with a line below that tells why, while the other can still be chosen.
 * Cancelling goes to `onClose`, so no kind is answered.
 */
import { StyleSheet, View } from 'react-native'

import { adultRoundIcon, childRoundIcon } from '@/assets/image/travel'
import { Columns, MessageDialog, Picture, Press, Text, type PictureHandle } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage, type TextKey } from '@/i18n'
import { Sizes, Tone } from '@/theme'

/**
 * Built once, when the module loads, so it holds the keys of texts; the words are looked up at
 * each drawing.
 */
const kinds: readonly {
  /**
   * Picks the flag in `isFull` and is the answer itself, so it has to match what the asker
   * compares with.
   */
  kind: 'adult' | 'child'
  picture: PictureHandle
  title: TextKey
  ages: TextKey
  /**
   * The limit is the asker's: `addToFamily` takes three children as full, and these words have to
   * agree.
   */
  full: TextKey
}[] = [
  {
    kind: 'adult',
    picture: adultRoundIcon,
    title: 'addAnAdult',
    ages: 'from18to80YearsOld',
    full: 'maximum2Adults',
  },
  {
    kind: 'child',
    picture: childRoundIcon,
    title: 'addAnChild',
    ages: 'from1to14YearsOld',
    full: 'maximum3Child',
  },
]

/** Asks who joins a trip of a family: its places are for two adults and three children. */
export default function PopupAskTypeMemberWantToAdd({
  visible,
  input: isFull,
  onAnswer,
  onClose,
}: QuestionProps<'PopupAskTypeMemberWantToAdd'>) {
  useLanguage()
  return (
    <MessageDialog
      visible={visible}
      title={I18n.whatTypeOfMemberDoYouWantToAdd}
      answers={[{ title: I18n.cancel, onPress: onClose, look: 'second' }]}
      onClose={onClose}
    >
      <Columns>
        {kinds.map(({ kind, picture, title, ages, full }) => (
          <View key={kind} style={styles.column}>
            <Press
              disabled={isFull[kind]}
              onPress={() => onAnswer(kind)}
              style={[styles.tile, isFull[kind] && styles.off]}
            >
              <Picture source={picture} size={56} />
              <Text look="name" center>
                {I18n[title]}
              </Text>
              <Text look="note" center>
                {I18n[ages]}
              </Text>
            </Press>
            {isFull[kind] && (
              <Text look="note" center tone="danger">
                {I18n[full]}
              </Text>
            )}
          </View>
        ))}
      </Columns>
    </MessageDialog>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: Sizes.Light },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: Sizes.Light,
    paddingVertical: Sizes.Medium,
    paddingHorizontal: Sizes.Light,
    borderRadius: Sizes.Medium,
    backgroundColor: Tone.tile,
  },
  off: { opacity: 0.4 },
})
