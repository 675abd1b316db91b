/*
 * Imported for its effect: registers the agent code's input, and makes it read-only while a lock
 * holds.
 */
import { addFields, reading } from '@/forms'

import { AgentCode } from './agent/AgentCode'
import { isAgentLocked } from './codes'

addFields({
  agentCode: {
    kind: 'text',
    Input: AgentCode,
    isReadOnly: (form) => {
      const cameLocked = !!form.entry()?.readonly
      return reading(() => isAgentLocked(cameLocked))
    },
  },
})
