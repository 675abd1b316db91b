/*
 * Shows the present photo of one place, takes a new one and lets the user choose between them.
 * Nothing is sent from here: accepting hands the new path to the asker through onAnswer, and
 * keeping the old photo just closes.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Button, FullScreenModal, StoredPicture, takePhoto } from '@/components'
import { storedFile } from '@/backend'
import { askUser, type QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { addressOfPhoto, photoName } from './photos'

/** Takes one photo again. The new one is compared with the old one before it takes its place. */
export default function RetakePhoto({
  visible,
  input: { place, photo },
  onAnswer,
  onClose,
}: QuestionProps<'PopupRetakePhotoPDCar'>) {
  useLanguage()
  // Undefined until the camera has returned a path. It decides both which photo is shown and which
  // buttons there are.
  const [next, setNext] = useState<string>()
  const title = photoName(place)
  // A new photo is already a path. The old one may be a stored key, which addressOfPhoto turns
  // into an address; without either, no picture is drawn.
  const shown = next ?? addressOfPhoto(photo)

  // Closing the modal asks first, and only a yes gets through to onClose. The button that keeps
  // the old photo skips this question.
  const close = async () => (await askUser('CloseRetake')) && onClose()
  const take = async () => {
    const path = await takePhoto()
    // Coming back from the camera without a path leaves an earlier new photo in place.
    if (path) setNext(path)
  }

  return (
    <FullScreenModal visible={visible} title={title} onClose={() => void close()}>
      <ScrollView contentContainerStyle={styles.page}>
        {shown ? <StoredPicture source={storedFile(shown)} name={title} style={styles.photo} /> : null}
        {next ? (
          <>
            <Button title={I18n.getString('useTheNewPhoto')} onPress={() => onAnswer(next)} />
            <Button look="second" title={I18n.keepTheOldOne} onPress={onClose} />
            <Button look="plain" title={I18n.retake} onPress={take} />
          </>
        ) : (
          <Button title={I18n.retake} onPress={take} />
        )}
      </ScrollView>
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  photo: { width: fit(358), height: fit(268) },
  page: { alignItems: 'stretch', gap: Sizes.Medium, padding: Sizes.Medium },
})
