import { StyleSheet, View } from 'react-native'

import { searchNoResult } from '@/assets/image/search'
import { Message, Text } from '@/components'
import { I18n } from '@/i18n'
import { Sizes } from '@/theme'

/** Nothing meets the criteria. */
export const NothingFound = ({ onReset }: { onReset?: () => void }) => (
  <Message
    picture={searchNoResult}
    title={I18n.noResults}
    answers={onReset && [{ title: I18n.reset, onPress: onReset }]}
  />
)

/** Some plans, or all of them, can't be had with the answers given. */
export const NothingSuitable = () => (
  <View role="note" style={styles.note}>
    <Text look="name" center>
      {I18n.sorryThereAreNoProductSuitableForyourProperty}
    </Text>
    <Text look="note" center>
      {I18n.pleaseUpdatPropertyInformationToHaveSuitableProduct}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  note: {
    alignSelf: 'center',
    width: '80%',
    gap: Sizes.ExtraLight,
    paddingTop: Sizes.SemiLarge,
  },
})
