import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { SCREEN_WIDTH, Shadows } from '@/theme'

import { Picture, type PictureHandle } from '../Picture'

const WIDTH = 335
const HEIGHT = 224
const CORNER = 20

/** Turns a measure of a card 335 wide into one of the card that is drawn. */
export type Measure = (units: number) => number

export interface ECardLook {
  /** The card's width as a share of the screen's. */
  ratio: number
  startColor?: string
  endColor?: string
}

interface ECardFaceProps extends ECardLook {
  /** Pale rings, through which the colours show. */
  picture: PictureHandle
  children: (measure: Measure) => ReactNode
}

/** One side of an insurance card, in the colours of its product. */
export function ECardFace({
  ratio,
  startColor = '#439800',
  endColor = '#016830',
  picture,
  children,
}: ECardFaceProps) {
  const scale = (ratio * SCREEN_WIDTH) / WIDTH
  const size = { width: WIDTH * scale, height: HEIGHT * scale, borderRadius: CORNER * scale }
  return (
    <View style={[size, Shadows.card]}>
      <LinearGradient
        colors={[startColor, endColor]}
        start={{ x: 0, y: 0.25 }}
        end={{ x: 0.5, y: 1 }}
        style={[size, styles.face]}
      >
        <Picture source={picture} contentFit="cover" style={[StyleSheet.absoluteFill, size]} />
        {children((units) => units * scale)}
      </LinearGradient>
    </View>
  )
}

const styles = StyleSheet.create({ face: { overflow: 'hidden' } })
