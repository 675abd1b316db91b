/*
 * Renders a centred line of text that ends in a link; pressing the link calls the hotline, and the
 * result isn't waited for.
 */
import { StyleSheet } from 'react-native'

import { Text, TextLink } from '@/components'
import { callHotline } from '@/core/links'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/** Ends every list of questions. */
export function MoreHelp() {
  useLanguage()
  return (
    <Text look="body" center style={styles.line}>
      {I18n.haveAnotherQuestion}
      <TextLink onPress={() => void callHotline()}>{I18n.getSupport}</TextLink>
    </Text>
  )
}

const styles = StyleSheet.create({ line: { marginTop: Sizes.Large } })
