import { popupLooks } from '../features'
import { popups, type PopupName } from './table'

const nothing = () => {}

export function Popup({ name, visible }: { name: PopupName; visible: boolean }) {
  const Look = popupLooks[name]
  return Look && <Look visible={visible} onClose={popups[name].close ?? nothing} />
}
