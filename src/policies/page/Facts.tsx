import { DataRow, Rows } from '@/components'
import { I18n, type TextKey } from '@/i18n'
import { PictureRow, tellAs, type ReviewRow } from '@/review'

export interface FactRow<Item> {
  key: keyof Item & string
  label: TextKey | (() => string)
  as?: ReviewRow['as']
  look?: 'identity' | 'amount'
  /**
   * - `filled`: when there is something to tell, as for most.
   * - `told`: as soon as the record has it, be it empty.
   * - `always`
   */
  shown?: 'filled' | 'told' | 'always'
  /** The addresses of pictures, in place of words. */
  pictures?: (value: unknown, item: Item) => readonly string[]
}

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== ''

function isShown<Item extends object>({ key, shown = 'filled' }: FactRow<Item>, item: Item) {
  if (shown === 'always') return true
  return shown === 'told' ? item[key] !== undefined : isFilled(item[key])
}

const wordsOf = (label: TextKey | (() => string)) =>
  (typeof label === 'function' ? label() : I18n[label]).trim()

interface FactsProps<Item> {
  of: Item
  rows: readonly FactRow<Item>[]
}

/** What is known of a person or a thing, row by row. */
export const Facts = <Item extends object>({ of: item, rows }: FactsProps<Item>) => (
  <Rows>
    {rows
      .filter((row) => isShown(row, item))
      .map(({ key, label, as, look, pictures }, index) =>
        pictures ? (
          <PictureRow key={index} label={wordsOf(label)} addresses={pictures(item[key], item)} />
        ) : (
          <DataRow key={index} label={wordsOf(label)} value={tellAs(as, item[key])} kind={look} />
        ),
      )}
  </Rows>
)
