/*
 * Shows the page where a user signs in with a phone number, through a social account, or goes on
 * as a guest. The phone entry and the consent each keep their own state in a hook, and the
 * Continue button brings them together: it is enabled only when both are right and then hands the
 * number to logInByPhone. The social tiles and the guest link go their own way and don't wait for
 * the consent box. Values needed just once are read straight from the store, while the consent
 * announcement is subscribed to because it can change under the open screen.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { fbIconImg, ggIconImg } from '@/assets/image/social'
import { appleImg, logoImg } from '@/assets/image/sign-in'
import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import {
  Button,
  Card,
  Cloth,
  LangDropDown,
  Link,
  Picture,
  Screen,
  SeparateLine,
  SocialButton,
  Text,
} from '@/components'
import { IS_IOS } from '@/core/constants'
import { inLanguage } from '@/core/language'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore, useRootSelector } from '@/core/state'
import { fill, I18n, useLanguage } from '@/i18n'
import { Colors, fit, IS_WINDOW_LOW, Shadows, Sizes } from '@/theme'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

import { Coffee } from '../components/Coffee'
import { ConsentRow, useConsent } from '../components/ConsentRow'
import { PhoneField, usePhoneEntry } from '../components/PhoneField'
import { logInByPhone } from '../phoneSignIn'
import { providers, signInWith, type ProviderType } from '../social'

/**
 * The Record type asks for a picture for each ProviderType, so a provider added to the union won't
 * compile until it has one here.
 */
const marks: Record<ProviderType, typeof appleImg> = {
  google: ggIconImg,
  facebook: fbIconImg,
  apple: appleImg,
}
/**
 * The tiles appear in this order. Apple is offered on iOS alone, though its picture stays in the
 * table above on both platforms.
 */
const offered: ProviderType[] = IS_IOS ? ['google', 'facebook', 'apple'] : ['google', 'facebook']

/**
 * Reads the flag at the moment of the press, so the value is current without the screen having to
 * subscribe to it.
 */
function continueAsGuest() {
  const { isFirstClickHomeScreenByGuestModeSelector: hasBeenGuest } = OfflineSettingSelector
  if (!hasBeenGuest(RootStore.getState())) {
    setCTCustomEvent(EventNameTrackEnum.ViewHomeScreenByGuestMode, {
      [EventPropsTrackEnum.FirstTime]: Date.now(),
      [EventPropsTrackEnum.SetUpLang]: inLanguage('VI', 'EN'),
    })
    // Set after the event is sent, so that later presses find the flag and go to Home without
    // reporting a first visit again.
    OfflineSettingService.setIsFirstClickGuestMode(true)
  }
  globalNavigate(ScreenEnum.Home, { planId: null, subCategoryId: null })
}

/** Where everybody starts who is not known to this phone. */
export default function LogInScreenComponent() {
  // The texts below are read from I18n during rendering, so a language picked in the drop-down
  // shows only once this component renders again.
  useLanguage()
  // The published values may come after the screen.
  const isConsentAnnounced = useRootSelector(OfflineSettingSelector.isEnableDecreeConsentSelector)
  // Runs after the first render and again whenever the flag changes, which covers a value that
  // arrives late. A flag that turns off again does nothing here: a popup already asked for is not
  // withdrawn.
  useEffect(() => {
    if (isConsentAnnounced) OfflineSettingService.setPopupDecreeConsent(true)
  }, [isConsentAnnounced])

  // A number the session still holds fills the field in advance; null or undefined becomes an
  // empty entry. It is read without a subscription, so a change in the store alone doesn't render
  // the screen again.
  const initial = AuthenticationSelectors.phoneSelector(RootStore.getState()) ?? ''
  const { phone, isRight, field } = usePhoneEntry({ initial, isPatient: true })
  const consent = useConsent()

  return (
    <Screen isPaper style={styles.screen}>
      <View style={styles.band}>
        <LangDropDown />
      </View>
      <View style={styles.page}>
        <View style={styles.table}>
          <Cloth />
          <Coffee />
        </View>
        <View style={styles.logo}>
          <Picture source={logoImg} size={76} />
        </View>
        <View style={styles.words}>
          <Text look={IS_WINDOW_LOW ? 'slideTitle' : 'greeting'}>{I18n.loginWelcome}</Text>
          <Text look="body">{I18n.loginDesc}</Text>
        </View>

        <Card isForm>
          <PhoneField {...field} />
          <ConsentRow {...consent} />
          <Button
            title={I18n.continue}
            disabled={!isRight || !consent.isGiven}
            onPress={() => logInByPhone(phone)}
          />
          <SeparateLine title={I18n.or} styleCustom={styles.or} />
          <View style={styles.providers}>
            {offered.map((provider) => (
              <SocialButton
                key={provider}
                isTile
                title={fill(I18n.continueWithSocial, { '{%s%}': providers[provider].name })}
                imgSource={marks[provider]}
                onPress={() => signInWith(provider)}
              />
            ))}
          </View>
        </Card>

        <View style={styles.guest}>
          <Text look="body">{I18n.exploreNow}</Text>
          <Link title={I18n.continueAsGuest} onPress={continueAsGuest} />
        </View>
      </View>
    </Screen>
  )
}

/** Everybody sees at once that there is a way in without an account. */
const room = IS_WINDOW_LOW
  ? { words: Sizes.Regular, guest: Sizes.Regular, end: Sizes.Regular }
  : { words: Sizes.Large, guest: Sizes.Large, end: Sizes.ExtraLarge }

/**
 * The table fills the page absolutely and is rendered first, so the logo, words and card lie on
 * top of it, and its hidden overflow cuts the cloth and the coffee at the rounded corners. The
 * logo has size 76 and an upper margin of -38, half of that, which lays it across the page's upper
 * edge; change the two together. A low window gets the smaller gaps from room.
 */
const styles = StyleSheet.create({
  screen: { paddingHorizontal: 0, paddingBottom: 0 },
  band: { paddingHorizontal: Sizes.Medium, paddingVertical: Sizes.Light },
  page: { flexGrow: 1, paddingHorizontal: Sizes.Medium, paddingBottom: room.end },
  table: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderTopLeftRadius: Sizes.Large,
    borderTopRightRadius: Sizes.Large,
  },
  logo: { alignSelf: 'flex-start', marginTop: fit(-38), borderRadius: fit(25), ...Shadows.card },
  words: {
    maxWidth: fit(230),
    gap: Sizes.Regular,
    marginVertical: room.words,
  },
  or: { alignItems: 'center' },
  providers: { flexDirection: 'row', gap: Sizes.Regular },
  guest: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Sizes.Regular,
    marginTop: room.guest,
    paddingTop: IS_WINDOW_LOW ? Sizes.Regular : Sizes.SemiLarge,
    borderTopWidth: 1,
    borderTopColor: Colors.Negroni,
  },
})
