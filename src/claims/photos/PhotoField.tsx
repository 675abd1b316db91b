/*
 * Shows the photos held in one form field and changes them through the form. Adding asks for
 * camera or library and leaves the sending to the upload helpers. Removing one photo takes it out
 * of the form at once but deletes it from the store only after a delay, during which the toast can
 * undo it. Removing all is confirmed beforehand instead and has no undo.
 */
import { useContext, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { InputWrapper, Link, Press, receivePhoto, Sign, Text } from '@/components'
import { DELAY_2_SECOND } from '@/core/constants'
import { askUser } from '@/core/questions'
import { getToast, hideToast, showToast, ToastEnum, ToastPositionEnum, type ToastRequest } from '@/core/toast'
import { useForm, type OwnInputProps } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { media } from '@/platform/media'
import { fit, Sizes, Tone } from '@/theme'

import type { ClaimFile } from '../records'
import { ClaimOfPhotos, FirstPhotoWords } from './claim'
import { photosIn, takeOut } from './list'
import { MOST_PHOTOS } from './packs'
import { PhotoList } from './PhotoList'
import { noteRemoved } from './removed'
import { deletePhoto, sendChosen, sendTaken } from './upload'
import { useFrame } from './useFrame'

interface PhotoFieldProps extends OwnInputProps {
  /** What the photos show, where no label says it. */
  name?: string
}

/** The photos of one document, to add to and to remove from. */
export function PhotoField({ id, label, name, index, value, error, isOptional }: PhotoFieldProps) {
  useLanguage()
  const form = useForm()
  const processOf = useContext(ClaimOfPhotos)
  const words = useContext(FirstPhotoWords)
  const frame = useFrame(id)
  const photos = (value ?? []) as readonly ClaimFile[]
  // `||` lets an empty label fall through to the name as well.
  const title = label || name || I18n.uploadDocumentsPhoto
  // What the claimant names goes as a whole, with its name.
  const isNamed = id.includes('otherDocument')
  // The toast of the latest removal. The cleanup below compares it by identity, so on leaving it
  // hides only this field's own toast and not one shown since by something else.
  const undo = useRef<ToastRequest>(undefined)
  // A photo can't go back to a step that was left.
  useEffect(() => () => void (undo.current && getToast() === undo.current && hideToast()), [])

  async function add() {
    const source = await askUser('TakePictureMenuComponent')
    // Built after the question is answered, so `processOf` gives the claim that is current then.
    const wish = { form, id, processId: processOf() }
    if (source === 'library') return sendChosen(wish)
    if (source !== 'camera') return undefined
    // Where `receivePhoto` yields no photo, nothing is sent.
    const photo = receivePhoto(await media.takePhoto())
    return photo && sendTaken(wish, photo)
  }

  /** It stays in the store for as long as it can be taken back. */
  function remove(photo: ClaimFile) {
    // Takes the photo out of the form right away and returns the function that restores it.
    const putBack = takeOut(form, id, photo)
    // Each removal has its own timer, so undoing one doesn't stop the deletion of another.
    // Unmounting doesn't clear it either: the photo is still deleted after the step is left. A
    // failed deletion is swallowed, as the form no longer holds the photo.
    const end = setTimeout(() => void deletePhoto(photo).catch(() => {}), DELAY_2_SECOND)
    undo.current = {
      type: ToastEnum.RemovePhotoClaim,
      position: ToastPositionEnum.Bottom,
      text1: I18n.yourPhotoHasBeenRemoved,
      text2: I18n.undo,
      props: {
        // The timer has to be stopped too; otherwise the form would get back a photo that is
        // deleted from the store moments later.
        onUndoCallback() {
          clearTimeout(end)
          putBack()
        },
      },
    }
    showToast(undo.current)
  }

  async function removeAll() {
    if (!(await askUser('RemoveDocumentWarningPopup'))) return
    // Has to come before the answer is emptied, because `photosIn` reads the photos from the form.
    noteRemoved(photosIn(form, id))
    form.answer(id, [])
  }

  return (
    <View ref={frame} collapsable={false}>
      <InputWrapper isGroup label={label} index={index} error={error} isOptional={isOptional}>
        <PhotoList title={title} photos={photos} onRemove={remove}>
          {photos.length < MOST_PHOTOS && (
            <Press
              name={photos.length > 0 ? `${I18n.upload}: ${title}` : undefined}
              onPress={() => void add()}
              style={[styles.add, photos.length > 0 ? styles.tile : styles.wide]}
            >
              <Sign name="camera" size={22} color={Tone.link} />
              <Text look={photos.length > 0 ? 'tag' : 'label'} tone="link" center>
                {photos.length > 0 ? I18n.upload : words || I18n.uploadDocumentsPhoto}
              </Text>
            </Press>
          )}
        </PhotoList>
        {photos.length > 1 && !isNamed && (
          <Link
            isSmall
            title={I18n.xRemoveDocuments}
            onPress={() => void removeAll()}
            style={styles.remove}
          />
        )}
      </InputWrapper>
    </View>
  )
}

/**
 * Side of the square add button once there are photos; while there are none, the button takes the
 * `wide` style instead.
 */
const TILE = fit(76)

const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: fit(8),
    borderColor: Tone.link,
    backgroundColor: Tone.ground,
  },
  tile: { width: TILE, height: TILE },
  wide: { flexGrow: 1, minHeight: fit(56), flexDirection: 'row', gap: Sizes.Regular },
  remove: { alignSelf: 'center', paddingVertical: Sizes.Light },
})
