import { type CSSProperties, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { PdfSource, PdfViewProps } from './types'

export type * from './types'

const TYPE = 'application/pdf'
const SIGNATURE = '%PDF-'
/** No tool bars, and the page as wide as the frame. */
const VIEW = '#toolbar=0&navpanes=0&view=FitH'

const fill: CSSProperties = { border: 0, height: '100%', width: '100%' }

/** Answers the address of a copy in memory, since a frame cannot send request headers. */
async function load({ uri, headers }: PdfSource) {
  const answer = await fetch(uri, { headers })
  const content = await answer.arrayBuffer()
  const start = new TextDecoder().decode(content.slice(0, SIGNATURE.length))
  if (!answer.ok || start !== SIGNATURE) throw new Error('Not a PDF document')
  return URL.createObjectURL(new Blob([content], { type: TYPE }))
}

export function PdfView(props: PdfViewProps) {
  const { source, label, spinner, isThumbnail = false, onError, onPageChanged, style } = props
  /** Empty once the document could not be loaded. */
  const [copy, setCopy] = useState<string>()

  // The browser's viewer doesn't tell which page is shown, so the document counts as seen whole.
  const tellLoaded = useEffectEvent(() => onPageChanged?.(1, 1))
  const tellFailed = useEffectEvent(() => onError?.())

  const request = JSON.stringify(source)
  useEffect(() => {
    let isCurrent = true
    const loading = load(JSON.parse(request) as PdfSource)
    loading.then(
      (loaded) => {
        if (!isCurrent) return
        setCopy(loaded)
        tellLoaded()
      },
      () => {
        if (!isCurrent) return
        setCopy('')
        tellFailed()
      },
    )
    return () => {
      isCurrent = false
      setCopy(undefined)
      loading.then(URL.revokeObjectURL, () => {})
    }
  }, [request])

  return (
    <View style={[style, isThumbnail && styles.still]}>
      {copy === undefined && spinner}
      {copy && navigator.pdfViewerEnabled && (
        // The viewer doesn't start in a sandbox; `load` has made sure that it gets nothing but a PDF document.
        // oxlint-disable-next-line react/iframe-missing-sandbox
        <iframe title={label} src={copy + VIEW} style={fill} />
      )}
      {copy && !navigator.pdfViewerEnabled && (
        <View style={styles.middle}>
          <a href={copy} target="_blank" rel="noreferrer">
            {label}
          </a>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
