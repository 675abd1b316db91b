/*
 * Gives each message kind its look and sorts messages into tabs. Both go by a message's category
 * string, so a new kind needs the same key in the record and in its tab.
 */
import { accountIcon, claimIcon, policyIcon, systemIcon } from '@/assets/image/notification'
import type { PictureHandle } from '@/components'
import type { TextKey } from '@/i18n'
import { Colors } from '@/theme'

import type { Message } from './inbox'

/**
 * Without an icon, as with news, a kind has its colour alone.
 */
interface Kind {
  color: string
  icon?: PictureHandle
  /** As wide as the others look. */
  size?: number
}

/** What a message is about. */
export const kinds: Readonly<Record<string, Kind>> = {
  news: { color: Colors.Atlantis },
  claims: { color: Colors.VioletBlue, icon: policyIcon },
  policy: { color: Colors.Coral, icon: claimIcon, size: 28 },
  account: { color: Colors.TenderBrown, icon: accountIcon },
  system: { color: Colors.SilverSimilar, icon: systemIcon },
}

/**
 * The title is a text key, looked up when drawn.
 */
interface Tab {
  title: TextKey
  holds: (message: Message) => boolean
}

/**
 * Takes the kind first and returns the test, so a tab can hold it ready-made.
 */
const ofKind =
  (kind: string) =>
  ({ category }: Message) =>
    category === kind

/**
 * The order here is the order on the strip, and screens choose a tab by its index: 0 holds
 * everything, read or not.
 */
export const tabs: readonly Tab[] = [
  { title: 'allTabTitle', holds: () => true },
  { title: 'unReadTabTitle', holds: ({ isRead }) => !isRead },
  { title: 'promotionNewsTabTitle', holds: ofKind('news') },
  { title: 'policyTabTitle', holds: ofKind('policy') },
  { title: 'claimTabTitle', holds: ofKind('claims') },
  { title: 'accountTabTitle', holds: ofKind('account') },
  { title: 'systemTabTitle', holds: ofKind('system') },
]
