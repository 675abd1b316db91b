import { Showcase } from '@/components/showcase'

/** The kit at a glance, for whoever builds with it. */
export default function GeneralScreenComponent() {
  return <Showcase />
}
