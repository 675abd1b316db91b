import { Screen } from '../Screen'

/** An empty page. */
export default function CommonComponentScreen() {
  return <Screen isPaper />
}
