import { StyleSheet, View } from 'react-native'

import { paymentJourney1, paymentJourney2 } from '@/assets/image/bank-transfer'
import { Button, CircleBackButton, PageDots, Picture, Screen, SlideDeck, Text, useSlides } from '@/components'
import { globalGoBack, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { noteTransferKnown } from '../introduction'
import { startMethod } from '../methods'

const slidesOf = () => [
  { picture: paymentJourney1, title: I18n.welcomeTransfer1Title, text: I18n.welcomeTransfer1Desc },
  { picture: paymentJourney2, title: I18n.welcomeTransfer2Title, text: I18n.welcomeTransfer2Desc },
]

/** How a transfer goes, shown until somebody has seen it through. */
export default function WelcomeVPTransfer() {
  useLanguage()
  const { method } = useParams<'WelcomeVPTransfer'>()
  const slides = useSlides()
  const { index, position, show } = slides
  const all = slidesOf()
  const isLast = index === all.length - 1

  function start() {
    noteTransferKnown()
    void startMethod(method)
  }

  return (
    <Screen
      isPaper
      isStill
      foot={
        <>
          <PageDots style={styles.dots} count={all.length} position={position} />
          <Button
            title={isLast ? I18n.start : I18n.continue}
            isGuarded={false}
            onPress={() => (isLast ? start() : show(index + 1))}
          />
        </>
      }
    >
      <View style={styles.head}>
        <CircleBackButton isOnPaper onPress={() => (index ? show(index - 1) : globalGoBack())} />
      </View>
      <SlideDeck slides={slides}>
        {all.map(({ picture, title, text }) => (
          <View key={title} style={styles.slide}>
            <Picture source={picture} width={312} height={273} />
            <Text look="pageTitle" center>
              {title}
            </Text>
            <Text look="body" center>
              {text}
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
