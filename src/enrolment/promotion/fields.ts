import { addFields, reading } from '@/forms'

import { isAgentLocked } from './codes'

addFields({
  agentCode: {
    kind: 'text',
    as: 'code',
    isReadOnly: (form) => {
      const cameLocked = !!form.entry()?.readonly
      return reading(() => isAgentLocked(cameLocked))
    },
  },
})
