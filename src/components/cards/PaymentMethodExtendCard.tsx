/*
 * Draws a card with a head and, below it, one press target for each entry of `options`. They all
 * run the same `onPress` without saying which was pressed, so the owner learns only that one of
 * them was.
 */
import { StyleSheet } from 'react-native'

import { fmtDong } from '@/core/amount'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { Card } from '../Card'
import { Columns } from '../Columns'
import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'
import { CardHead } from './CardHead'

/**
 * `title` and `note` are keys of `I18n`, looked up while drawing; texts read here would stay in
 * the language that held when the module loaded. `as const` keeps the keys literal, so TypeScript
 * can check them against `I18n`.
 */
const options = [
  { title: 'payMonthly', amount: 90000, note: 'perMonth' },
  { title: 'payInFull', amount: 835000, note: 'payOnce' },
] as const

interface PaymentMethodExtendCardProps {
  picture: PictureHandle
  title: string
  description: string
  onPress: () => void
}

/** Offers to pay by instalments; the amounts are examples. */
export function PaymentMethodExtendCard({
  picture,
  title,
  description,
  onPress,
}: PaymentMethodExtendCardProps) {
  useLanguage()
  return (
    <Card style={styles.card}>
      <CardHead start={<Picture source={picture} size={56} />} title={title} note={description} />
      <Columns>
        {options.map((option) => (
          <Press key={option.title} onPress={onPress} style={styles.option}>
            <Text look="label">{I18n[option.title]}</Text>
            <Text look="amount">{fmtDong(option.amount)}</Text>
            <Text look="note">{I18n[option.note]}</Text>
          </Press>
        ))}
      </Columns>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { gap: Sizes.Medium },
  option: {
    alignItems: 'center',
    gap: Sizes.Thin,
    padding: Sizes.RegularNext,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
})
