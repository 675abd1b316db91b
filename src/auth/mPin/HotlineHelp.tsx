import { contactHotlineIconImg } from '@/assets/image/icon'
import { Button, Text } from '@/components'
import { I18n } from '@/i18n'
import { callSupporter } from '@/tracking'

/** For whoever is at a loss with the mPIN. */
export const HotlineHelp = ({ question = I18n.passwordWarning }: { question?: string }) => (
  <>
    <Text look="body" center>
      {question}
    </Text>
    <Button
      look="second"
      icon={contactHotlineIconImg}
      title={I18n.passwordContactHotline}
      onPress={callSupporter}
    />
  </>
)
