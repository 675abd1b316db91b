import { useId } from 'react'
import { StyleSheet } from 'react-native'

import { Defs, LinearGradient, Path, Pattern, Rect, Stop, Svg } from '@/platform/svg'
import { Colors, fit } from '@/theme'

const lines = {
  SeashellPeach: Colors.SeashellOrangePeach,
  Derby: Colors.SeashellOrangePeach,
  Coral: Colors.Jaffa,
}

const PERIOD = 40

interface ClothProps {
  ground?: keyof typeof lines
  /** Where the first crosswise pair of lines lies, from the top. */
  top?: number
  /** Words stand at the left: the lines come in beside them. */
  fades?: boolean
}

/** The tablecloth behind headers, banners and full pages. It fills the view it stands in. */
export function Cloth({ ground = 'SeashellPeach', top = 26, fades = false }: ClothProps) {
  const id = useId()
  const color = Colors[ground]
  const first = (top % PERIOD) + 1
  return (
    <Svg style={styles.cloth} width="100%" height="100%" pointerEvents="none" aria-hidden>
      <Defs>
        <Pattern
          id={`${id}lines`}
          width={fit(PERIOD)}
          height={fit(PERIOD)}
          patternUnits="userSpaceOnUse"
          viewBox={`0 0 ${PERIOD} ${PERIOD}`}
        >
          <Path
            d={`M27 0V40M33 0V40M0 ${first}H40M0 ${(first + 6) % PERIOD}H40`}
            stroke={lines[ground]}
            strokeWidth={2}
          />
        </Pattern>
        <LinearGradient id={`${id}fade`} x1="0" x2="1" y1="0" y2="0">
          <Stop offset="0.45" stopColor={color} stopOpacity={1} />
          <Stop offset="0.75" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={color} />
      <Rect width="100%" height="100%" fill={`url(#${id}lines)`} />
      {fades && <Rect width="100%" height="100%" fill={`url(#${id}fade)`} />}
    </Svg>
  )
}

const styles = StyleSheet.create({ cloth: StyleSheet.absoluteFill })
