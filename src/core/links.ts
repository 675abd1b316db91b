import { I18n } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { links } from '@/platform/links'

import { contactHotline } from './constants'
import { settings } from './settings'
import { hideToast, showSuccess, showWarning } from './toast'

/** Opens an address; one of our own web site opens in the app. */
export function openDeepLink(address: string) {
  const { DOMAIN_WEB, DEEPLINK_SCHEME, PATH_APP } = settings
  const path = address.startsWith(DOMAIN_WEB) ? address.slice(DOMAIN_WEB.length) : ''
  // Other pages of the site, such as those of a payment, are no part of the app.
  return links.open(path.startsWith(`/${PATH_APP}/`) ? `${DEEPLINK_SCHEME}:/${path}` : address)
}

/** Shows the number in the dialler or, where there is none, offers to copy it. */
export async function callNumber(number: string) {
  if (await links.dial(number)) return
  showWarning(`${I18n.contactHotline} ${number}`, {
    text2: I18n.copyToClipboard,
    props: { onUndoCallback: () => void copyToClipboard(number, hideToast) },
  })
}

export const callHotline = () => callNumber(contactHotline)

/** Tells that something lies in the clipboard now. */
export const showCopied = () => showSuccess(I18n.copied, { text2: I18n.hide })

export async function copyToClipboard(text: string, tell = showCopied) {
  if (await copyText(text)) tell()
  else showWarning(I18n.sorrySomethingWrong)
}

/** The address of something in the resource store, whatever the path says. */
export const inResourceStore = (path: string) =>
  `${settings.S3_FRONT_END_RESOURCE}/${path.replace(/^\/+/, '')}`

/** The address of a picture in the resource store. */
export const getS3ResourceLink = (path: string) => `${settings.S3_FRONT_END_RESOURCE}/${path}?thumb=true`
