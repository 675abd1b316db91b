/*
 * Hands each logged event to one shared reporter as 'event'.
 */
import { createReporter } from '../reporter'

const { configure, send } = createReporter()

export const analytics = {
  configure,
  logEvent: (name: string, parameters: object = {}) => send('event', { name, parameters }),
}
