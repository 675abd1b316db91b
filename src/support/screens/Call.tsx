/*
 * Shows one call from its start to its end. useCall owns the line and its state; the screen turns
 * that state into a picture, a text and buttons, and passes presses back to it. Leaving the screen
 * ends the call, so a listener on the stack also removes the screen when the tabs come to lie
 * above it.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import * as pictures from '@/assets/image/tel4vn'
import { PermissionsSettingService } from '@/backend'
import { AlertDialogComponent, DiscAction, Header, Picture, Screen, Text } from '@/components'
import { settings } from '@/core/settings'
import { steps } from '@/core/steps'
import { ScreenEnum, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { hasLoudspeaker } from '@/platform/calls'
import { links } from '@/platform/links'
import { Colors, fit, Sizes } from '@/theme'

import { talkTime, type Talk } from '../consult/talk'
import { useCall } from '../consult/useCall'

/**
 * Functions, not strings, so the words are read at each render and follow the language. The record
 * must name each state of Talk, or it does not compile.
 */
const words: Record<Talk, () => string> = {
  starting: () => '',
  connecting: () => I18n.connecting,
  ringing: () => I18n.ringing,
  talking: () => '',
  over: () => '',
  failed: () => I18n.connectingFailedPleaseTryAgain,
}

/**
 * Keyed by the names that switchedOn holds, so that each switched-on mark finds its picture and
 * title.
 */
const marks = {
  mute: { picture: pictures.smallMicOffIcon, title: 'micOff' },
  speaker: { picture: pictures.smallSpeakerOnIcon, title: 'speakerOn' },
} as const

/** Takes the screen away once a link has put the tabs above it, from where no way leads back. */
function useLeaveBelowTabs() {
  const navigation = useNavigation()
  const { key } = useRoute()
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        // The state event also comes for changes elsewhere in the stack, so the place is looked up
        // anew. It is -1 once this screen has gone.
        const place = state.routes.findIndex((route) => route.key === key)
        // Without the first check, slice(-1) would look at the last route and might find the tabs
        // there. For [form, call, message, tabs] the place is 1 and the slice holds the tabs;
        // source makes the pop take the call out and leave the message and the tabs. With a
        // message alone above it, the call stays.
        if (place >= 0 && state.routes.slice(place).some(({ name }) => name === ScreenEnum.Main))
          navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key })
      }),
    [navigation, key],
  )
}

/** A call to the consultants. It lasts no longer than its screen. */
export default function Call() {
  useLanguage()
  useLeaveBelowTabs()
  const line = useCall(useParams<'Tel4VnDialCallScreen'>())
  // Swaps the big picture and puts the running time where the state's words were.
  const isTalking = line.talk === 'talking'
  return (
    <Screen isStill isPaper header={<Header />} style={styles.page}>
      <View style={styles.outerRing}>
        <View style={styles.innerRing}>
          <Picture
            source={isTalking ? pictures.callVoipBigIcon : pictures.callNormalVoipBigIcon}
            size={120}
          />
        </View>
      </View>
      <Text look="pageTitle" center>
        {I18n.teleConsult}
      </Text>
      <Text look="body" center aria-live="polite">
        {/* Without words its line stays, so that nothing below moves. */}
        {isTalking ? <TalkTime /> : words[line.talk]() || '\u00a0'}
      </Text>
      <View style={styles.marks}>
        {line.switchedOn.map((mark) => (
          <View key={mark} style={styles.mark}>
            <Picture source={marks[mark].picture} size={24} />
            <Text look="note">{I18n[marks[mark].title]}</Text>
          </View>
        ))}
      </View>
      <Actions line={line} />
    </Screen>
  )
}

/**
 * Draws the buttons from the line's state and keeps nothing of its own but whether the microphone
 * dialog is open. Hanging up is offered during a talk; the loudspeaker button is left out where
 * there is none to switch.
 */
function Actions({ line: { talk, switchedOn, call, decline, turn } }: { line: ReturnType<typeof useCall> }) {
  const [isMicrophoneMissing, setMicrophoneMissing] = useState(false)
  const isMuted = switchedOn.includes('mute')
  const isLoud = switchedOn.includes('speaker')
  async function callAgain() {
    // The permission may have been refused or withdrawn since the last call, so it is asked for
    // before dialling. A refusal opens the dialog and leaves the line alone.
    if (await PermissionsSettingService.requestPermission('microphone', true)) call()
    else setMicrophoneMissing(true)
  }
  return (
    <View style={styles.actions}>
      <DiscAction
        picture={isMuted ? pictures.micOffIcon : pictures.micOnIcon}
        title={isMuted ? I18n.unMute : I18n.mute}
        onPress={() => turn('mute')}
      />
      {talk === 'talking' ? (
        <DiscAction picture={pictures.endCallIcon} title={I18n.decline} onPress={decline} />
      ) : (
        <DiscAction picture={pictures.onCallIcon} title={I18n.callAgain} onPress={() => void callAgain()} />
      )}
      {hasLoudspeaker && (
        <DiscAction
          picture={isLoud ? pictures.speakerOnIcon : pictures.speakerOffIcon}
          title={isLoud ? I18n.speakerOff : I18n.speaker}
          onPress={() => turn('speaker')}
        />
      )}
      <MicrophoneMissing visible={isMicrophoneMissing} onClose={() => setMicrophoneMissing(false)} />
    </View>
  )
}

const MicrophoneMissing = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <AlertDialogComponent
    isNoImage
    isModalVisible={visible}
    title={settings.APP_NAME}
    subTitle={I18n.Tavaro24RequiresMicrophoneForVoipCalling}
    positiveButtonText={I18n.ok}
    onPressPositive={() => {
      // Closes first, so the dialog is not still there when the user comes back from the settings.
      onClose()
      void links.openSettings()
    }}
    negativeButtonText={I18n.cancel}
    onPressNegative={onClose}
  />
)

const SECOND = 1000

/**
 * Mounted while talking and not before, so its clock starts with the talk and leaves out the
 * ringing. A later talk mounts it again and counts from zero.
 */
function TalkTime() {
  // The function itself is passed, so React calls it once, for the first render.
  const [since] = useState(Date.now)
  // Starting from the same moment makes the first time shown exactly zero.
  const [now, setNow] = useState(since)
  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now())
      // A talk can go on without a touch of the screen, so each tick notes use.
      steps.noteUse()
    }, SECOND)
    // Without this the timer would go on ticking, and noting use, after the talk.
    return () => clearInterval(timer)
  }, [])
  // Measured from the clock instead of counting ticks, so late ticks add no error: 3400 ms after
  // the start gives 3.
  return talkTime(Math.floor((now - since) / SECOND))
}

/**
 * Half of the fitted size as radius makes a circle at any scale.
 */
const ring = (size: number, color: string) =>
  ({
    width: fit(size),
    height: fit(size),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fit(size) / 2,
    backgroundColor: color,
  }) as const

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: Sizes.Medium, paddingBottom: fit(48) },
  outerRing: { ...ring(200, Colors.SeashellPeach), marginTop: fit(56), marginBottom: Sizes.Large },
  innerRing: ring(160, Colors.Derby),
  marks: { flex: 1, gap: Sizes.Regular, marginTop: Sizes.Large },
  mark: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  actions: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-evenly' },
})
