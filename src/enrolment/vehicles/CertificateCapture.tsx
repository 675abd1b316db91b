import { Button, Columns, UploadIDImageButton } from '@/components'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { scanCertificate } from './certificate'

interface CertificateCaptureProps {
  /** On the tile as long as nothing is scanned. */
  title: string
  /** Forgets what was scanned. */
  onAgain: () => void
  onDone: () => void
  /** Brand and model are filled in, too. */
  tellsVehicle?: boolean
}

/** The back of a vehicle's registration certificate: its picture, or a tile to scan it. */
export function CertificateCapture({
  title,
  onAgain,
  onDone,
  tellsVehicle = false,
}: CertificateCaptureProps) {
  useLanguage()
  const link = useFormValue((form) => form.get('mrcBackLink'))
  const scan = async () => (await scanCertificate(tellsVehicle)) && onDone()
  if (!link) return <UploadIDImageButton titleDesc={title} onPress={() => void scan()} />
  return (
    <Columns>
      <UploadIDImageButton assetData={link} tick="centre" titleDesc={title} />
      <Button look="second" title={I18n.reScanMRC} onPress={onAgain} />
    </Columns>
  )
}
