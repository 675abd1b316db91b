import type { Choice } from '../formFields.ts'

/** What somebody who works for themselves may have. */
export const businesses: Choice[] = [
  { id: '1', name: ['Restaurant', 'Nhà hàng'] },
  { id: '2', name: ['Shop', 'Cửa hàng'] },
  { id: '3', name: ['Services', 'Dịch vụ'] },
]
