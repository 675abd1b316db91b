/**
 * The callback and the spinner color that both pull-to-refresh variants take.
 */
export interface PullToRefreshProps {
  onRefresh: () => void
  color: string
}
