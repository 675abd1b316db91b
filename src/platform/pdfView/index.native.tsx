import { useState } from 'react'
import { View } from 'react-native'
import Pdf from 'react-native-pdf'

import type { PdfViewProps } from './types'

export type * from './types'

const FIT_WIDTH = 0

export function PdfView(props: PdfViewProps) {
  const { source, label, spinner, isThumbnail = false, onError, onPageChanged, onPressLink, style } = props
  // The package goes on showing that it loads.
  const [failed, setFailed] = useState<string>()
  return (
    <View accessible accessibilityLabel={label} pointerEvents={isThumbnail ? 'none' : 'auto'} style={style}>
      <Pdf
        source={source}
        trustAllCerts={false}
        fitPolicy={FIT_WIDTH}
        singlePage={isThumbnail}
        renderActivityIndicator={() => (failed === source.uri ? <></> : (spinner ?? <></>))}
        onError={() => {
          setFailed(source.uri)
          onError?.()
        }}
        onPageChanged={onPageChanged}
        onPressLink={onPressLink}
        style={{ flex: 1 }}
      />
    </View>
  )
}
