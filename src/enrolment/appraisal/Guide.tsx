/*
 * Shows an example picture and the list of what must be visible for one step around the car, with
 * a button to take the photo. The step picks an entry of corners, the language picks its examples,
 * and a timer moves through them.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Button, HtmlText, Picture, Text } from '@/components'
import { checkCurrentLanguageIsEnglish, I18n, markWords, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Foot } from './Foot'
import { corners } from './photos'

const TURN = 5000

interface GuideProps {
  /** Counted from 1. */
  step: number
  onTake: () => Promise<void>
}

/** What the next photo must show. Where there are several examples, they take turns. */
export function Guide({ step, onTake }: GuideProps) {
  useLanguage()
  const [turn, setTurn] = useState(0)
  // Steps count from 1 and corners from 0, so step 5 reads corners[4]. A step outside the list
  // finds nothing, and the component then renders null.
  const corner = corners[step - 1]
  const examples = corner?.examples[checkCurrentLanguageIsEnglish() ? 'en' : 'vi'] ?? []
  const hasTurns = examples.length > 1
  useEffect(() => {
    if (!hasTurns) return undefined
    // The turn only counts up; wrapping happens where the example is picked. Clearing the timer
    // stops it when the guide goes away.
    const timer = setInterval(() => setTurn((last) => last + 1), TURN)
    return () => clearInterval(timer)
  }, [hasTurns])

  // With two examples, turns 0, 1 and 2 show the first, the second and the first again. With none,
  // the remainder is NaN and the lookup gives undefined.
  const example = examples[turn % examples.length]
  if (!corner || !example) return null
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Picture source={example} width={340} height={200} style={styles.example} />
        <Text look="sectionTitle">{I18n[corner.title]}</Text>
        <Text look="body">{I18n.thePhotoMustFullyShow}</Text>
        {corner.shows.map((key) => (
          <Text key={key} look="body">
            • {I18n[key].trim()}
          </Text>
        ))}
      </ScrollView>
      <Foot>
        <Button title={I18n.takePhoto} onPress={onTake} />
        {step === 1 && (
          <HtmlText
            look="note"
            center
            html={markWords(I18n.pleaseAllowCameraAccessToTakePhotoOfVehicle, [I18n.allowCameraAccess])}
          />
        )}
      </Foot>
    </>
  )
}

const styles = StyleSheet.create({
  page: { gap: Sizes.Regular, padding: Sizes.Medium },
  example: { alignSelf: 'center' },
})
