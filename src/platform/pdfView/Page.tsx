import { type ComponentRef, type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react'
import { type DimensionValue, Pressable, View } from 'react-native'

import { useSeen } from '../seen'
import type { DrawnPage, PdfDocument } from './document'

interface PageProps {
  /** Read out while its words aren't known, or where it has none. */
  label: string
  document: PdfDocument
  number: number
  onSeen: () => void
  onPressLink?: (address: string) => void
}

const canvasStyle: CSSProperties = { display: 'block', width: '100%' }
const part = (size: number): DimensionValue => `${size * 100}%`

/** One page, drawn as soon as it comes into sight. Its words are read out, and its links can be pressed. */
export function Page({ label, document, number, onSeen, onPressLink }: PageProps) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const canvas = useRef<HTMLCanvasElement>(null)
  const isSeen = useSeen(frame)
  const [drawn, setDrawn] = useState<DrawnPage>()
  const tellSeen = useEffectEvent(onSeen)

  useEffect(() => {
    if (!isSeen || !canvas.current) return
    tellSeen()
    // It fails when the document is closed meanwhile.
    document.draw(number, canvas.current).then(setDrawn, () => {})
  }, [isSeen, document, number])

  return (
    <View ref={frame}>
      {/* The size of a usual sheet, until the page's own is known. */}
      <canvas
        ref={canvas}
        role="img"
        aria-label={drawn?.words || label}
        width={210}
        height={297}
        style={canvasStyle}
      />
      {drawn?.links.map(({ address, left, top, width, height }) => (
        <Pressable
          key={`${left} ${top}`}
          role="link"
          aria-label={address}
          onPress={() => onPressLink?.(address)}
          style={{
            position: 'absolute',
            left: part(left),
            top: part(top),
            width: part(width),
            height: part(height),
          }}
        />
      ))}
    </View>
  )
}
