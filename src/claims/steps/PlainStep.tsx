import { Stack } from '@/components'

import { AskingSections } from './AskingSections'
import { Words } from './Words'

/** What a step is about, and its sections. */
export const PlainStep = () => (
  <>
    <Stack isFirst>
      <Words id="description" />
    </Stack>
    <AskingSections />
  </>
)
