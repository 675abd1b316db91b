import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import type { PdfDocument } from './document'
import { Page } from './Page'
import type { PdfSource, PdfViewProps } from './types'

export type * from './types'

async function load({ uri, headers }: PdfSource) {
  const [answer, { openDocument }] = await Promise.all([fetch(uri, { headers }), import('./document')])
  if (!answer.ok) throw new Error('The document could not be loaded')
  return openDocument(await answer.arrayBuffer())
}

/** Draws the pages itself: a browser's own viewer takes no request headers and doesn't tell what was read. */
export function PdfView(props: PdfViewProps) {
  const { source, label, spinner, isThumbnail = false, onError, onPageChanged, onPressLink, style } = props
  /** Nothing once it could not be loaded. */
  const [document, setDocument] = useState<PdfDocument | null>()
  const tellFailed = useEffectEvent(() => onError?.())

  const request = JSON.stringify(source)
  useEffect(() => {
    let isCurrent = true
    const loading = load(JSON.parse(request) as PdfSource)
    loading.then(
      (loaded) => isCurrent && setDocument(loaded),
      () => {
        if (!isCurrent) return
        setDocument(null)
        tellFailed()
      },
    )
    return () => {
      isCurrent = false
      setDocument(undefined)
      loading.then(
        (loaded) => loaded.close(),
        () => {},
      )
    }
  }, [request])

  return (
    <View role="document" aria-label={label} style={[style, isThumbnail && styles.still]}>
      {document === undefined && spinner}
      {document && (
        <ScrollView
          scrollEnabled={!isThumbnail}
          tabIndex={isThumbnail ? -1 : 0}
          contentContainerStyle={styles.pages}
        >
          {Array.from({ length: isThumbnail ? 1 : document.pageCount }, (_, index) => (
            <Page
              key={index}
              label={`${label} ${index + 1}`}
              document={document}
              number={index + 1}
              onSeen={() => onPageChanged?.(index + 1, document.pageCount)}
              onPressLink={onPressLink}
            />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  still: { pointerEvents: 'none', overflow: 'hidden' },
  pages: { gap: Sizes.Light, backgroundColor: Colors.WildSand },
})
