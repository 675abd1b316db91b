/*
 * Shows the capture of a certificate and, below it, the fields to fill in by hand. A finished scan
 * opens those fields and reports the pictures. Scanning again empties only the link of the
 * picture, so the other answers stay until new ones replace them.
 */
import { Card, SectionTitle } from '@/components'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { Field, useForm } from '@/forms'
import { useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { ByHand } from '../components/ByHand'
import { reportPictures } from '../identity/reportPictures'
import { useScannedFields } from '../sections/capture'
import { CertificateCapture } from './CertificateCapture'
import { isVehicleTold } from './told'

/** The certificate of a vehicle for its compulsory cover; the vehicle is told below. */
export default function ScanSection({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const [isOpen, setOpen] = useScannedFields(() => isVehicleTold(form))

  // Called by the capture only when a scan has succeeded. Opening the fields by hand goes straight
  // to setOpen instead.
  function open() {
    setOpen(true)
    reportPictures()
  }

  // The title may come under either id; inputManually goes first, and an empty title there gives
  // way to inputManual.
  const byHand =
    getFlowFieldTitle(form.entry('inputManually')) || getFlowFieldTitle(form.entry('inputManual'))
  return (
    <>
      <SectionTitle title={getFlowFieldTitle(headline)} />
      <Card isForm>
        <CertificateCapture
          title={getFlowFieldTitle(form.entry('mrcSubJourney'))}
          onAgain={() => form.put({ mrcBackLink: null })}
          onDone={open}
        />
        <ByHand title={byHand} isOpen={isOpen} setOpen={setOpen}>
          {fields.map(({ id }) => (
            <Field key={id} id={id} />
          ))}
        </ByHand>
      </Card>
    </>
  )
}
