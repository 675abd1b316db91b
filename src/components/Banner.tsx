import { StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { Picture, type PictureHandle } from './Picture'
import { Text } from './Text'

interface StageBannerProps {
  /** Cloth with a paper at the right. */
  picture: PictureHandle
  product?: string
  stage: string
}

/** Says where a journey is, below its header. */
export const StageBanner = ({ picture, product, stage }: StageBannerProps) => (
  <View style={styles.stage}>
    <Picture source={picture} width={390} height={84} contentFit="cover" style={styles.cloth} />
    {product ? (
      <Text look="body" small numberOfLines={1} style={styles.words}>
        {product}
      </Text>
    ) : null}
    <Text look="stage" numberOfLines={2} style={styles.words}>
      {stage}
    </Text>
  </View>
)

interface PageBannerProps {
  /** Cloth with a plate at the right. */
  picture: PictureHandle
  title: string
  text?: string
  /** As high as the picture is drawn. */
  height?: number
  /** Dark words, for cloths that are not `Coral`. */
  isPale?: boolean
}

/** Opens a page that people come back to. */
export function PageBanner({ picture, title, text, height = 188, isPale }: PageBannerProps) {
  const words = !isPale && styles.onCoral
  return (
    <View role="banner" style={[styles.page, { height: fit(height) }]}>
      <Picture source={picture} width={390} height={height} contentFit="cover" style={styles.cloth} />
      <View style={styles.besidePlate}>
        <Text look="pageTitle" style={words}>
          {title}
        </Text>
        {text ? (
          <Text look="name" style={words}>
            {text}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cloth: { position: 'absolute', top: 0, left: 0 },
  stage: {
    width: SCREEN_WIDTH,
    height: fit(84),
    justifyContent: 'center',
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.Derby,
  },
  words: { maxWidth: '65%' },
  page: { width: SCREEN_WIDTH, justifyContent: 'flex-end', paddingHorizontal: Sizes.Medium },
  besidePlate: { width: '62%', height: fit(114), marginBottom: fit(10), justifyContent: 'center' },
  onCoral: { color: Colors.White, ...Shadows.words },
})
