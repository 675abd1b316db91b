/*
 * Shows a PDF in a full-screen modal, with a title, an optional note and a close button at its
 * head. Whether it is open is up to the owner: both the close button and the modal call
 * onDismissModal, and nothing here hides it otherwise. The source goes on to PdfView, which
 * reports a failure to onError and a pressed link to openLink.
 */
import { StyleSheet, View } from 'react-native'

import { showWarning } from '@/core/toast'
import { I18n, useLanguage } from '@/i18n'
import { links } from '@/platform/links'
import { PdfView, type PdfSource } from '@/platform/pdfView'
import { Colors, Sizes } from '@/theme'

import { CloseButton } from '../CloseButton'
import { FullScreenModal } from '../dialogs/FullScreenModal'
import { CustomsActivityIndicatorComponent } from '../Loader'
import { Text } from '../Text'

interface PDFReviewModalProps {
  modalVisible?: boolean
  /** Documents of the backend come with the headers that `storedFile` gives. */
  pdfSourceUrl: PdfSource
  /**
   * When empty, the modal and the viewer take the general word for a document as their name, while
   * the heading stays empty.
   */
  title?: string
  /** Below the title. */
  note?: string
  onDismissModal: () => void
  /**
   * Read only by the default onError, so it has no effect once the caller passes an onError of its
   * own.
   */
  messageLoadFailed?: string
  /** In place of the message that the document can't be shown. */
  onError?: () => void
}

/**
 * Waits for the answer of links.open, and warns only when that is falsy.
 */
async function openLink(address: string) {
  if (!(await links.open(address))) showWarning(I18n.invalidUrl)
}

/** A PDF document over the whole screen. */
export function PDFReviewModal({
  modalVisible = false,
  pdfSourceUrl,
  title = '',
  note,
  onDismissModal,
  messageLoadFailed = I18n.loadEPolicyFailedPleaseTryAgain,
  onError = () => showWarning(messageLoadFailed),
}: PDFReviewModalProps) {
  useLanguage()
  return (
    <FullScreenModal
      visible={modalVisible}
      title={title || I18n.document}
      onClose={onDismissModal}
      head={
        <View style={styles.head}>
          <View style={styles.words}>
            <Text bold title onion>
              {title}
            </Text>
            {!!note && <Text look="note">{note}</Text>}
          </View>
          <CloseButton onPress={onDismissModal} />
        </View>
      }
    >
      <PdfView
        source={pdfSourceUrl}
        label={title || I18n.document}
        spinner={<CustomsActivityIndicatorComponent />}
        onError={onError}
        onPressLink={openLink}
        style={styles.document}
      />
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    padding: Sizes.Medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SilverSimilar,
  },
  words: { flex: 1 },
  document: { flex: 1 },
})
