/*
 * Shows a deck of slides with dots and one button at the foot, and a back button at the head. The
 * state from useSlides is shared: the deck receives all of it, the dots follow position, and both
 * buttons read index and move with show. Going on from the last slide calls onStart, and going
 * back from the first leaves the screen.
 */
import { StyleSheet, View } from 'react-native'

import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Button } from './Button'
import { CircleBackButton } from './buttons'
import { inFlow } from './markup'
import { PageDots } from './PageDots'
import { Picture, type PictureHandle } from './Picture'
import { Screen } from './Screen'
import { SlideDeck, useSlides } from './SlideDeck'
import { Text } from './Text'

interface IntroductionPageProps {
  /**
   * Titles serve as React keys, so no two pages may have the same one.
   */
  pages: readonly { picture: PictureHandle; title: string; text: string }[]
  /** What the last page's button says. */
  start: string
  onStart: () => void
}

/** Says what something is for, in a few pages, before it is used for the first time. */
export function IntroductionPage({ pages, start, onStart }: IntroductionPageProps) {
  useLanguage()
  const slides = useSlides()
  // show takes an index that counts from 0. The buttons keep it in range: the last page calls
  // onStart instead of index + 1, and page 0 goes back instead of to -1.
  const { index, position, show } = slides
  // With three pages, 0 and 1 offer I18n.continue, and 2 offers the start text.
  const isLast = index === pages.length - 1
  return (
    <Screen
      isPaper
      isStill
      foot={
        <>
          <PageDots style={styles.dots} count={pages.length} position={position} />
          <Button
            title={isLast ? start : I18n.continue}
            isGuarded={false}
            onPress={() => (isLast ? onStart() : show(index + 1))}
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
              {inFlow(title)}
            </Text>
            <Text look="body" center>
              {inFlow(text)}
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
