/*
 * Draws the greeting row: photo or initial, welcome with the first name, and the wallet button.
 * The profile is subscribed to and redraws the row, whereas the wallet flag is read from the store
 * at the press.
 */
import { StyleSheet, View } from 'react-native'

import { walletIconImge } from '@/assets/image/wallet'
import { GeneralInformationSelectors, OfflineSettingSelector } from '@/backend'
import { Picture, Press, Text } from '@/components'
import { getS3ResourceLink } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { RootStore, useRootSelector } from '@/core/state'
import { getFirstNameByFullName } from '@/core/text'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, FontSizes, Sizes } from '@/theme'

/**
 * Reads the flag straight from the store, since it matters at the press alone and nothing drawn
 * here depends on it. A true flag leads to HomeWallet, a false one to WelcomeToWallet.
 */
function openWallet() {
  const knowsWallet = OfflineSettingSelector.isShowWelcomeWalletSelector(RootStore.getState())
  globalNavigate(knowsWallet ? ScreenEnum.HomeWallet : ScreenEnum.WelcomeToWallet)
}

/** Greets the user, with the way to the wallet. */
export function HomeUserInfor() {
  useLanguage()
  // No profile is treated as an empty one: the circle stays blank, and the welcome stands without
  // a name. With a name but no picture, the circle shows the first letter of the full name.
  const { name, profileImage } = useRootSelector(GeneralInformationSelectors.userProfileSelector) ?? {}
  return (
    <View style={styles.row}>
      <View style={styles.photo}>
        {profileImage ? (
          <Picture source={{ uri: getS3ResourceLink(profileImage) }} size={40} contentFit="cover" />
        ) : (
          <Text look="stage" bold white>
            {name?.charAt(0)}
          </Text>
        )}
      </View>
      <View style={styles.words}>
        <Text look="note">{I18n.welcome}</Text>
        {!!name && (
          <Text look="pageTitle" semiLarge height={FontSizes.SemiLarge * 1.2} numberOfLines={1}>
            {getFirstNameByFullName(name)}!
          </Text>
        )}
      </View>
      <Press onPress={openWallet} style={styles.wallet}>
        <Picture source={walletIconImge} size={24} />
        <Text look="label">{I18n.eWallet}</Text>
      </Press>
    </View>
  )
}

/**
 * Shared by the photo, the words and the wallet button, so that the three line up in a row aligned
 * at its top. Half of it as radius makes the photo a circle and rounds the ends of the button: 40
 * gives 20.
 */
const PHOTO = fit(40)

const styles = StyleSheet.create({
  row: {
    minHeight: fit(60),
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Sizes.Regular,
    paddingTop: fit(3),
    // The search reaches up to here.
    paddingBottom: fit(10),
    paddingHorizontal: Sizes.Medium,
  },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: PHOTO / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.Vermilion,
  },
  // Higher than the photo where words are enlarged.
  words: { flex: 1, minHeight: PHOTO, justifyContent: 'center' },
  wallet: {
    height: PHOTO,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Light,
    paddingHorizontal: Sizes.Medium,
    borderWidth: 1,
    borderRadius: PHOTO / 2,
    borderColor: Colors.Negroni,
    backgroundColor: Colors.SeashellOrangePeach,
  },
})
