/*
 * Gathers the slides of the welcome, the wallet and the bank transfer: the welcome takes finished
 * exports, the others have bigSlide combine two named pictures.
 */
import { bigSlide, documentSlide, phoneSlide, traySlide } from '../slides.mjs'

export const folders = {
  welcome: {
    onboarding1Img: phoneSlide,
    onboarding2Img: documentSlide,
    onboarding3Img: traySlide,
  },
  'wallet-journey': {
    walletJourney1: bigSlide('wallet', 'shield'),
    walletJourney2: bigSlide('ecard', 'family'),
    walletJourney3: bigSlide('gift', 'coins'),
  },
  'bank-transfer': {
    paymentJourney1: bigSlide('qr', 'phone'),
    paymentJourney2: bigSlide('bank', 'coins'),
  },
}
