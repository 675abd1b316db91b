import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { ChoiceRow, Text } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

/** The user's consent. Whoever agrees on the page of the terms comes back with it given. */
export function useConsent() {
  const { name, params } = useRoute()
  const [seen, setSeen] = useState<typeof params>()
  const [isGiven, setGiven] = useState(false)
  if (params !== seen) {
    setSeen(params)
    setGiven(!!(params as { isAgreed?: boolean } | undefined)?.isAgreed)
  }
  return {
    isGiven,
    toggle: () => setGiven(!isGiven),
    openTerms: () => globalNavigate(ScreenEnum.NewTermsConditions, { screen: name, showAgreeButton: true }),
  }
}

/** The terms stand beside the box, not in it: they are a link of their own. */
export function ConsentRow({ isGiven, toggle, openTerms }: ReturnType<typeof useConsent>) {
  const terms = I18n.termConditionsAndPolicyOnPersonalDataProtection
  return (
    <View style={styles.row}>
      <ChoiceRow kind="checkbox" title={`${I18n.agreeTo} ${terms}`} isSelected={isGiven} onPress={toggle}>
        <></>
      </ChoiceRow>
      <Text look="note" onion style={styles.words}>
        {I18n.agreeTo}{' '}
        <Text role="link" semibold tiaMaria onPress={openTerms}>
          {terms}
        </Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // The row is as high as a finger needs, the words in it are not.
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext, marginVertical: fit(-4) },
  words: { flex: 1 },
})
