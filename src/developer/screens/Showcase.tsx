import { Showcase } from '@/components/showcase'

import { Questions } from '../Questions'

const more = { Questions }

/** What the app is made of, at a glance. */
export default function GeneralScreenComponent() {
  return <Showcase more={more} />
}
