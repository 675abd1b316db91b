export { ResendLink } from './ResendLink'
export { useCountdown } from './useCountdown'
