import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface PdfSource {
  /** On the web or on the phone. */
  uri: string
  headers?: Record<string, string>
  /** Whether the phone may keep the document for the next time. */
  cache?: boolean
}

export interface PdfViewProps {
  source: PdfSource
  /** Read out for the document. */
  label: string
  /** Shown while the document loads. */
  spinner?: ReactElement
  /** A still picture of the first page. */
  isThumbnail?: boolean
  onError?: () => void
  /** Pages count from 1. */
  onPageChanged?: (page: number, pageCount: number) => void
  onPressLink?: (address: string) => void
  style?: StyleProp<ViewStyle>
}
