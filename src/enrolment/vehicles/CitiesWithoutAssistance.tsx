/*
 * Shows a link that opens a full-screen list of the places without road-side assistance. The
 * cities come from the offline setting in the store, the other texts from the translations, and
 * whether the modal is open is kept as local state.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { notSupportCityImage } from '@/assets/image/road-side'
import { OfflineSettingSelector } from '@/backend'
import { FullScreenModal, HtmlText, Picture, Text, TextLink } from '@/components'
import { getMatchingLanguage } from '@/core/language'
import { useRootSelector } from '@/core/state'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/**
 * Fills first and marks second, as the words are only in the text once they have replaced [arg1].
 * "Hue: [arg1]" with "only in" becomes "Hue: only in", and "only in" is marked.
 */
const withWords = (text: string, words: string) => markWords(fill(text, { '[arg1]': words }), [words])

/** Where nobody comes to help on the road. */
export default function CitiesWithoutAssistance() {
  useLanguage()
  // Mapped without a check, so the selector has to give an array. An empty one leaves the headings
  // and the text on the islands.
  const cities = useRootSelector(OfflineSettingSelector.listCitiesNotSupportVovirRideSelector)
  const [isOpen, setOpen] = useState(false)
  const title = I18n.listOfCCitiesProvincesNotSupport
  const close = () => setOpen(false)
  return (
    <View>
      <Text look="body">
        <TextLink onPress={() => setOpen(true)}>
          {I18n.listOfCitiesProvincesThatDoNotSupportRoadSideAssistance}
        </TextLink>
      </Text>
      <FullScreenModal visible={isOpen} title={title} onClose={close}>
        <ScrollView contentContainerStyle={styles.page}>
          <Picture source={notSupportCityImage} size={160} style={styles.picture} />
          <Text look="name">{I18n.smallDisplacementVehicleWithACapacityOfLessThan175cc}</Text>
          {cities.map(({ cityVi, cityEn }, index) => (
            <HtmlText
              key={index}
              look="body"
              html={`• ${withWords(getMatchingLanguage(cityVi, cityEn), I18n.onlySupportAt)}`}
            />
          ))}
          <Text look="name">{I18n.seaIslandAreas}</Text>
          <HtmlText
            look="body"
            html={withWords(I18n.roadSideAssistanceDoesNotSupportAllCustomers, I18n.doesNotSupport)}
          />
        </ScrollView>
      </FullScreenModal>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: Sizes.Regular, padding: Sizes.Medium },
  picture: { alignSelf: 'center' },
})
