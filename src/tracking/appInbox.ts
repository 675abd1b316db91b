import { Platform } from 'react-native'

import { OfflineSettingService } from '@/backend/settings'
import { engagement } from '@/platform/engagement'

/** What the service sends with a message is up to its author. */
export interface AppInboxMessage {
  _id?: unknown
  receivedTime: string | null
  isRead?: unknown
  [other: string]: unknown
}

const ID = Platform.OS === 'android' ? 'id' : '_id'
const SECOND = 1000

function normalise(message: unknown): AppInboxMessage {
  const data: Record<string, unknown> = typeof message === 'string' ? JSON.parse(message) : message
  const receivedTime = data.date ? new Date(Number(data.date) * SECOND).toISOString() : null
  return { ...data, receivedTime, _id: data[ID] }
}

const listOf = (answer: unknown) => (Array.isArray(answer) ? (answer as unknown[]) : [])

/** A copy of the messages that the engagement service keeps for this phone; the app's own inbox is another. */
export const CTAppInboxHandlerService = {
  async getCTAllInboxMessages(): Promise<readonly AppInboxMessage[]> {
    const { isSuccess, said } = await engagement.getInbox('all')
    if (!isSuccess) return []
    try {
      const messages = listOf(said).map(normalise)
      const unread = messages.filter(({ isRead }) => !isRead).length
      OfflineSettingService.updateAllInboxMessage({ messages, tabBarBadge: String(unread) })
      return messages
    } catch {
      return []
    }
  },
  /** As the service gives them. */
  async getCTUnreadInboxMessages() {
    const { isSuccess, said } = await engagement.getInbox('unread')
    return isSuccess ? listOf(said) : []
  },
  setCTMarkReadInboxMessage: (id: string) => engagement.markRead(id),
  async setCTMarkAllReadInboxMessage(messages: readonly AppInboxMessage[]) {
    for (const { _id } of messages) engagement.markRead(String(_id))
  },
  /** The service keeps its messages. */
  setCTClearAppInboxMessage: () => OfflineSettingService.clearAppInboxMessage(),
  async setForceUpdateCTAllInboxMessages(messages: readonly AppInboxMessage[]) {
    OfflineSettingService.updateAllInboxMessage({ messages, tabBarBadge: '0' })
  },
}
