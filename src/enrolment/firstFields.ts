import { addFields } from '@/forms'

const text = { kind: 'text' } as const
// The plainest look of the fields of an application, until each has its own.
addFields({ sumInsured: text, premium: text })
