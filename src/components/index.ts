export { AlignTextEnum, DecorationLineTextEnum, Text, TransformTextEnum, type TextProps } from './Text'
