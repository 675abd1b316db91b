export interface Scrolling {
  /** A long list that was out of sight learns where it stands. `node` is what `getScrollableNode` answers. */
  remind(node: unknown): void
}
