import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

import { Text } from './Text'

interface PageTitleProps {
  title: string
  text?: string
}

/** Says what a whole page is about, where its header doesn't. */
export const PageTitle = ({ title, text }: PageTitleProps) => (
  <View style={styles.head}>
    <Text look="pageTitle">{title}</Text>
    {text ? (
      <Text look="body" scorpion>
        {text}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({ head: { paddingTop: Sizes.SemiLarge, paddingBottom: Sizes.Medium } })
