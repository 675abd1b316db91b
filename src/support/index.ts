export { parkMessage } from './inbox/inbox'
export { followPush } from './push'

/** Comes with all that an application is made of. */
export const startConsult = async () => (await import('./consult/start')).startConsult()
