/*
 * Shows the introduction slides and leaves for the login screen once the first launch is over. The
 * button moves the deck on and, on the last slide, calls `finish`, as the skip link does on the
 * earlier ones. `finish` doesn't navigate: it records the end in storage and in the store, and the
 * effect in `Welcome` replaces the screen when the selector turns false.
 */
import { Fragment, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { onboarding1Img, onboarding2Img, onboarding3Img } from '@/assets/image/welcome'
import { OfflineSettingSelector, OfflineSettingService } from '@/backend/settings'
import { Button } from '@/components/Button'
import { CircleBackButton } from '@/components/buttons/CircleBackButton'
import { Cloth } from '@/components/Cloth'
import { usePhoneEdges } from '@/components/edges'
import { LangDropDown } from '@/components/LangDropDown'
import { Link } from '@/components/Link'
import { PageDots } from '@/components/PageDots'
import { Picture } from '@/components/Picture'
import { Screen } from '@/components/Screen'
import { SlideDeck, useSlides } from '@/components/SlideDeck'
import { Text } from '@/components/Text'
import { KeyStorageEnum } from '@/core/constants'
import { useEffectWithParams } from '@/core/hooks'
import { ScreenEnum, useReplace } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { storage } from '@/platform/storage'
import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

/**
 * Titles and descriptions are keys, looked up while rendering, so the slides follow a change of
 * language. The title is also the React key and must stay unique.
 */
const onBoardings = [
  { title: 'titleOnboardingFirst', description: 'subTitleOnboardingFirst', img: onboarding1Img },
  { title: 'titleOnboardingSecond', description: 'subTitleOnboardingSecond', img: onboarding2Img },
  { title: 'titleOnboardingThird', description: 'subTitleOnboardingThird', img: onboarding3Img },
] as const

/** The longest time between its two halves, in milliseconds. */
const DOUBLE_TAP = 300

function finish() {
  storage.set(KeyStorageEnum.APP_FIRST_LAUNCHED, ScreenEnum.LogIn)
  OfflineSettingService.saveStateFirstOpenApp(false)
}

/** Tells a new user in three slides what the app is for. */
export default function Welcome() {
  useLanguage()
  const replace = useReplace()
  const isFirstLaunch = useRootSelector(OfflineSettingSelector.isFirstLuanched)
  // A link may have opened a screen above this one, which stays.
  useEffectWithParams(() => {
    // This also runs on mount, so a user whose first launch is already over is sent on without
    // pressing anything.
    if (!isFirstLaunch) replace(ScreenEnum.LogIn)
  }, [isFirstLaunch])

  const { bottom } = usePhoneEdges()
  const slides = useSlides()
  const { index, show } = slides
  const isLast = index === onBoardings.length - 1
  // A ref keeps the time across renders without causing one. Starting at 0 means that the first
  // press never counts as a double tap.
  const pressedAt = useRef(0)
  function goOn() {
    // With presses at 1000, 1200 and 1600 ms, the first made on the second slide, the first brings
    // the last slide, the second comes 200 ms later and is ignored, and the third comes 400 ms
    // later and finishes.
    const isDoubleTap = Date.now() - pressedAt.current < DOUBLE_TAP
    // Stored only after the comparison; the other way round the gap would be about 0 and the last
    // slide could never be finished with this button. Ignored presses are stored too, so rapid
    // tapping keeps putting the end off.
    pressedAt.current = Date.now()
    if (!isLast) show(index + 1)
    // The second half of a double tap must not end what the first has only just brought.
    else if (!isDoubleTap) finish()
  }

  // The empty view on the first slide takes the place of the back button, so that `space-between`
  // keeps the language menu on the right. Likewise the box around the skip link stays on the last
  // slide, and its fixed height keeps the button from moving when the link goes.
  return (
    <Screen isPaper isStill>
      <View style={styles.head}>
        {index > 0 ? <CircleBackButton isOnPaper onPress={() => show(index - 1)} /> : <View />}
        <LangDropDown />
      </View>
      <View style={styles.slides}>
        <View style={styles.cloth}>
          <Cloth />
        </View>
        <View style={styles.paper} />
        <SlideDeck slides={slides}>
          {onBoardings.map(({ title, description, img }) => (
            <Fragment key={title}>
              <View style={styles.picture}>
                <Picture source={img} style={styles.image} />
              </View>
              <View style={styles.words}>
                <Text look="slideTitle" center>
                  {I18n[title]}
                </Text>
                <Text look="body" center>
                  {I18n[description]}
                </Text>
              </View>
            </Fragment>
          ))}
        </SlideDeck>
      </View>
      <View style={[styles.foot, { paddingBottom: Math.max(bottom + Sizes.Medium, Sizes.Wide) }]}>
        <PageDots count={onBoardings.length} position={slides.position} />
        <Button
          title={isLast ? I18n.getStarted : I18n.next}
          isGuarded={false}
          onPress={goOn}
          style={styles.button}
        />
        <View style={styles.skip}>{!isLast && <Link title={I18n.skip} onPress={finish} />}</View>
      </View>
    </Screen>
  )
}

/** How much of a slide lies on the white paper. */
const WORDS = fit(196)
/**
 * The cloth reaches this far below the top edge of the paper, so that it shows behind the paper's
 * rounded corners instead of leaving gaps there.
 */
const CORNER = Sizes.Large

/**
 * `paper` and `words` share the height `WORDS`, which keeps the text on the white area while the
 * picture takes the rest of the slide. Change them together.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: fit(62),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: Sizes.Medium,
    paddingBottom: fit(7),
  },
  slides: { flex: 1 },
  cloth: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: WORDS - CORNER,
    left: 0,
    overflow: 'hidden',
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  paper: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: WORDS,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: Colors.White,
    ...Shadows.bar,
  },
  picture: { flex: 1, alignItems: 'center', paddingVertical: Sizes.Regular },
  image: { flex: 1, width: SCREEN_WIDTH * 0.7 },
  words: { height: WORDS, gap: Sizes.Light, paddingTop: Sizes.Large, paddingHorizontal: fit(40) },
  foot: {
    alignItems: 'center',
    gap: Sizes.MediumNext,
    backgroundColor: Colors.White,
  },
  button: { width: SCREEN_WIDTH * 0.9 },
  skip: { height: Sizes.SemiLargeNext, justifyContent: 'center' },
})
