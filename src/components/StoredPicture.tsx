import { useState, type ComponentProps } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { isEqual } from '@/core/equal'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes, Tone } from '@/theme'

import { Picture, type PictureHandle } from './Picture'
import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'

const ROOM_FOR_WORDS = 70

interface StoredPictureProps {
  source: PictureHandle | undefined
  /** What it shows. */
  name: string
  /** Width and height as drawn; a style may give other measures. */
  size?: number
  contentFit?: 'contain' | 'cover'
  isUrgent?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * A picture that may not come: then words stand in its place, and `again` loads it once more. For whatever can be
 * pressed itself; others take `StoredPicture`.
 */
export function useStoredPicture({
  source,
  name,
  size = ROOM_FOR_WORDS,
  style,
  ...look
}: StoredPictureProps) {
  useLanguage()
  const [failed, setFailed] = useState<PictureHandle>()
  if (!source || !isEqual(failed, source)) {
    const frame = style as ComponentProps<typeof Picture>['style']
    const onFailed = () => setFailed(source)
    const picture = <Picture {...look} {...{ source, size, onFailed }} label={name} style={frame} />
    return { name, picture }
  }
  return {
    name: `${name}: ${I18n.pictureNotLoaded}. ${I18n.tryAgain}`,
    again: () => setFailed(undefined),
    picture: (
      <View style={[{ width: fit(size), height: fit(size) }, style, styles.failed]}>
        <View style={styles.words}>
          <Sign name="again" size={18} />
          {size >= ROOM_FOR_WORDS && (
            <Text look="tag" center>
              {I18n.pictureNotLoaded}
            </Text>
          )}
        </View>
      </View>
    ),
  }
}

/** A picture that was handed in. One that can't be had says so, and a press loads it again. */
export function StoredPicture(props: StoredPictureProps) {
  const { picture, name, again } = useStoredPicture(props)
  return again ? (
    <Press name={name} onPress={again} style={props.style}>
      {picture}
    </Press>
  ) : (
    picture
  )
}

const styles = StyleSheet.create({
  failed: { alignItems: 'center', justifyContent: 'center' },
  words: {
    alignItems: 'center',
    gap: Sizes.Thin,
    padding: Sizes.Thin,
    borderRadius: Sizes.Light,
    backgroundColor: Tone.tile,
  },
})
