import { settings } from '@/core/settings'
import { analytics } from '@/platform/analytics'
import { attribution } from '@/platform/attribution'
import { engagement } from '@/platform/engagement'
import type { Reply } from '@/platform/reply'

const start = () =>
  attribution.start({ devKey: settings.APPSFLYER_DEV_KEY, appId: settings.APPSFLYER_APP_ID })

/** Lets the attribution service know the phone as the engagement service does, then starts it. */
export function updateCleverTapCustomerIDToAppsflyer() {
  void link()
}

async function link() {
  const known = await engagement.getDeviceId()
  const userId = known.isSuccess ? String(known.said) : undefined
  const note = (event: string, { said }: Reply) =>
    analytics.logEvent(event, { log: JSON.stringify(said) ?? '', ...(userId && { userId }) })

  if (userId) {
    analytics.logEvent('get_clever_tap_id_success', { log: JSON.stringify(userId) })
    const named = await attribution.setCustomer(userId)
    note(named.isSuccess ? 'set_ctId_to_AF_success' : 'set_ctId_to_AF_fail', named)
  } else note('get_clever_tap_id_fail', known)
  // Without a name it starts, too: it brings the links of new installations.
  const started = await start()
  note(started.isSuccess ? 'init_appsflyer_success' : 'init_appsflyer_fail', started)
}

/** Once for each start of the app, in builds that hold its key. */
export function startAttribution() {
  if (settings.CLEVERTAP_ACCOUNT_ID) updateCleverTapCustomerIDToAppsflyer()
  else void start()
}
