export { BUTTON_STYLE_ENUM, PopupDecreeConsent } from './popups/DecreeConsent'
