/*
 * Draws one figure of a plan card from top to bottom: its label, the words above, the amount, the
 * amount it replaces and the words below. Label and amount are drawn each time, and the other
 * parts appear if the figure has them. What the figure says is settled before it gets here; this
 * code just decides how it looks.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { shieldIcon } from '@/assets/image/shield'
import { Picture, Tag, Text } from '@/components'
import { I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

import type { Figure } from './figures'

/** An amount stays on the line of its currency. */
const unbroken = (amount: string) => amount.replace(I18n.vnd, I18n.vnd.replace(' ', '\u00A0'))

interface FigureViewProps {
  figure: Figure
  /**
   * Left out, there is no icon and the label starts at the edge.
   */
  hasIcon?: boolean
  style?: StyleProp<ViewStyle>
}

export function FigureView({ figure, hasIcon, style }: FigureViewProps) {
  // A highlighted amount is orange either way, but one in words keeps the "amount" look instead of
  // "total".
  const { label, isLabelLong, amount, before, above, replaced, isHighlighted, isInWords, discount, below } =
    figure
  return (
    <View style={style}>
      <View style={[styles.label, isLabelLong && styles.longLabel]}>
        {hasIcon && <Picture source={shieldIcon} size={14} style={styles.icon} />}
        <Text look="note" style={styles.words}>
          {label}
          {discount && (
            <>
              {' '}
              <Tag
                look="discount"
                title={discount}
                style={styles.discount}
                textStyle={styles.discountWords}
              />
            </>
          )}
        </Text>
      </View>
      {above && <Text look="label">{above}</Text>}
      <Text look={isHighlighted && !isInWords ? 'total' : 'amount'} orange={isHighlighted}>
        {before && <Text look="label">{before}</Text>}
        {unbroken(amount)}
      </Text>
      {replaced && (
        <Text look="note" grey decorationLine="line-through">
          {replaced}
        </Text>
      )}
      {below && <Text look="label">{below}</Text>}
    </View>
  )
}

/**
 * `longLabel` sets a least height, not a fixed one, so a label that needs more room can still
 * grow.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', gap: Sizes.ExtraLight },
  longLabel: { minHeight: fit(36) },
  // In the middle of the first line.
  icon: { marginTop: fit(2) },
  words: { flex: 1 },
  // Narrow enough for the longest label before it.
  discount: { paddingHorizontal: fit(4) },
  discountWords: { lineHeight: fit(14) },
})
