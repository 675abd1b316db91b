/*
 * Tells the user that nothing was found, perhaps because of a spelling mistake, and offers a link
 * that calls support.
 */
import { searchNoResult } from '@/assets/image/search'
import { Link, Message } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { callSupporter } from '@/tracking'

export function NoResultComponent() {
  useLanguage()
  return (
    <Message
      picture={searchNoResult}
      title={I18n.noResults}
      text={I18n.weCannotFindTheItemYouAreSearchingForMaybeALittleSpellingMistake}
    >
      <Link title={I18n.contactUsForSupport} onPress={callSupporter} />
    </Message>
  )
}
