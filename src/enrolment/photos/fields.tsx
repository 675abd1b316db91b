/*
 * Builds the inputs for the photo fields of the enrolment form. A tile lets the user pick a photo,
 * sends it through sendPhoto and puts the returned link into the field, so the form holds links
 * and not local paths. The ids in photoIds get an input that draws nothing.
 */
import { StyleSheet } from 'react-native'

import { askPhoto, UploadIDImageButton } from '@/components'
import type { FieldTable, OwnInputProps } from '@/forms'
import { I18n, type TextKey } from '@/i18n'
import { SCREEN_WIDTH } from '@/theme'

import { photoIds } from '../appraisal/photos'
import { uploadPhotoOfVehicle } from '../journey/uploads'
import { sendPhoto } from './send'

/** A photo that is sent as soon as it is there. */
const photo = (fileType: string, title?: TextKey) => {
  // Created once for each call of photo, while the module loads. Made during a render, it would be
  // a new component type each time and React would mount the tile anew.
  function PhotoField({ label, value, onChange, isReadOnly }: OwnInputProps<string>) {
    async function take() {
      // Without a path nothing is sent, and without a link the field keeps its earlier value.
      const path = await askPhoto('thing')
      const link = path && (await sendPhoto(uploadPhotoOfVehicle, fileType, path))
      if (link) onChange(link)
    }
    return (
      <UploadIDImageButton
        assetData={value}
        titleDesc={title ? I18n[title] : label}
        onPress={isReadOnly ? undefined : () => void take()}
        onRemove={isReadOnly ? undefined : () => onChange('')}
        style={styles.tile}
      />
    )
  }
  return { kind: 'text', Input: PhotoField } as const
}

/** Those of a car are shown together. */
const shownTogether = { kind: 'text', Input: () => null } as const

/**
 * The order matters: a named entry below replaces a spread one with the same id.
 */
export const photos: FieldTable = {
  ...Object.fromEntries(photoIds.map((id) => [id, shownTogether])),
  propertyPhotoLink: photo('bike_photo', 'uploadPhoto'),
  purchaseInvoicePhotoLink: photo('invoice'),
}

/**
 * On a screen 400 wide, a tile is a square of 160.
 */
const SIDE = 0.4 * SCREEN_WIDTH

const styles = StyleSheet.create({ tile: { width: SIDE, height: SIDE, flexDirection: 'column' } })
