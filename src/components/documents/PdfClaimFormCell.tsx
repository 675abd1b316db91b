/*
 * Shows a form as a thumbnail, opens the whole of it in PDFReviewModal and offers the download
 * below. Thumbnail and modal share one source made from the stored name, while the download button
 * gets the bare name and builds its own path. The viewer, the zoom button and the modal are left
 * out until useSeen reports the frame as seen.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { zoomDocsIcon } from '@/assets/image/icon'
import { pathToFile, storedFile } from '@/backend'
import { showWarning } from '@/core/toast'
import { I18n, useLanguage } from '@/i18n'
import { PdfView } from '@/platform/pdfView'
import { useSeen } from '@/platform/seen'
import { Colors, fit, Sizes } from '@/theme'

import { CustomsActivityIndicatorComponent } from '../Loader'
import { Picture } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'
import { ButtonDownloadPDF } from './ButtonDownloadPDF'
import { PDFReviewModal } from './PDFReviewModal'

interface PdfClaimFormCellProps {
  title: string
  /** The form's name in the backend's store. */
  uri?: string
  /**
   * Without it the button falls back to its own general label.
   */
  downloadTitle?: string
}

const tellFailed = () => showWarning(I18n.loadFlieFailed)

/** A form to print and fill in: its first page, all of it on a press, and the way to have it on the phone. */
export function PdfClaimFormCell({ title, uri, downloadTitle }: PdfClaimFormCellProps) {
  useLanguage()
  const [isOpen, setOpen] = useState(false)
  // Points at the frame, which is drawn even before there is anything in it, so that useSeen has a
  // view to watch. Its collapsable={false} keeps Android from flattening that view away.
  const page = useRef<ComponentRef<typeof View>>(null)
  // Forms stand at the end of long pages, which don't wait for them.
  const isSeen = useSeen(page)
  // Without a name the frame stays empty, but the download button is still there and answers a
  // press with the general error.
  const source = uri ? storedFile(pathToFile(uri)) : undefined
  return (
    <View style={styles.cell}>
      <Text look="name">{title}</Text>
      <View ref={page} collapsable={false} style={styles.page}>
        {source && isSeen && (
          <>
            <PdfView
              isThumbnail
              source={source}
              label={title}
              spinner={<CustomsActivityIndicatorComponent />}
              onError={tellFailed}
              style={StyleSheet.absoluteFill}
            />
            <Press name={title} onPress={() => setOpen(true)} style={styles.zoom}>
              <Picture source={zoomDocsIcon} size={40} />
            </Press>
            <PDFReviewModal
              modalVisible={isOpen}
              title={title}
              pdfSourceUrl={source}
              messageLoadFailed={I18n.loadFlieFailed}
              onDismissModal={() => setOpen(false)}
            />
          </>
        )}
      </View>
      <ButtonDownloadPDF uri={uri} title={downloadTitle} />
    </View>
  )
}

/**
 * The frame's height follows from its width: 300 wide makes 400 high. Hiding the overflow cuts the
 * page to the rounded corners.
 */
const styles = StyleSheet.create({
  cell: { gap: Sizes.RegularNext },
  page: {
    aspectRatio: 0.75,
    borderWidth: fit(4),
    borderColor: Colors.SilverSimilar,
    borderRadius: Sizes.Light,
    overflow: 'hidden',
  },
  zoom: { position: 'absolute', top: Sizes.Regular, right: Sizes.Regular },
})
