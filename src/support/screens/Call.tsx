import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import * as pictures from '@/assets/image/tel4vn'
import { PermissionsSettingService } from '@/backend'
import { AlertDialogComponent, DiscAction, Header, Picture, Screen, Text } from '@/components'
import { settings } from '@/core/settings'
import { steps } from '@/core/steps'
import { useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { hasLoudspeaker, openLine, type Line } from '@/platform/calls'
import { links } from '@/platform/links'
import { Colors, fit, Sizes } from '@/theme'

import { follow, talkTime, type Talk } from '../consult/talk'

const words: Record<Talk, () => string> = {
  starting: () => '',
  connecting: () => I18n.connecting,
  ringing: () => I18n.ringing,
  talking: () => '',
  over: () => '',
  failed: () => I18n.connectingFailedPleaseTryAgain,
}

type Mark = 'mute' | 'speaker'

const marks = {
  mute: { picture: pictures.smallMicOffIcon, title: 'micOff' },
  speaker: { picture: pictures.smallSpeakerOnIcon, title: 'speakerOn' },
} as const

/** A call to the consultants. It lasts no longer than its screen. */
export default function Call() {
  useLanguage()
  const params = useParams<'Tel4VnDialCallScreen'>()
  const [talk, tell] = useReducer(follow, 'starting')
  const [switchedOn, setSwitchedOn] = useState<readonly Mark[]>([])
  const [isMicrophoneMissing, setMicrophoneMissing] = useState(false)
  const line = useRef<Line>(undefined)
  const isTalking = talk === 'talking'

  function call() {
    tell('begin')
    line.current?.call(settings.DEFAULT_CALL_CENTER_CS, [
      `X-TAV-process-id: ${params.process_id}`,
      `X-TAV-product-id: ${params.product_id}`,
      `X-TAV-product-product-name: ${params.product_name}`,
      `X-TAV-product-insurer-name: ${params.insurer_name}`,
    ])
  }
  const begin = useEffectEvent(async () => {
    // The phone may be asking right now: the call goes on meanwhile.
    await PermissionsSettingService.checkPermissionIsGranted('microphone', true)
    call()
  })
  async function callAgain() {
    if (await PermissionsSettingService.requestPermission('microphone', true)) call()
    else setMicrophoneMissing(true)
  }

  const { extension } = params
  useEffect(() => {
    const opened = openLine({
      extension,
      password: settings.SIP_VOIP_SECRET,
      address: settings.TEL4_VOIP_WEB_SOKET.replace(/^http/, 'ws'),
      domain: settings.SIP_DOMAIN,
      onEvent: tell,
    })
    line.current = opened
    void begin()
    return () => {
      line.current = undefined
      opened.close()
    }
  }, [extension])

  function decline() {
    tell('decline')
    line.current?.hangUp()
  }
  function turn(mark: Mark) {
    const isOn = !switchedOn.includes(mark)
    setSwitchedOn(isOn ? [...switchedOn, mark] : switchedOn.filter((other) => other !== mark))
    if (mark === 'mute') line.current?.setMuted(isOn)
    else line.current?.setLoud(isOn)
  }
  const isMuted = switchedOn.includes('mute')
  const isLoud = switchedOn.includes('speaker')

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
        {isTalking ? <TalkTime /> : words[talk]() || '\u00a0'}
      </Text>
      <View style={styles.marks}>
        {switchedOn.map((mark) => (
          <View key={mark} style={styles.mark}>
            <Picture source={marks[mark].picture} size={24} />
            <Text look="note">{I18n[marks[mark].title]}</Text>
          </View>
        ))}
      </View>
      <View style={styles.actions}>
        <DiscAction
          picture={isMuted ? pictures.micOffIcon : pictures.micOnIcon}
          title={isMuted ? I18n.unMute : I18n.mute}
          onPress={() => turn('mute')}
        />
        {isTalking ? (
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
      </View>
      <AlertDialogComponent
        isNoImage
        isModalVisible={isMicrophoneMissing}
        title={settings.APP_NAME}
        subTitle={I18n.Tavaro24RequiresMicrophoneForVoipCalling}
        positiveButtonText={I18n.ok}
        onPressPositive={() => {
          setMicrophoneMissing(false)
          void links.openSettings()
        }}
        negativeButtonText={I18n.cancel}
        onPressNegative={() => setMicrophoneMissing(false)}
      />
    </Screen>
  )
}

const SECOND = 1000

function TalkTime() {
  const [since] = useState(Date.now)
  const [now, setNow] = useState(since)
  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now())
      steps.noteUse()
    }, SECOND)
    return () => clearInterval(timer)
  }, [])
  return talkTime(Math.floor((now - since) / SECOND))
}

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
