import type { ReactNode } from 'react'

import { Button, Columns, Notice, UploadIDImageButton } from '@/components'
import { I18n, useLanguage } from '@/i18n'

interface ScannedCardProps {
  /** Where the pictures of both sides lie. */
  front: string
  back: string
  scanAgain: () => void
  /** In place of "Re-Scan NID". */
  againTitle?: string
  /** What was photographed besides. */
  children?: ReactNode
}

/** The pictures of an identity card, and the way to others. */
export function ScannedCard({ front, back, scanAgain, againTitle, children }: ScannedCardProps) {
  useLanguage()
  return (
    <>
      <Columns>
        <UploadIDImageButton assetData={front} tick="centre" titleDesc={I18n.docCaptureFrontSide} />
        <UploadIDImageButton assetData={back} tick="centre" titleDesc={I18n.docCaptureBackSide} />
      </Columns>
      {children}
      <Button look="second" title={againTitle ?? I18n.reScanNid} onPress={scanAgain} />
      <Notice>{I18n.informationOnNidCitizenCardIsCapturedPleaseCheckAgainBeforeStart}</Notice>
    </>
  )
}
