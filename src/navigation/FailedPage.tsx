import { errIcon } from '@/assets/image/error'
import { Header } from '@/components/Header'
import { NoticePage } from '@/components/NoticePage'
import { I18n, useLanguage } from '@/i18n'

/** Stands in for a screen that could not be loaded or drawn. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  useLanguage()
  return (
    <NoticePage
      header={<Header />}
      picture={errIcon}
      title={I18n.sorrySomethingWrong}
      answers={[{ title: I18n.tryAgain, onPress: onRetry }]}
    />
  )
}
