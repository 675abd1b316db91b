import { StyleSheet, View } from 'react-native'

import type { Told } from '@/answers'
import { checkGeneralSetting, getProductConfig } from '@/backend'
import { Button, HtmlText, Link, Spinner, Text } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { coversShop } from '@/core/products'
import { I18n, markWords, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { usePriceTexts } from './usePriceTexts'

interface FloatBottomDetailComponentProps {
  productId: string
  planId?: string
  /** What its price depends on, unless an application asks for that. */
  told?: Told
  /** Of one; nothing while it isn't known. */
  premium?: number
  /** It will be known in a moment. */
  isAsking?: boolean
  /** Asks again for a premium that couldn't be had. */
  onRetry?: () => void
  /** How many riders the premium includes. */
  riderCount?: number
  titleButton?: string
  isDisableSubmit?: boolean
  onStartJourney: () => unknown
}

const withCount = (text: string, count: number) => text.replace('1', String(count))

/** The price beside the way on. It stands in the `bar` of a screen whose own foot is out of sight. */
export function FloatBottomDetailComponent({
  productId,
  planId,
  told,
  premium,
  isAsking,
  onRetry,
  riderCount = 0,
  titleButton,
  isDisableSubmit,
  onStartJourney,
}: FloatBottomDetailComponentProps) {
  useLanguage()
  const { title, notes, write } = usePriceTexts({ planId, productId, told })
  const isLife = checkGeneralSetting(
    GeneralSettingPropertyEnum.ListProductLifeDifferentUI,
    getProductConfig(productId)?.productId,
  )
  return (
    <View style={styles.bar}>
      <View style={styles.words}>
        <Text look="label">{title}</Text>
        {isAsking ? (
          <Spinner style={styles.start} />
        ) : onRetry ? (
          <Link title={I18n.tryAgain} onPress={onRetry} style={styles.start} />
        ) : (
          <Text look="total">{write(premium)}</Text>
        )}
        {notes.map((note) => (
          <Text key={note} look="note">
            {note}
          </Text>
        ))}
        {riderCount > 0 && !coversShop(productId) && (
          <HtmlText
            look="note"
            html={markWords(withCount(I18n.addedRiderDesc, riderCount), [
              withCount(I18n.addedRiderBold, riderCount).replace(/[()]/g, ''),
            ])}
          />
        )}
      </View>
      <Button
        title={titleButton ?? (isLife ? I18n.registerNow : I18n.getThis)}
        disabled={isDisableSubmit}
        onPress={onStartJourney}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  words: { flex: 1 },
  start: { alignSelf: 'flex-start' },
  button: { minWidth: fit(128) },
})
