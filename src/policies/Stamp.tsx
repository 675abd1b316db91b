import { Picture } from '@/components'

import type { PolicyRecord } from './records'
import { watermarkOf } from './view'

/** Says that a policy is over or was cancelled. It has a place of its own, so that nothing is written across it. */
export function Stamp({ policy }: { policy: PolicyRecord }) {
  const watermark = watermarkOf(policy)
  return watermark ? <Picture {...watermark} width={140} height={56} /> : null
}
