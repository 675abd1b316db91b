import { useRef, useState, type ComponentRef } from 'react'
import { Modal, Pressable, StyleSheet, View } from 'react-native'

import { enFlagImg, viFlagImg } from '@/assets/image/flag'
import { OfflineSettingSelector, OfflineSettingService, type Language } from '@/backend'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { useModalRule } from './dialogs/modalRule'
import { Picture } from './Picture'
import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'

const Flag = ({ langCode }: Language) => (
  <Picture source={langCode === 'en' ? enFlagImg : viFlagImg} width={32} height={22} />
)

function choose(language: Language) {
  OfflineSettingService.changeLang(language)
  I18n.setLanguage(language.langCode)
}

/** The language in use, and the others below it. */
export function LangDropDown() {
  useLanguage()
  const current = useRootSelector(OfflineSettingSelector.currentLangSelector)
  const others = useRootSelector(OfflineSettingSelector.langsSelector).filter(
    ({ langCode }) => langCode !== current.langCode,
  )
  const box = useRef<ComponentRef<typeof View>>(null)
  const [place, setPlace] = useState<{ left: number; top: number }>()
  const isOpen = useModalRule(place !== undefined)
  const close = () => setPlace(undefined)
  const open = () =>
    box.current?.measureInWindow((left, top, _, height) => setPlace({ left, top: top + height + 2 }))

  return (
    <View style={styles.menu}>
      <Text look="note">{I18n.langs}</Text>
      <View ref={box} collapsable={false}>
        <Press
          name={I18n.langs}
          aria-haspopup="menu"
          aria-expanded={isOpen}
          onPress={open}
          style={styles.box}
        >
          <Flag {...current} />
          <Sign name="down" size={18} strip={2.6} color={Colors.Onion} />
        </Press>
      </View>
      <Modal transparent visible={isOpen} animationType="fade" onRequestClose={close}>
        <Pressable tabIndex={-1} aria-hidden onPress={close} style={StyleSheet.absoluteFill} />
        <View role="menu" style={[styles.list, place]}>
          {others.map((language) => (
            <Press
              key={language.langCode}
              role="menuitem"
              onPress={() => {
                close()
                choose(language)
              }}
              style={styles.box}
            >
              <Flag {...language} />
              <Text look="name">{language.name}</Text>
            </Press>
          ))}
        </View>
      </Modal>
    </View>
  )
}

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
