import { LENGTH_OF_PHONE_IMEI_NUMBER } from './constants'

// "IMEI", "IMEI1", "IMEI 2": a digit belongs to the label when it stands alone or a whole number still follows.
const LABEL = new RegExp(`IMEI\\s*([12](?=\\D|(\\D*\\d){${LENGTH_OF_PHONE_IMEI_NUMBER}}))?`, 'gi')

/** The first phone number of identity in texts read from a photo; "" when there is none. */
export function getImeiNumberFromFullText(blocks: readonly string[]) {
  const numbers = blocks.map((block) =>
    block.replace(LABEL, '').replace(/\D/g, '').slice(0, LENGTH_OF_PHONE_IMEI_NUMBER),
  )
  return numbers.find((number) => number.length === LENGTH_OF_PHONE_IMEI_NUMBER) ?? ''
}
