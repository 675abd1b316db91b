import { StyleSheet, View } from 'react-native'

import { retakeCamera } from '@/assets/image/car-photo'
import { Link, Picture, Text, UploadIDImageButton, type PictureHandle } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { addressOfPhoto, photoName } from './photos'

interface PhotoTileProps {
  /** Counted from 0. */
  place: number
  /** On the phone, or the key under which it is stored. */
  photo: string | undefined
  /** In the corner: what the insurer found of it. */
  icon?: PictureHandle
  /** Nothing where it can't be taken again. */
  onRetake?: () => void
}

/** One photo of the car, three in a row. */
export function PhotoTile({ place, photo, icon = retakeCamera, onRetake }: PhotoTileProps) {
  useLanguage()
  return (
    <View style={styles.photo}>
      <Text look="note">{photoName(place)}</Text>
      <View style={styles.square}>
        <UploadIDImageButton
          assetData={addressOfPhoto(photo)}
          name={photoName(place)}
          onPress={onRetake}
          style={styles.tile}
        />
        {photo ? (
          <View style={styles.icon}>
            <Picture source={icon} size={25} />
          </View>
        ) : null}
      </View>
      {onRetake && <Link isSmall title={I18n.retake} onPress={onRetake} />}
    </View>
  )
}

const styles = StyleSheet.create({
  photo: { width: '31.5%', alignItems: 'center', gap: Sizes.ExtraLight, marginBottom: Sizes.Regular },
  square: { alignSelf: 'stretch' },
  tile: { height: 'auto', aspectRatio: 1 },
  icon: { position: 'absolute', top: fit(4), right: fit(4), pointerEvents: 'none' },
})
