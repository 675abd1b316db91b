import { StyleSheet, View } from 'react-native'

import { walletJourney1, walletJourney2, walletJourney3 } from '@/assets/image/wallet-journey'
import { OfflineSettingService } from '@/backend'
import { Button, CircleBackButton, PageDots, Picture, Screen, SlideDeck, Text, useSlides } from '@/components'
import { globalGoBack, resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

const pages = [
  { title: 'walletJourney1Title', text: 'walletJourney1Desc', picture: walletJourney1 },
  { title: 'walletJourney2Title', text: 'walletJourney2Desc', picture: walletJourney2 },
  { title: 'walletJourney3Title', text: 'walletJourney3Desc', picture: walletJourney3 },
] as const

function openWallet() {
  OfflineSettingService.setShowWelcomeWallet(true)
  resetNavigation(ScreenEnum.HomeWallet)
}

/** What the wallet is for, shown until somebody has read it through. */
export default function WelcomeToWallet() {
  useLanguage()
  const slides = useSlides()
  const { index, position, show } = slides
  const isLast = index === pages.length - 1
  return (
    <Screen
      isPaper
      isStill
      foot={
        <>
          <PageDots style={styles.dots} count={pages.length} position={position} />
          <Button
            title={isLast ? I18n.exploreNowWishlist : I18n.continue}
            isGuarded={false}
            onPress={() => (isLast ? openWallet() : show(index + 1))}
          />
        </>
      }
    >
      <View style={styles.head}>
        <CircleBackButton isOnPaper onPress={() => (index ? show(index - 1) : globalGoBack())} />
      </View>
      <SlideDeck slides={slides}>
        {pages.map(({ picture, title, text }) => (
          <View key={title} style={styles.slide}>
            <Picture source={picture} width={312} height={273} />
            <Text look="slideTitle" center>
              {I18n[title]}
            </Text>
            <Text look="body" center>
              {I18n[text]}
            </Text>
          </View>
        ))}
      </SlideDeck>
    </Screen>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', paddingHorizontal: Sizes.Medium },
  dots: { alignSelf: 'center' },
  slide: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Medium,
    padding: Sizes.Medium,
  },
})
