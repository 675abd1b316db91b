export { PopupDecreeConsent } from './popups/DecreeConsent'
