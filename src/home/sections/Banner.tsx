/*
 * Draws a published item as a pressable stack of up to two pictures.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Picture, Press } from '@/components'
import { getS3ResourceLink } from '@/core/links'
import { getProductName, PlanService } from '@/plan'

import type { HomeItem } from '../layout'

interface BannerProps {
  banner: HomeItem
  onPress: () => void
  style: StyleProp<ViewStyle>
}

/** A published picture over its ground; what it offers stands in the picture itself. */
export function Banner({ banner, onPress, style }: BannerProps) {
  const { backgroundImageLink, imageLink, planId, productId, bannerName, actionData } = banner
  // The picture can't be read aloud, so the button needs a name: the product's if there is one,
  // then the one in the layout, then the banner's.
  const product = getProductName(PlanService.getPlanById(planId, productId))
  // The ground comes first because later siblings are drawn over earlier ones. A missing link
  // gives no layer.
  const layers = [backgroundImageLink, imageLink && getS3ResourceLink(imageLink)]
  return (
    <Press name={product || actionData?.data?.metadata?.name || bannerName} onPress={onPress} style={style}>
      {layers.map(
        (uri) =>
          uri && <Picture key={uri} source={{ uri }} contentFit="fill" isUrgent style={styles.layer} />,
      )}
    </Press>
  )
}

/**
 * The layers take up no room themselves, so the caller's `style` has to give the banner its size.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
})
