/*
 * Explains on two slides how to photograph the car, below a short introduction with a picture. One
 * slides object from useSlides links the deck, the dots and the button, so they agree on the
 * current page. The button leads from the first slide to the second, and from there to onContinue.
 */
import { StyleSheet, View } from 'react-native'

import { alertOctagonGrayIcon } from '@/assets/image/alert-octagon'
import { guidelineCarIntro } from '@/assets/image/car-photo'
import { Button, HtmlText, Notice, PageDots, Picture, SlideDeck, Text, useSlides } from '@/components'
import { I18n, markWords, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Foot } from './Foot'

/** What makes a good photo, on two pages. */
export function Introduction({ onContinue }: { onContinue: () => void }) {
  useLanguage()
  // The position feeds the dots, the index decides what the button does, and show moves the deck.
  const slides = useSlides()
  // The button leaves from any index but 0, and the dots have a fixed count of 2. A third slide
  // would need both changed, or the button would pass it by.
  return (
    <>
      <View style={styles.head}>
        <Text look="body">{I18n.pleaseProvidePhotosOfThePropertyForThe}</Text>
        <Picture source={guidelineCarIntro} width={240} height={150} />
      </View>
      <View style={styles.deck}>
        <SlideDeck slides={slides}>
          <View style={styles.slide}>
            <Text look="name">{I18n.guidelineOfTakingPropertyPhotos}</Text>
            <Text look="body">• {I18n.photosFrom04SidesOfTheInsuredVehicle.trim()}</Text>
            <Text look="body">• {I18n.photoOfValidRegistrationStampOnTheWindshield.trim()}</Text>
            <Notice icon={<Picture source={alertOctagonGrayIcon} size={18} />}>
              {I18n.lossesOfCarsDamagesScratchesThatHaveOcurredBefore}
            </Notice>
          </View>
          <View style={styles.slide}>
            <Text look="name">1. {I18n.chooseAGoodPlace}</Text>
            <HtmlText
              look="body"
              html={markWords(I18n.pleaseAvoidPoorLightingPlacesToMakeYour, [I18n.tooDark, I18n.tooBright])}
            />
            <Text look="name">2. {I18n.chooseAGoodAngleFollowInstruction}</Text>
            <Text look="body">{I18n.putYourPhoneRightCornersToTakeTheBestPhoto}</Text>
          </View>
        </SlideDeck>
      </View>
      <Foot>
        <PageDots count={2} position={slides.position} style={styles.dots} />
        <Button title={I18n.continue} onPress={() => (slides.index === 0 ? slides.show(1) : onContinue())} />
      </Foot>
    </>
  )
}

/**
 * The deck takes the height that the head and the foot leave, which keeps the foot at the bottom.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: Sizes.Medium, padding: Sizes.Medium },
  deck: { flex: 1 },
  dots: { alignSelf: 'center' },
  slide: { gap: Sizes.Regular, paddingHorizontal: Sizes.Medium },
})
