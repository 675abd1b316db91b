/*
 * Maps screen names to loaders and declares what some of them must be given. A loader imports its
 * module when called, so naming a screen here does not load it.
 */
import type { FaqQuestion } from '@/backend'

import type { Purchase } from './consult/gateway'

/**
 * Calling one early, as is done for Notification, warms the module for its later opening.
 */
export const screens = {
  Notification: () => import('./screens/Notifications'),
  NotificationsDetail: () => import('./screens/NotificationDetail'),
  NotificationSetting: () => import('./screens/NotificationSetting'),
  HelpCenterSetting: () => import('./screens/HelpCenter'),
  FAQ: () => import('./screens/FAQ'),
  FAQSearch: () => import('./screens/FAQSearch'),
  DetailFAQ: () => import('./screens/DetailFAQ'),
  DetailFAQDeepLinkScreen: () => import('./screens/LinkedFAQ'),
  Tel4VnDialCallScreen: () => import('./screens/Call'),
  ContactUs: () => import('./screens/ContactUs'),
}

/**
 * Merges into the navigation's own interface, which types the parameters.
 */
declare module '@/core/navigation/params' {
  interface ScreenParams {
    NotificationsDetail: { id: string }
    /** What the consultant is told, and the user's extension. */
    Tel4VnDialCallScreen: Purchase & { extension: string }
    /**
     * Takes the whole question, while the linked page below takes ids and looks it up.
     */
    DetailFAQ: { faqItem: FaqQuestion }
    DetailFAQDeepLinkScreen: { categoryId: string; faqId: string }
  }
}
