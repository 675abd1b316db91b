/*
 * Shows a header above one fixed line of text.
 */
import { Header, Screen, Text } from '@/components'

export default function ContactUs() {
  return (
    <Screen isPaper header={<Header />}>
      <Text look="body" center>
        Contact us
      </Text>
    </Screen>
  )
}
