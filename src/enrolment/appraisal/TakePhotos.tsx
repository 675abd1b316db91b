/*
 * Runs the round of car photos: an introduction at step 0, then for each corner a guide and an
 * overview of what was taken. The step and isOverview together decide which page is shown. Each
 * photo taken or dropped is also handed to keepTaken, which lets a later round pick up where this
 * one stopped. Finishing uploads the photos and closes only if all of them arrived.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Button, Flow, FullScreenModal, Link, ModalHead, ProgressStrip, takePhoto, Text } from '@/components'
import { askUser, type QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Foot } from './Foot'
import { Guide } from './Guide'
import { Introduction } from './Introduction'
import { corners, isOnPhone, keepTaken, sendPhotos } from './photos'
import { PhotoTile } from './PhotoTile'

/** Leads around the car, from corner to corner, and sends the photos in the end. */
export default function TakePhotos({ visible, input, onClose }: QuestionProps<'TakePhotoPDCarScreen'>) {
  useLanguage()
  // One slot for each corner, counted from 0, with undefined where there is no photo yet.
  const [photos, setPhotos] = useState(input.photos)
  /** 0 is the introduction. Whoever has taken photos before goes on behind the last one. */
  const [step, setStep] = useState(photos.findLastIndex(Boolean) + 1)
  // Whoever resumes starts on an overview. A last photo at place 2 gives step 3, and the button
  // there leads to the guide of step 4.
  const [isOverview, setOverview] = useState(step > 0)

  // The place must be an existing slot, because with throws for an index beyond the list. An
  // undefined photo empties the slot, and keepTaken stores an empty path for it.
  function keep(place: number, photo: string | undefined) {
    setPhotos((all) => all.with(place, photo))
    keepTaken(place, photo)
  }

  function show(next: number, withOverview: boolean) {
    setStep(next)
    setOverview(withOverview)
  }

  function goBack() {
    // A guide goes back to the overview of the step before: from step 3 to that of step 2. From
    // step 1 it goes to the introduction, which has no overview.
    if (step === 0) onClose()
    else if (!isOverview) show(step - 1, step > 1)
    else {
      // An overview goes back to the guide of its own step, so that the corner can be photographed
      // again.
      setOverview(false)
      // The first one stays until another one is there.
      if (step > 1) keep(step - 1, undefined)
    }
  }

  async function take() {
    const path = await takePhoto()
    if (!path) return
    // Steps count from 1 and places from 0, so the photo of step 3 goes to place 2.
    keep(step - 1, path)
    setOverview(true)
  }

  // Replaces any photo from the overview without changing the step.
  async function retake(place: number) {
    const path = await askUser('PopupRetakePhotoPDCar', { place, photo: photos[place] })
    if (path) keep(place, path)
  }

  async function finish() {
    // Photos that have a key from an earlier attempt are left out.
    const taken = photos.flatMap((path, place) => (isOnPhone(path) ? [{ place, path }] : []))
    if (!taken.length) return
    const { keys, hasLost } = await sendPhotos(taken)
    // After a loss, the photos that arrived get their keys and the others keep their paths, so
    // pressing again sends only what is missing.
    if (!hasLost) onClose()
    else setPhotos((all) => all.map((photo, place) => keys.get(place) ?? photo))
  }

  // On the overview of the last corner the button finishes the round instead of leading to another
  // guide.
  const isLast = step === corners.length
  // Closing the modal means goBack here, so it leaves the round only from the introduction. The
  // key on Guide gives each step a fresh one, whose examples start from the first.
  return (
    <FullScreenModal
      visible={visible}
      title={I18n.propertyPhotos}
      onClose={goBack}
      head={
        <>
          <ModalHead
            title={I18n.propertyPhotos}
            onClose={goBack}
            end={<Link title={I18n.back} onPress={goBack} />}
          />
          {step > 0 && <ProgressStrip steps={corners.length} current={step} />}
        </>
      }
    >
      {step === 0 && <Introduction onContinue={() => show(1, false)} />}
      {step > 0 && !isOverview && <Guide key={step} step={step} onTake={take} />}
      {isOverview && (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            <Text look="sectionTitle">{I18n.photographed}</Text>
            <Flow isClose>
              {photos.map((photo, place) => (
                <PhotoTile key={place} place={place} photo={photo} onRetake={() => void retake(place)} />
              ))}
            </Flow>
          </ScrollView>
          <Foot>
            <Button
              title={isLast ? I18n.continue : I18n.taketheNextCorner}
              onPress={isLast ? finish : () => show(step + 1, false)}
            />
          </Foot>
        </>
      )}
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  page: { gap: Sizes.Medium, padding: Sizes.Medium },
})
