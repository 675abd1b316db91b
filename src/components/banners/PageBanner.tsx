import { StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { inFlow, withLastWords } from '../markup'
import { Picture, type PictureHandle } from '../Picture'
import { Text } from '../Text'

interface PageBannerProps {
  /** `Coral` cloth with a plate at the right. */
  picture: PictureHandle
  title: string
  text?: string
  /** As high as the picture is drawn. */
  height?: number
}

/** Opens a page that people come back to. */
export const PageBanner = ({ picture, title, text, height = 188 }: PageBannerProps) => (
  <View style={[styles.banner, { height: fit(height) }]}>
    <Picture
      source={picture}
      width={390}
      height={height}
      contentFit="cover"
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.besidePlate}>
      <Text look="pageTitle" white style={Shadows.words}>
        {title}
      </Text>
      {text ? (
        <Text look="name" white style={Shadows.words}>
          {withLastWords(inFlow(text))}
        </Text>
      ) : null}
    </View>
  </View>
)

const styles = StyleSheet.create({
  banner: {
    width: SCREEN_WIDTH,
    justifyContent: 'flex-end',
    paddingHorizontal: Sizes.Medium,
    // The words are white before the picture has come.
    backgroundColor: Colors.Coral,
  },
  besidePlate: { width: '62%', height: fit(114), marginBottom: fit(10), justifyContent: 'center' },
})
