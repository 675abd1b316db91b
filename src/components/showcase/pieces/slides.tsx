/*
 * Shows two showcase pieces: a deck of three pictures with dots and a Next button, and a single
 * picture inside a zoomable frame. The deck, the dots and the button all work from the one object
 * that useSlides returns, so they stay on the same page.
 */
import { StyleSheet, View } from 'react-native'

import { walletJourney1, walletJourney2, walletJourney3 } from '@/assets/image/wallet-journey'
import { fit, Sizes } from '@/theme'

import { Button } from '../../Button'
import { PageDots } from '../../PageDots'
import { Picture } from '../../Picture'
import { SlideDeck, useSlides } from '../../SlideDeck'
import { Zoomable } from '../../Zoomable'

const pictures = [walletJourney1, walletJourney2, walletJourney3]

/** What is told in pages. */
export function Slides() {
  // The button wraps round with a remainder: at index 2, (2 + 1) % 3 gives 0, so Next on the last
  // picture leads back to the first.
  const slides = useSlides()
  return (
    <View style={styles.slides}>
      <SlideDeck slides={slides}>
        {pictures.map((picture, index) => (
          <View key={index} style={styles.picture}>
            <Picture source={picture} size={195} />
          </View>
        ))}
      </SlideDeck>
      <PageDots count={pictures.length} position={slides.position} />
      <Button look="small" title="Next" onPress={() => slides.show((slides.index + 1) % pictures.length)} />
    </View>
  )
}

/** Two fingers, a double tap or the wheel bring it closer. */
export const Closer = () => (
  <View style={styles.closer}>
    <Zoomable>
      <Picture source={walletJourney1} style={styles.whole} />
    </Zoomable>
  </View>
)

const styles = StyleSheet.create({
  slides: { alignItems: 'center', gap: Sizes.Medium, marginHorizontal: -Sizes.Medium },
  picture: { alignItems: 'center' },
  closer: { height: fit(195) },
  whole: { width: '100%', height: '100%' },
})
