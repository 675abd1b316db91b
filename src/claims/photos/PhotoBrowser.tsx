/*
 * Shows one photo large above a strip of small ones. It keeps no position of its own: the parent
 * passes the index as `shown`, and presses in the strip, closing and removing go back to it
 * through callbacks. The large view and the strip take their pictures from the same stored file.
 */
import { FlatList, StyleSheet, View } from 'react-native'

import { pathToFile, storedFile } from '@/backend'
import {
  FullScreenModal,
  Link,
  ModalHead,
  Press,
  StoredPicture,
  useStoredPicture,
  Zoomable,
} from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import type { ClaimFile } from '../records'

interface PhotoBrowserProps {
  title: string
  photos: readonly ClaimFile[]
  /** The photo that is shown; without one, the browser is closed. */
  shown: number | undefined
  /**
   * `place` counts from zero, as `shown` does.
   */
  onShow: (place: number) => void
  onClose: () => void
  /** Without it, photos are only looked at. */
  onRemove?: (photo: ClaimFile) => void
}

const pictureOf = ({ fileName }: ClaimFile) => storedFile(pathToFile(fileName))

/** The photos of a document, one at a time, over the whole screen. */
export function PhotoBrowser({ title, photos, shown, onShow, onClose, onRemove }: PhotoBrowserProps) {
  useLanguage()
  // The list can shrink while `shown` stays. With 3 photos and `shown` 5 this gives 2; with an
  // empty list it gives 0, where there is no photo.
  const place = Math.min(shown ?? 0, Math.max(photos.length - 1, 0))
  // Its `fileName` is also the key of `Zoomable`, so another photo mounts a new one and takes over
  // no zoom from the last.
  const photo = photos[place]
  // For people it counts from one: place 2 of 3 photos reads "3/3", and an emptied list reads
  // "0/0".
  const count = `${photo ? place + 1 : 0}/${photos.length}`
  return (
    <FullScreenModal
      visible={shown !== undefined}
      title={title}
      onClose={onClose}
      head={
        <ModalHead
          title={count}
          info={
            onRemove &&
            photo && <Link isSmall sign="bin" title={I18n.remove} onPress={() => onRemove(photo)} />
          }
          onClose={onClose}
        />
      }
    >
      <View style={styles.body}>
        {photo && (
          <Zoomable key={photo.fileName}>
            <StoredPicture
              isUrgent
              source={pictureOf(photo)}
              name={`${title} ${count}`}
              style={styles.photo}
            />
          </Zoomable>
        )}
      </View>
      <View style={styles.strip}>
        <FlatList
          horizontal
          data={photos}
          keyExtractor={({ fileName }) => fileName}
          renderItem={({ item, index }) => (
            <SmallPhoto
              photo={item}
              name={`${title} ${index + 1}`}
              isShown={index === place}
              onShow={() => onShow(index)}
            />
          )}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.photos}
        />
      </View>
    </FullScreenModal>
  )
}

const SMALL = 56

interface SmallPhotoProps {
  photo: ClaimFile
  name: string
  isShown: boolean
  onShow: () => void
}

function SmallPhoto({ photo, name, isShown, onShow }: SmallPhotoProps) {
  // The hook supplies both the picture and the name that `Press` carries.
  const stored = useStoredPicture({ source: pictureOf(photo), name, size: SMALL, contentFit: 'cover' })
  function press() {
    // `again` isn't always there, hence the optional call; the photo is shown large either way.
    stored.again?.()
    onShow()
  }
  return (
    <Press
      name={stored.name}
      aria-current={isShown}
      onPress={press}
      style={[styles.small, isShown && styles.chosen]}
    >
      {stored.picture}
    </Press>
  )
}

/**
 * `small` always has its border, transparent until `chosen` colours it, so choosing a photo
 * doesn't shift the strip.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: Colors.Black },
  photo: { width: '100%', height: '100%' },
  strip: { backgroundColor: Colors.Black, paddingBottom: Sizes.Large },
  photos: { gap: Sizes.ExtraLight, padding: Sizes.Medium },
  small: {
    borderWidth: 2,
    borderRadius: fit(8),
    borderColor: Colors.Transparent,
    overflow: 'hidden',
  },
  chosen: { borderColor: Colors.Coral },
})
