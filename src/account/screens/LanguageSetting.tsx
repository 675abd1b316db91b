/*
 * Lets the user switch the language of the app. Pressing a language other than the current one
 * only opens the confirmation; agreeing to it runs change, which switches the app, tells the
 * backend and returns to the account tab. The pressed language isn't kept: isAsking only knows
 * that it was another one, and change works out which.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { enFlagImg, viFlagImg } from '@/assets/image/flag'
import { GeneralInformationService, OfflineSettingService } from '@/backend'
import { Header, PageTitle, RadioGroup, Screen, SupportPill, Text } from '@/components'
import { appLangs } from '@/core/constants'
import { MenuTabEnum, resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { ChangeLanguageConfirmModalComponent } from '../components/ChangeLanguageConfirmModal'
import { LanguageOptionRadioButton } from '../components/LanguageOptionRadioButton'

/**
 * Needs an entry for every langCode in appLangs, or drawing the radios fails on the missing image.
 * The const assertion keeps the titles as exact keys for I18n.
 */
const options = {
  en: { image: enFlagImg, title: 'english' },
  vi: { image: viFlagImg, title: 'vietnamese' },
} as const

export default function LanguageSettingScreen() {
  const current = useLanguage()
  const [isAsking, setAsking] = useState(false)

  function change() {
    setAsking(false)
    // With 'en' in use this finds 'vi', and the other way round. It holds only while appLangs has
    // two languages; with a third, the pressed one would have to be remembered.
    const other = appLangs.find(({ langCode }) => langCode !== current)
    if (other) {
      OfflineSettingService.changeLang(other)
      // Refused offline, it has told the user; the app speaks the language all the same.
      GeneralInformationService.updateLanguage({ language: other.langCode }).catch(() => {})
    }
    // Doesn't wait for the backend, so a slow connection doesn't hold the user here.
    resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Account })
  }

  return (
    <Screen header={<Header end={<SupportPill />} />}>
      <PageTitle title={I18n.languageSetting} text={I18n.chooseYourLanguage} />
      <RadioGroup asksFirst label={I18n.yourLanguage} style={styles.options}>
        <Text look="label">{I18n.yourLanguage}</Text>
        {appLangs.map(({ langCode }) => (
          <LanguageOptionRadioButton
            key={langCode}
            isSelected={langCode === current}
            image={options[langCode].image}
            title={I18n[options[langCode].title]}
            onPress={() => setAsking(langCode !== current)}
          />
        ))}
      </RadioGroup>
      <ChangeLanguageConfirmModalComponent
        visible={isAsking}
        onClose={() => setAsking(false)}
        onChange={change}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  options: { gap: Sizes.Regular },
})
