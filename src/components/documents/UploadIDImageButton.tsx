import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { circleCheckedIconImg, orangeCameraIconImg } from '@/assets/image/icon'
import { storedFile } from '@/backend'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit } from '@/theme'

import { Picture } from '../Picture'
import { Press } from '../Press'
import { Sign } from '../Sign'
import { useStoredPicture } from '../StoredPicture'
import { Text } from '../Text'

interface UploadIDImageButtonProps {
  /** Where the picture lies: a path of the backend, a whole address or a file that was just taken. */
  assetData?: string | null
  /** Without it the tile only shows. */
  onPress?: () => void
  /** Beside the camera of an empty tile. */
  titleDesc?: string
  /** What it shows, where there is no room for words. */
  name?: string
  /** Where a tick says that the picture is accepted. */
  tick?: keyof typeof ticks
  /** Takes the picture away again. */
  onRemove?: () => void
  style?: StyleProp<ViewStyle>
}

/** Asks for a picture of a paper, then shows it. */
export function UploadIDImageButton({
  assetData,
  onPress,
  titleDesc,
  name = titleDesc || I18n.takePhoto,
  tick,
  onRemove,
  style,
}: UploadIDImageButtonProps) {
  useLanguage()
  const source = assetData ? storedFile(assetData) : undefined
  const stored = useStoredPicture({ source, name, contentFit: 'cover', style: styles.picture })
  const press = stored.again ?? onPress
  const look = [styles.tile, !assetData && styles.empty, style]
  const content = assetData ? (
    <>
      {stored.picture}
      {tick && !stored.again && (
        <View style={[styles.tick, ticks[tick]]}>
          <Picture source={circleCheckedIconImg} />
        </View>
      )}
    </>
  ) : (
    <>
      <Picture source={orangeCameraIconImg} size={40} />
      {titleDesc ? (
        <Text look="name" orange center style={styles.caption}>
          {titleDesc}
        </Text>
      ) : null}
    </>
  )

  const tile = press ? (
    <Press name={stored.name} onPress={press} style={look}>
      {content}
    </Press>
  ) : (
    <View style={look}>{content}</View>
  )
  if (!onRemove || !assetData) return tile
  return (
    <View style={styles.removable}>
      {tile}
      <Press name={I18n.remove} onPress={onRemove} style={styles.remove}>
        <Sign name="cross" size={14} strip={3} color={Colors.White} />
      </Press>
    </View>
  )
}

const ticks = StyleSheet.create({
  corner: { alignItems: 'flex-end', justifyContent: 'flex-start' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  bottom: { alignItems: 'flex-start', justifyContent: 'flex-end' },
})

const styles = StyleSheet.create({
  tile: {
    height: fit(94),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fit(10),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.Orange,
    borderRadius: 8,
    backgroundColor: Colors.OrangeLight,
    overflow: 'hidden',
  },
  empty: { paddingHorizontal: fit(12) },
  caption: { flexShrink: 1 },
  picture: { width: '100%', height: '100%' },
  removable: { alignSelf: 'flex-start' },
  remove: {
    position: 'absolute',
    top: fit(6),
    right: fit(6),
    width: fit(28),
    height: fit(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fit(14),
    backgroundColor: Colors.BlackHalfOpacity,
  },
  tick: { ...StyleSheet.absoluteFill, padding: fit(4) },
})
