import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button, CustomsActivityIndicatorComponent, Screen, Text } from '@/components'
import { showWarning } from '@/core/toast'
import { I18n, useLanguage } from '@/i18n'
import { PdfView, type PdfSource } from '@/platform/pdfView'
import { AgreementHeader, HeaderSectionBarPage } from '@/planPage'
import { Sizes } from '@/theme'

interface ReadAndAgreeProps {
  /** Of the page. */
  title: string
  /** Of the document, where there are several. */
  heading?: string
  /** Nothing while it isn't known. */
  source?: PdfSource
  /** Only whoever has come to its end can agree. */
  mustBeRead?: boolean
  onAgree: () => void
  /** In place of the message that the document can't be shown. */
  onFailed?: () => void
}

const tellFailed = () => showWarning(I18n.loadFlieFailed)

/** The last page is often no more than a signature: the one before it will do. */
const isAtEnd = (page: number, pages: number) => page >= pages - 1

/** A document, with the way to agree to it. Each has a `key` of its own: nobody agrees to one by reading another. */
export function ReadAndAgree({
  title,
  heading = '',
  source,
  mustBeRead = false,
  onAgree,
  onFailed = tellFailed,
}: ReadAndAgreeProps) {
  useLanguage()
  const [isRead, setRead] = useState(!mustBeRead)

  function fail() {
    if (mustBeRead) setRead(false)
    onFailed()
  }

  return (
    <Screen
      isPaper
      isStill
      header={<AgreementHeader title={title} />}
      foot={<Button title={I18n.okIAgree} disabled={!isRead} onPress={onAgree} />}
    >
      {mustBeRead && <HeaderSectionBarPage />}
      {heading ? (
        <Text look="sectionTitle" role="heading" style={styles.heading}>
          {heading}
        </Text>
      ) : null}
      {source ? (
        <PdfView
          source={source}
          label={heading || title}
          spinner={<CustomsActivityIndicatorComponent />}
          onPageChanged={(page, pages) => mustBeRead && setRead(isAtEnd(page, pages))}
          onError={fail}
          style={styles.document}
        />
      ) : (
        <View style={styles.document} />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  heading: { padding: Sizes.Medium },
  document: { flex: 1 },
})
