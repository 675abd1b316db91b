import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { editOrangeIcon } from '@/assets/image/signs'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Header, HeaderAction } from './Header'
import { Picture } from './Picture'
import { Press } from './Press'
import { Text } from './Text'

interface NavClaimHeaderProps {
  isHiddenBack?: boolean
  textCancel?: string
  onCancelPress?: () => void
}

/** The header of a claim whose owner says what cancelling does. */
export function NavClaimHeader({ isHiddenBack, textCancel, onCancelPress }: NavClaimHeaderProps) {
  useLanguage()
  return (
    <Header
      isHiddenBack={isHiddenBack}
      end={<HeaderAction title={textCancel || I18n.cancel} onPress={() => onCancelPress?.()} />}
    />
  )
}

interface WrapperClaimHeaderProps {
  title: string
  /** In place of its own. */
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /** At the right. */
  end?: ReactNode
  /** Below the title. */
  children?: ReactNode
}

/** A part of a claim with its title. */
export const WrapperClaimHeader = ({
  title,
  style = styles.row,
  titleStyle = styles.title,
  end,
  children,
}: WrapperClaimHeaderProps) => (
  <>
    <View style={style}>
      <Text look="sectionTitle" style={titleStyle}>
        {title}
      </Text>
      {end}
    </View>
    {children}
  </>
)

interface WrapperEditableClaimHeaderProps extends Omit<WrapperClaimHeaderProps, 'end'> {
  /** Names the way to change the content. */
  subTitle: string
  onEdit?: () => void
}

/** A part of a claim that can be changed. */
export const WrapperEditableClaimHeader = ({
  subTitle,
  onEdit,
  style,
  ...section
}: WrapperEditableClaimHeaderProps) => (
  <WrapperClaimHeader
    {...section}
    // Its own row counts for more than what is given.
    style={[style, styles.row]}
    end={
      <Press name={`${subTitle}: ${section.title}`} onPress={() => onEdit?.()} style={styles.edit}>
        <Picture source={editOrangeIcon} size={12} />
        <Text look="smallLink">{subTitle}</Text>
      </Press>
    }
  />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    marginTop: Sizes.Large,
    marginBottom: Sizes.RegularNext,
  },
  title: { flex: 1 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
})
