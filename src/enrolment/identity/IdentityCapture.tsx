import { Columns, Text, UploadIDImageButton } from '@/components'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { identifyHolder } from './identify'
import { cardOnFile, needsSelfie } from './known'
import { ScannedCard } from './ScannedCard'

interface IdentityCaptureProps {
  /** On the tile as long as nothing is scanned. */
  title: string
  /** In place of a scan, where the identity can't be changed. */
  onLocked?: () => void
  /** The holder is identified. */
  onDone: () => void
}

/** The policy holder's identity card, and face where the product wants it: as pictures, or to be scanned. */
export function IdentityCapture({ title, onLocked, onDone }: IdentityCaptureProps) {
  useLanguage()
  const { front, back, selfie } = useFormValue((form) => ({
    front: form.get('nationalIdFrontLink') || cardOnFile()?.front,
    back: form.get('nationalIdBackLink') || cardOnFile()?.back,
    selfie: form.get('selfieLink'),
  }))
  const withSelfie = needsSelfie()

  async function scan() {
    if (onLocked) onLocked()
    else if (await identifyHolder()) onDone()
  }

  if (!front || !back || (withSelfie && !selfie)) {
    return <UploadIDImageButton titleDesc={title} onPress={() => void scan()} />
  }
  return (
    <ScannedCard front={front} back={back} scanAgain={() => void scan()}>
      {withSelfie && (
        <>
          <Text look="label">{I18n.portraits}</Text>
          <Columns>
            <UploadIDImageButton assetData={selfie} tick="bottom" titleDesc={I18n.portraits} />
            <Text look="note">{I18n.thisPhotographIsUsedToRegisterTheInsured}</Text>
          </Columns>
        </>
      )}
    </ScannedCard>
  )
}
