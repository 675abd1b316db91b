/*
 * Draws a header whose close action only goes back and records no answer; a caller's title
 * replaces the general one.
 */
import { StyleSheet } from 'react-native'

import { CustomHeader, HeaderAction, Text } from '@/components'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

/** Above what is read before somebody agrees to it. */
export function AgreementHeader({ title }: { title?: string }) {
  useLanguage()
  return (
    <CustomHeader>
      <Text look="sectionTitle" white numberOfLines={2} style={styles.title}>
        {title ?? I18n.termsAndCondition}
      </Text>
      <HeaderAction title={I18n.close} onPress={globalGoBack} />
    </CustomHeader>
  )
}

/**
 * Takes the width that the action leaves, so long titles wrap.
 */
const styles = StyleSheet.create({ title: { flex: 1 } })
