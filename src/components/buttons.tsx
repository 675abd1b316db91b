/*
 * Gathers the app's ready-made buttons. The pills and squares hand their work to `Button` and
 * choose its look and margin; the social, disc and document buttons build their own content on
 * `Press`. None of them keeps state, so whether one is chosen or disabled is up to its owner.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Shadows, Sizes } from '@/theme'

import { Button, type ButtonProps } from './Button'
import { Picture, type PictureHandle } from './Picture'
import { Press, type PressProps } from './Press'
import { Sign, type SignName } from './Sign'
import { Text } from './Text'

type Handler = PressProps['onPress']

/**
 * The same component under a second name, so a change to `Button` reaches its users directly.
 */
export const SolidRoundButton = Button

interface SolidButtonProps {
  title: string
  /**
   * Called without the press event. What it returns is handed on to `Button`, so a promise isn't
   * lost on the way.
   */
  action: () => void
  disable?: boolean
  /**
   * Left out, it becomes 40; a 24 stays 24. Neither is scaled with `fit`.
   */
  marginBottom?: number
}

/** The main pill at the end of a page. */
export const SolidButton = ({ title, action, disable, marginBottom }: SolidButtonProps) => (
  <Button
    title={title}
    onPress={() => action()}
    disabled={disable}
    style={{ marginBottom: marginBottom || 40 }}
  />
)

interface SecondButtonProps {
  title: string
  action: () => void
  /**
   * Without it a margin of 15 stands below the button. With it the style is `false`, which React
   * Native skips.
   */
  noMargin?: boolean
}

export const BorderButton = ({ title, action, noMargin }: SecondButtonProps) => (
  <Button look="second" title={title} onPress={() => action()} style={!noMargin && styles.apart} />
)

export const BorderlessButton = ({ title, action, noMargin }: SecondButtonProps) => (
  <Button look="plain" title={title} onPress={() => action()} style={!noMargin && styles.apart} />
)

/** Grey until its owner says that it is not disabled. */
export const SquareRoundButton = ({ style, ...props }: ButtonProps) => (
  <Button look="square" {...props} style={[props.disabled === undefined && styles.unsettled, style]} />
)

/**
 * A missing `isSelected` is passed on as false, not left out. The other props are spread last, so
 * a `look` given by the owner would win over the one chosen here.
 */
export const HighlightSquareRoundButton = ({ isSelected, ...props }: ButtonProps) => (
  <Button look={isSelected ? 'chosen' : 'choice'} isSelected={!!isSelected} {...props} />
)

interface SocialButtonProps {
  title: string
  imgSource: PictureHandle
  /** Puts the mark above the name. */
  isTile?: boolean
  onPress?: Handler
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

/**
 * The owner's styles come last and override those of the tile. Tiles grow equally, so several in
 * one row share its width.
 */
export const SocialButton = ({ title, imgSource, isTile, onPress, style, styleText }: SocialButtonProps) => (
  <Press onPress={onPress} style={[styles.social, isTile && styles.socialTile, style]}>
    <Picture source={imgSource} size={21} />
    <Text look={isTile ? 'tag' : 'label'} center style={[styles.socialWords, styleText]}>
      {title}
    </Text>
  </Press>
)

interface DiscProps {
  onPress?: Handler
  disabled?: boolean
}

/** White on the peach ground; on white paper it is peach itself. */
export function CircleBackButton({ onPress, disabled, isOnPaper }: DiscProps & { isOnPaper?: boolean }) {
  // Only the call matters, not its result: it lets the button render again when the language
  // changes, as `I18n.back` is read during render.
  useLanguage()
  return (
    <Press
      name={I18n.back}
      onPress={onPress}
      disabled={disabled}
      style={[styles.disc, isOnPaper && styles.discOnPaper]}
    >
      <Sign name="back" size={26} strip={2.4} />
    </Press>
  )
}

/**
 * `camera` follows `disc` in the list, so it replaces the size and the radius but keeps the white
 * ground and the shadow.
 */
export function CircleCameraButton({ onPress }: DiscProps) {
  useLanguage()
  return (
    <Press name={I18n.takePhoto} onPress={onPress} style={[styles.disc, styles.camera]}>
      <Sign name="camera" size={30} />
    </Press>
  )
}

interface HandleDocsButtonProps {
  icon: PictureHandle
  title: string
  /**
   * Empty text must become null: a bare string inside a `View` is an error in React Native.
   */
  subTitle?: string
  /** What a press does with the paper. */
  sign?: SignName
  action: () => void
}

/** A paper that opens when pressed. */
export const HandleDocsButton = ({ icon, title, subTitle, sign = 'next', action }: HandleDocsButtonProps) => (
  <Press onPress={() => action()} style={styles.document}>
    <Picture source={icon} size={32} />
    <View style={styles.grows}>
      <Text look="name">{title}</Text>
      {subTitle ? <Text look="note">{subTitle}</Text> : null}
    </View>
    <Sign name={sign} size={18} strip={2.4} />
  </Press>
)

/**
 * Scaled once and shared by width, height and radius, as the disc is round only while the radius
 * is half the side.
 */
const CAMERA = fit(80)

/**
 * `unsettled` and `discOnPaper` work only after the look they change, since the later style wins.
 */
const styles = StyleSheet.create({
  apart: { marginBottom: 15 },
  unsettled: { backgroundColor: Colors.Gray },
  social: {
    minHeight: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Regular,
    paddingVertical: fit(10),
    paddingHorizontal: fit(12),
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
  socialTile: { flex: 1, flexDirection: 'column', gap: fit(6), paddingHorizontal: fit(4) },
  socialWords: { flexShrink: 1 },
  disc: {
    width: Sizes.Wide,
    height: Sizes.Wide,
    borderRadius: Sizes.Wide / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  discOnPaper: { backgroundColor: Colors.SeashellPeach, boxShadow: 'none', elevation: 0 },
  camera: { width: CAMERA, height: CAMERA, borderRadius: CAMERA / 2 },
  grows: { flex: 1 },
  document: {
    minHeight: Sizes.LightWide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fit(12),
    paddingVertical: fit(6),
    paddingHorizontal: fit(16),
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: Colors.Silver,
  },
})
