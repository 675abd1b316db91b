import type { FaqQuestion } from '@/backend'

export const screens = {
  Notification: () => import('./screens/Notifications'),
  NotificationsDetail: () => import('./screens/NotificationDetail'),
  NotificationSetting: () => import('./screens/NotificationSetting'),
  HelpCenterSetting: () => import('./screens/HelpCenter'),
  FAQ: () => import('./screens/FAQ'),
  FAQSearch: () => import('./screens/FAQSearch'),
  DetailFAQ: () => import('./screens/DetailFAQ'),
  DetailFAQDeepLinkScreen: () => import('./screens/LinkedFAQ'),
  ContactUs: () => import('./screens/ContactUs'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    NotificationsDetail: { id: string }
    DetailFAQ: { faqItem: FaqQuestion }
    DetailFAQDeepLinkScreen: { categoryId: string; faqId: string }
  }
}
