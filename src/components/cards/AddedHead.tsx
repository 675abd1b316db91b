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
  isAdded: boolean
  onAdd: () => void
  onRemove: () => void
}

/** Heads the card of something that can be added to a policy and taken off again. */
export function AddedHead({ title, isAdded, onAdd, onRemove }: AddedHeadProps) {
  useLanguage()
  return (
    <View style={styles.head}>
      <Picture source={isAdded ? addedCompareIconImg : plusIcon} />
      <Text look="name" style={styles.title}>
        {title}
      </Text>
      {isAdded ? (
        <CloseButton title={I18n.delete} name={`${I18n.delete}: ${title}`} onPress={onRemove} />
      ) : (
        <Button look="small" title={I18n.plusAdd} name={`${I18n.plusAdd}: ${title}`} onPress={onAdd} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { minHeight: fit(60), flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
  title: { flex: 1 },
})
