export { HtmlText } from './HtmlText'
export { Press, type PressProps } from './Press'
export { Sign, type SignName } from './Sign'
export { AlignTextEnum, DecorationLineTextEnum, Text, TransformTextEnum, type TextProps } from './Text'
