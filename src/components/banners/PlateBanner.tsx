/*
 * Lays out the head of a page on cloth that fades: the way back, title and text at the left, and
 * an icon on two nested discs at the right. `ClothBand` adds the space for the top edge of the
 * screen, so nothing here has to allow for it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Shadows, Sizes } from '@/theme'

import { CircleBackButton } from '../buttons'
import { Disc } from '../Disc'
import { inFlow, withLastWords } from '../markup'
import { Picture, type PictureHandle } from '../Picture'
import { Text } from '../Text'
import { ClothBand } from './ClothBand'

/**
 * The discs measure 114 and 94, which leaves a rim of 10 all round; the icon of 76 stands within
 * the inner one.
 */
interface PlateBannerProps {
  /** Served on the plate. */
  icon: PictureHandle
  title: string
  /**
   * Missing or empty, it leaves no line below the title.
   */
  text?: string
  onBack: () => void
  /** Beside the way back, such as a `SupportPill`. */
  middle?: ReactNode
}

/** Opens a page of its own world, with the way back out of it. */
export const PlateBanner = ({ icon, title, text, onBack, middle }: PlateBannerProps) => (
  <ClothBand fades style={styles.band}>
    <View style={styles.words}>
      <View style={styles.ways}>
        <CircleBackButton onPress={onBack} />
        {middle}
      </View>
      <Text look="pageTitle" style={styles.title}>
        {title}
      </Text>
      {text ? <Text look="body">{withLastWords(inFlow(text))}</Text> : null}
    </View>
    <Disc size={114} color={Colors.White} style={Shadows.card}>
      <Disc size={94} color={Colors.SeashellOrangePeach}>
        <Picture source={icon} size={76} style={styles.turned} />
      </Disc>
    </Disc>
  </ClothBand>
)

/**
 * The words take the width that the plate leaves, and the band can grow above its least height
 * when they wrap.
 */
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, minHeight: fit(195) },
  words: { flex: 1 },
  ways: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  title: { marginTop: Sizes.Regular },
  turned: { transform: [{ rotate: '-5deg' }] },
})
