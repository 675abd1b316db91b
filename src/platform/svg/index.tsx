import { StyleSheet } from 'react-native'
import type * as Drawn from 'react-native-svg'
import type { SvgProps } from 'react-native-svg'

/** The browser's own elements take the same properties. */
const own = <Name extends keyof typeof Drawn>(name: string) => name as unknown as (typeof Drawn)[Name]

const Element = own<'Svg'>('svg')
/** Beside long words it keeps its size, as on a phone. */
export const Svg = ({ style, ...props }: SvgProps) => (
  <Element {...props} style={{ flexShrink: 0, ...StyleSheet.flatten(style) }} />
)

export const Circle = own<'Circle'>('circle')
export const Defs = own<'Defs'>('defs')
export const LinearGradient = own<'LinearGradient'>('linearGradient')
export const Path = own<'Path'>('path')
export const Pattern = own<'Pattern'>('pattern')
export const Rect = own<'Rect'>('rect')
export const Stop = own<'Stop'>('stop')
