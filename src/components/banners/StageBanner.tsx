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
    <Picture source={picture} width={390} height={84} contentFit="cover" style={StyleSheet.absoluteFill} />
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
    height: fit(84),
    justifyContent: 'center',
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.Derby,
  },
  words: { maxWidth: '65%' },
})
