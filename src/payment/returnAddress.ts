import { settings } from '@/core/settings'

/** Whether a partner's pages lead back to the app. A page of theirs may well name that address in its own. */
export function isReturnAddress(address: string) {
  const page = URL.canParse(address) ? new URL(address) : undefined
  return page?.origin === new URL(settings.DOMAIN_WEB).origin && page.pathname.split('/').includes('main')
}
