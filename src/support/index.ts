import { loadOrTell } from '@/backend'

export { followPush, takeInBackground } from './push'

export const loadChat = () => import('./chat/FchatFloatButton')

/** Comes with all that an application is made of. */
export const startConsult = async () => (await loadOrTell(() => import('./consult/start')))?.startConsult()
