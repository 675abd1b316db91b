import { View } from 'react-native'

import { Text } from '../Text'

interface FigureProps {
  label: string
  value: string
  /** In words, such as a period. */
  isInWords?: boolean
  isCentred?: boolean
  color?: string
}

/** What it is, and below it how much. */
export const Figure = ({ label, value, isInWords, isCentred, color }: FigureProps) => (
  <View>
    <Text look="note" bold={!!color} center={isCentred} color={color}>
      {label}
    </Text>
    <Text look={isInWords ? 'label' : 'amount'} center={isCentred} color={color}>
      {value}
    </Text>
  </View>
)

interface FactProps {
  label: string
  value: string
  /** The label is what people look for, not the value. */
  isLabelBold?: boolean
}

/** One fact in one line. */
export const Fact = ({ label, value, isLabelBold }: FactProps) => (
  <Text look="note">
    {isLabelBold ? <Text look="label">{label}</Text> : label}:{' '}
    {isLabelBold ? value : <Text look="label">{value}</Text>}
  </Text>
)
