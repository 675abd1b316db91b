import { RefreshControl } from 'react-native'

import type { PullToRefreshProps } from './types'

/** Goes into a list's `refreshControl`, which adds further props. */
export const PullToRefresh = ({ color, ...props }: PullToRefreshProps) => (
  <RefreshControl {...props} refreshing={false} colors={[color]} tintColor={color} />
)
