import { StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { HtmlText } from '../HtmlText'
import { Picture, type PictureHandle } from '../Picture'
import { Text } from '../Text'

interface StageBannerProps {
  /** Cloth with a paper at the right. */
  picture: PictureHandle
  /** May hold markup, which says by itself where its lines end. */
  product?: string
  stage: string
}

/** Says where a journey is, below its header. */
export const StageBanner = ({ picture, product, stage }: StageBannerProps) => (
  <View style={styles.banner}>
    <Picture source={picture} contentFit="cover" style={styles.picture} />
    {product ? (
      <HtmlText
        look="body"
        small
        numberOfLines={product.includes('<') ? 2 : 1}
        html={product}
        style={styles.words}
      />
    ) : null}
    <Text look="stage" role="heading" numberOfLines={2} style={styles.words}>
      {stage}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  banner: {
    width: SCREEN_WIDTH,
    minHeight: fit(84),
    justifyContent: 'center',
    paddingVertical: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.Derby,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  words: { maxWidth: '65%' },
})
