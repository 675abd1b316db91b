/*
 * Shows the current language as a flag in a box and, once pressed, the other languages in a layer
 * right below it. Opening first measures the box in the window, then stores the place, then asks
 * to be open. That wish passes through useModalRule, whose answer drives the fade, and the fade
 * decides whether the layer is drawn. Choosing a language closes the menu and hands the choice to
 * the settings service, from where the selectors bring it back.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { enFlagImg, viFlagImg } from '@/assets/image/flag'
import { OfflineSettingSelector, OfflineSettingService, type Language } from '@/backend/settings'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { Layer } from './dialogs/Layer'
import { useModalRule } from './dialogs/modalRule'
import { useFade } from './dialogs/useFade'
import { Picture } from './Picture'
import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'

/**
 * Every code other than 'en' gets the Vietnamese flag, so a third language would need a case here.
 */
const Flag = ({ langCode }: Language) => (
  <Picture source={langCode === 'en' ? enFlagImg : viFlagImg} width={32} height={22} />
)

/** The language in use, and the others below it. */
export function LangDropDown() {
  useLanguage()
  const current = useRootSelector(OfflineSettingSelector.currentLangSelector)
  // The filter runs on the selector's result, so the selector itself needn't build a new array.
  const others = useRootSelector(OfflineSettingSelector.langsSelector).filter(
    ({ langCode }) => langCode !== current.langCode,
  )
  // The ref sits on a plain View with collapsable off, since Android may otherwise flatten such a
  // view away and leave nothing to measure.
  const box = useRef<ComponentRef<typeof View>>(null)
  // Only the wish to be open. What is shown follows isOpen and the fade.
  const [isWanted, setWanted] = useState(false)
  const [place, setPlace] = useState({ left: 0, top: 0 })
  const isOpen = useModalRule(isWanted)
  const fade = useFade(isOpen)
  const close = () => setWanted(false)
  // Measured at each opening, because the box may have moved since, for instance by scrolling. The
  // result comes in a callback, so the menu isn't wanted before its place is known.
  const open = () =>
    box.current?.measureInWindow((left, top, _, height) => {
      // A box at top 100 with a height of 40 puts the list at 142, which leaves a gap of 2.
      setPlace({ left, top: top + height + 2 })
      setWanted(true)
    })

  return (
    <View style={styles.menu}>
      <Text look="note">{I18n.langs}</Text>
      <View ref={box} collapsable={false}>
        <Press
          name={`${I18n.langs}: ${current.name}`}
          aria-haspopup="menu"
          aria-expanded={isOpen}
          onPress={open}
          style={styles.box}
        >
          <Flag {...current} />
          <Sign name="down" size={18} strip={2.6} color={Colors.Onion} />
        </Press>
      </View>
      {fade.isPresent && (
        <Layer
          fade={fade}
          name={I18n.langs}
          dim={Colors.Transparent}
          onPressOutside={close}
          onBackButton={close}
        >
          <View role="menu" style={[styles.list, place]}>
            {others.map((language) => (
              <Press
                key={language.langCode}
                role="menuitem"
                onPress={() => {
                  close()
                  OfflineSettingService.changeLang(language)
                }}
                style={styles.box}
              >
                <Flag {...language} />
                <Text look="name">{language.name}</Text>
              </Press>
            ))}
          </View>
        </Layer>
      )}
    </View>
  )
}

/**
 * The list is positioned absolutely, so the measured left and top take effect within the layer.
 */
const styles = StyleSheet.create({
  menu: { alignSelf: 'flex-end', gap: Sizes.Thin },
  box: {
    minWidth: fit(78),
    height: fit(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.Regular,
    borderWidth: 1,
    borderRadius: Sizes.Regular,
    borderColor: Colors.Silver,
    backgroundColor: Colors.White,
  },
  list: { position: 'absolute' },
})
