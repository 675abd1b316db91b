import { Columns, Text, UploadIDImageButton } from '@/components'
import { ProductIdEnum } from '@/core/products'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { useJourney } from '../journey/state'
import { identifyHolder } from './identify'
import { cardOnFile, needsSelfie } from './known'
import { ScannedCard } from './ScannedCard'

interface IdentityCaptureProps {
  /** On the tile as long as nothing is scanned. */
  title: string
  /** In place of a scan, where the identity can't be changed. */
  onLocked?: () => void
}

/** The policy holder's identity card, and face where the product wants it: as pictures, or to be scanned. */
export function IdentityCapture({ title, onLocked }: IdentityCaptureProps) {
  useLanguage()
  const { carrierProductId } = useJourney()
  const withSelfie = needsSelfie()
  const { front, back, selfie } = useFormValue((form) => {
    // Without a face to compare with, nobody knows that the card on file is the policy holder's.
    const known = withSelfie ? cardOnFile() : undefined
    return {
      front: form.get('nationalIdFrontLink') || known?.front,
      back: form.get('nationalIdBackLink') || known?.back,
      selfie: form.get('selfieLink'),
    }
  })

  const scan = onLocked ?? (() => void identifyHolder())

  if (!front || !back || (withSelfie && !selfie)) {
    return <UploadIDImageButton titleDesc={title} onPress={scan} />
  }
  return (
    <ScannedCard
      front={front}
      back={back}
      scanAgain={scan}
      againTitle={
        carrierProductId === ProductIdEnum.COMPREHENSIVE ? I18n.reScanNIDRenewalOrCitizenCard : undefined
      }
    >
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
