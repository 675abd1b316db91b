import { useEffect } from 'react'

import { useEffectOnce } from '@/core/hooks'
import { useSession } from '@/core/session'
import { links } from '@/platform/links'

import { openLink, openWaitingLink } from './open'

/** Opens the link that launched the app, those that arrive while it runs, and what waited for a sign-in. */
export function useLinks() {
  useEffectOnce(() => {
    void links.getLaunchLink().then((link) => link && openLink(link))
    return links.subscribe(openLink)
  })
  const session = useSession()
  useEffect(openWaitingLink, [session])
}
