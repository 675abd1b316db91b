import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'

import { I18n } from '@/i18n'
import { Colors } from '@/theme'

/** Turns while something is awaited. */
export const Spinner = (look: Pick<ActivityIndicatorProps, 'size' | 'style'>) => (
  <ActivityIndicator aria-label={I18n.loading} color={Colors.Orange} {...look} />
)
