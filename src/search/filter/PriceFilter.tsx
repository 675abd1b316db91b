/*
 * Offers a choice between premium and insured sum, then the fixed ranges of the chosen one plus a
 * range of the user's own, set by a slider. It keeps no state: each press or slide passes a
 * complete new choice to the parent, which draws it again. The slider and its apply button appear
 * once the user's own range is chosen.
 */
import { StyleSheet, View } from 'react-native'

import { Button, ChoiceGroup, HighlightSquareRoundButton, Slider, Text } from '@/components'
import { fmtCurrencyByComma } from '@/core/amount'
import { MAX_PRICE_CUSTOM, MIN_PRICE_CUSTOM, ONE_MILION } from '@/core/constants'
import { I18n } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { chosenTitle, withMode, type PriceChoice } from './priceChoice'
import { CUSTOM, getPriceRanges, PriceRangesEnum } from './priceRanges'

interface FilterWithPriceComponentProps {
  subCategoryId: string
  /**
   * A draft that counts for nothing until it is applied.
   */
  choice: PriceChoice
  onChange: (choice: PriceChoice) => void
  /** Applies the range of the user's own. */
  applyCustomsPrice: () => void
}

/** What a plan may cost or has to be worth, by fixed ranges or one of the user's own. */
export function FilterWithPriceComponent({
  subCategoryId,
  choice,
  onChange,
  applyCustomsPrice,
}: FilterWithPriceComponentProps) {
  const { mode, titles, bounds } = choice
  const ranges = getPriceRanges(subCategoryId)
  // Undefined until a mode is set and a range is chosen in that mode; then no button is marked and
  // the slider stays away.
  const chosen = chosenTitle(choice)
  // Sub-categories without a table show nothing, and below this line a mode can be looked up in
  // the ranges without a further check.
  if (!ranges) return null

  // Choosing a range replaces the title of the current mode and leaves the other mode's in place,
  // so switching back finds it again. The exception is the user's own range, which goes along:
  // custom under premium becomes custom under the insured sum, with the same bounds.
  return (
    <View style={styles.prices}>
      <ChoiceGroup
        isBold
        value={mode}
        onChange={(title) => onChange(withMode(choice, title))}
        options={Object.values(PriceRangesEnum).map((id) => ({ id, name: I18n[id] }))}
      />
      {mode && (
        <View style={styles.ranges}>
          {[...ranges[mode].map(({ title }) => title), CUSTOM].map((title) => (
            <HighlightSquareRoundButton
              key={title}
              title={I18n.getString(title)}
              isSelected={title === chosen}
              onPress={() => onChange({ ...choice, titles: { ...titles, [mode]: title } })}
              style={[styles.range, title === chosen && styles.chosen]}
            />
          ))}
        </View>
      )}
      {chosen === CUSTOM && (
        <>
          <View style={styles.bounds}>
            {bounds.map((amount, index) => (
              <Text key={index} look="amount">
                {fmtCurrencyByComma(amount)}
              </Text>
            ))}
          </View>
          <Slider
            values={bounds}
            min={MIN_PRICE_CUSTOM}
            max={MAX_PRICE_CUSTOM}
            step={ONE_MILION}
            onChange={([min = MIN_PRICE_CUSTOM, max = MAX_PRICE_CUSTOM]) =>
              onChange({ ...choice, bounds: [min, max] })
            }
            names={[I18n.from, I18n.to]}
            format={fmtCurrencyByComma}
          />
          <Button look="smallSecond" title={I18n.apply} onPress={applyCustomsPrice} />
        </>
      )}
    </View>
  )
}

/**
 * A basis of 45% puts two ranges in a row and leaves a tenth of the width for the gap. With an odd
 * count, as for four fixed ranges plus the custom one, the last grows to fill its row.
 */
const styles = StyleSheet.create({
  prices: { gap: Sizes.Medium },
  ranges: { flexDirection: 'row', flexWrap: 'wrap', gap: Sizes.Regular },
  range: {
    flexGrow: 1,
    flexBasis: '45%',
    paddingHorizontal: Sizes.Light,
    borderWidth: 0.5,
    borderColor: Colors.DustyGray,
  },
  chosen: { borderColor: Colors.Coral },
  bounds: { flexDirection: 'row', justifyContent: 'space-between' },
})
