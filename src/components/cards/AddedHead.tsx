import { StyleSheet, View } from 'react-native'

import { addedCompareIconImg } from '@/assets/image/icon'
import { plusIcon } from '@/assets/image/signs'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { Button } from '../Button'
import { CloseButton } from '../CloseButton'
import { Picture } from '../Picture'
import { Text } from '../Text'

interface AddedHeadProps {
  title: string
  /** Below the title, such as who can have it. */
  note?: string
  isAdded: boolean
  /** It can't be added at the moment. */
  isDisabled?: boolean
  /** What taking it off is called; "Delete" where nothing is said. */
  removeTitle?: string
  /** Without them it stays as it is. */
  onAdd?: () => void
  onRemove?: () => void
}

/** Heads the card of something that can be added to a policy and taken off again. */
export function AddedHead({
  title,
  note,
  isAdded,
  isDisabled,
  removeTitle,
  onAdd,
  onRemove,
}: AddedHeadProps) {
  useLanguage()
  const remove = removeTitle ?? I18n.delete
  return (
    <View style={styles.head}>
      <Picture source={isAdded ? addedCompareIconImg : plusIcon} />
      <View style={styles.title}>
        <Text look="name">{title}</Text>
        {note ? <Text look="note">{note}</Text> : null}
      </View>
      {isAdded && onRemove && <CloseButton title={remove} name={`${remove}: ${title}`} onPress={onRemove} />}
      {!isAdded && onAdd && (
        <Button
          look="small"
          title={I18n.plusAdd}
          name={`${I18n.plusAdd}: ${title}`}
          disabled={isDisabled}
          // Whoever has just been asked something first comes back to it at once.
          isGuarded={false}
          onPress={onAdd}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  head: {
    minHeight: fit(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingVertical: Sizes.Light,
  },
  title: { flex: 1 },
})
