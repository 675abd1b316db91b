/*
 * Draws a pressable round photo with a camera strip over its lower part and a ring that fills with
 * `share`. The plate, the ring and the photo are sized from the constants below, so that the photo
 * ends where the ring's stroke begins.
 */
import { StyleSheet, View } from 'react-native'

import { cameraWhiteImg } from '@/assets/image/account'
import { Circle, Svg } from '@/platform/svg'
import { Colors, fit, Shadows } from '@/theme'

import { Disc } from '../Disc'
import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'

interface PhotoPlateProps {
  photo: PictureHandle
  /** How much of the ring around the photo is filled, from 0 to 1. */
  share: number
  /** What a press does. */
  name: string
  onPress: () => void
}

/** A person's photo, served on a plate. */
export const PhotoPlate = ({ photo, share, name, onPress }: PhotoPlateProps) => (
  <Press name={name} onPress={onPress} style={styles.press}>
    <Disc size={PLATE} color={Colors.White} style={Shadows.card}>
      <View style={styles.photo}>
        <Picture source={photo} size={PHOTO} contentFit="cover" />
        <View style={styles.band}>
          <Picture source={cameraWhiteImg} />
        </View>
      </View>
      <Svg style={styles.ring} viewBox={`0 0 ${RING} ${RING}`} aria-hidden>
        <Circle {...circle} stroke={Colors.OrangeLight} />
        {share > 0 && (
          <Circle
            {...circle}
            stroke={Colors.Coral}
            strokeLinecap="round"
            strokeDasharray={`${share * LENGTH} ${LENGTH}`}
            transform={`rotate(-90 ${RING / 2} ${RING / 2})`}
          />
        )}
      </Svg>
    </Disc>
  </Press>
)

/**
 * Sizes before scaling: styles pass them through `fit`, while the ring's view box uses them as
 * they are.
 */
const PLATE = 176
const RING = 150
const STROKE = 7
const PHOTO = RING - 2 * STROKE
/**
 * Taken along the middle of the stroke: π × 143, about 449. A share of 0.5 draws a dash of about
 * 225, and the gap of a full length keeps a second dash from showing. At 0 the arc is left out, as
 * its round cap would still leave a dot.
 */
const LENGTH = Math.PI * (RING - STROKE)

/**
 * The radius of 71.5 plus half the stroke makes 75, so the ring just touches the edge of its view
 * box.
 */
const circle = { cx: RING / 2, cy: RING / 2, r: (RING - STROKE) / 2, strokeWidth: STROKE, fill: 'none' }

const styles = StyleSheet.create({
  press: { borderRadius: fit(PLATE) / 2 },
  photo: { borderRadius: fit(PHOTO) / 2, overflow: 'hidden' },
  band: {
    position: 'absolute',
    top: '65%',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: fit(6),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  ring: { position: 'absolute', width: fit(RING), height: fit(RING), pointerEvents: 'none' },
})
