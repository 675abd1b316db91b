import { useEffect, useState } from 'react'

import { errIcon } from '@/assets/image/error'
import { I18n } from '@/i18n'

import { Message } from './NoticePage'
import { Skeleton } from './Skeleton'

/** Stands in the place of what can't be had. */
export const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <Message
    picture={errIcon}
    title={I18n.sorrySomethingWrong}
    answers={[{ title: I18n.tryAgain, onPress: onRetry }]}
  />
)

/** Stands in the place of what isn't there yet: loads it, and offers another try when it can't be had. */
export function Missing({ load }: { load: () => Promise<unknown> }) {
  const [isLoading, setIsLoading] = useState(true)
  useEffect(() => {
    if (!isLoading) return
    let isHere = true
    const stop = () => isHere && setIsLoading(false)
    void load().then(stop, stop)
    return () => {
      isHere = false
    }
  }, [isLoading, load])
  if (isLoading) return <Skeleton />
  return <Failed onRetry={() => setIsLoading(true)} />
}
