/** What every popup above the screens receives. */
export interface PopupProps {
  /** False while another popup lies on top, and while it fades. */
  visible: boolean
  /** Closes it for good. */
  onClose: () => void
}
