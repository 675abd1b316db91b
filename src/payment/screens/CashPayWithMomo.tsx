/*
 * Lets the user pick an e-wallet and shows the steps for paying with a code in it. The one piece
 * of state is the index of the chosen wallet; the button's title and action, the section title and
 * the illustrated steps all follow from the wallet at that index. Choosing another card therefore
 * changes the whole page in one render.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { payWithCashLogoImg } from '@/assets/image/payment-logo'
import {
  Button,
  HtmlText,
  Picture,
  Press,
  RadioGroup,
  Screen,
  SectionTitle,
  SlimLine,
  Text,
} from '@/components'
import { openDeepLink } from '@/core/links'
import { globalGoBack } from '@/core/navigation'
import { EnrolmentHeader } from '@/enrolment'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import { showSystemAlert } from '@/platform/alert'
import { Colors, fit, Shadows, Sizes } from '@/theme'

import { MethodNote } from '../components/guide'
import { walletsWithCode } from '../wallets'

/** How to pay with the payment code in an e-wallet. */
export default function CashPayWithMomo() {
  useLanguage()
  // An index into `wallets`, not an id, so it means something only while the order of that list
  // holds. It starts at 0, the first wallet.
  const [chosen, setChosen] = useState(0)
  const wallets = walletsWithCode()
  const wallet = wallets[chosen]
  // Covers an empty list, and an index past the end: with two wallets, index 2 finds nothing and
  // the page renders nothing. It has to stay below the hooks, which React needs to run in the same
  // order in every render.
  if (!wallet) return null
  // A wallet without a deep link can still be chosen and its steps read; only the button differs,
  // showing an alert instead of opening the app.
  const open = () =>
    wallet.deepLink
      ? void openDeepLink(wallet.deepLink)
      : showSystemAlert(I18n.theFeatureIsNotYetAvailable, I18n.ok)
  // Each step's `words` start with the full sentence, and the rest are the parts to mark in it.
  // The sentence is also the React key, so it must be unique within a wallet. Steps count from
  // one: index 0 reads as 1.
  return (
    <Screen
      header={<EnrolmentHeader isSupport onBackPress={globalGoBack} />}
      bar={<Button title={fill(I18n.openMomoApp, { '{name}': wallet.name })} onPress={open} />}
    >
      <MethodNote
        logo={payWithCashLogoImg}
        title={I18n.payWithEWallet}
        note={I18n.enterPaymentCodeInyourEWallet}
      />
      <SectionTitle title={I18n.selectYourEWallet} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <RadioGroup label={I18n.selectYourEWallet} style={styles.wallets}>
          {wallets.map(({ id, logo, name }, index) => (
            <Press
              key={id}
              role="radio"
              aria-checked={index === chosen}
              onPress={() => setChosen(index)}
              style={[styles.wallet, index === chosen && styles.chosen]}
            >
              <Picture source={logo} size={35} />
              <Text look="label">{name}</Text>
            </Press>
          ))}
        </RadioGroup>
      </ScrollView>
      <SlimLine />
      <SectionTitle title={wallet.title} />
      {wallet.steps.map(({ words: [text, ...marked], picture }, index) => (
        <View key={text} style={styles.step}>
          <Text look="name">{`${I18n.step} ${index + 1}:`}</Text>
          <HtmlText look="body" html={markWords(text, marked)} />
          <Picture source={picture} width={360} height={368} />
        </View>
      ))}
    </Screen>
  )
}

/**
 * `chosen` is applied after `wallet`, and later styles win, so the border goes from 0.5 to 2.
 */
const styles = StyleSheet.create({
  wallets: { flexDirection: 'row', gap: Sizes.Regular, paddingBottom: Sizes.Medium },
  wallet: {
    minWidth: fit(96),
    alignItems: 'center',
    gap: Sizes.ExtraLight,
    padding: Sizes.Regular,
    borderRadius: Sizes.Regular,
    borderWidth: 0.5,
    borderColor: Colors.Silver,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  chosen: { borderWidth: 2, borderColor: Colors.Coral },
  step: { gap: Sizes.ExtraLight, marginBottom: Sizes.Medium },
})
