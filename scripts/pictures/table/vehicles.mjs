/*
 * Draws the pictures about vehicles: kinds of cover, the guide to photographing a car, road-side
 * help and samples for the phone. Most entries call a helper with a sign and a look while the
 * module loads; a few guides are taken over as their module exports them. Pictures that share a
 * sign often differ by look alone, such as the two limit pictures with a car, in sky and in warm.
 */
import { carGuide, chassisGuide, imeiGuide, invoiceGuide, windshieldGuide } from '../guides.mjs'
import { button, scene, sign, signOnDisc, tile } from '../kinds.mjs'
import { lying, svg } from '../paper.mjs'
import { cardGround, strip } from '../surfaces.mjs'
import { callPill, wordmark } from '../words.mjs'

/**
 * In the guides the words must agree with the corner: left is the driver's side and right the
 * passenger's, in both languages, so rearRight reads Rear and Passenger’s side. In the picture
 * with the shadow, the ellipse comes before the car because SVG paints in order; the other way
 * round it would lie over the wheels.
 */
export const folders = {
  vehicle: {
    nonCommercial: tile('car'),
    commercial: tile('taxi', 'sun'),
    ctplNonCommercial: tile('car'),
    ctplCommercial: tile('van', 'sun'),
    carCtplShadowImage: svg(
      120,
      72,
      `<ellipse cx="60" cy="60" rx="48" ry="6" fill="#2D1D0D" opacity=".12"/>${lying('car', 'sky', { x: 60, y: 32, size: 84, edge: 0 })}`,
    ),
    ctplCarLimitBuyingImage: scene('car', 'sky', ['stop']),
    ctplPDCarLimitBuyingImage: scene('car', 'warm', ['stop']),
    acceptedCarImg: scene('car', 'sky', ['tick']),
    ctplMotobikeLimitBuyingImage: scene('scooter', 'warm', ['stop']),
    invalidPremisesLogo: scene('shop', 'warm', ['stop']),
  },
  'car-photo': {
    guidelineCarIntro: strip(345, 150, 'car', 'sky', ['camera', 'phone']),
    guidelineCarPhoto1: carGuide('frontLeft', 'Front', 'Driver’s side'),
    guidelineCarPhoto1Vi: carGuide('frontLeft', 'Đầu xe', 'Bên ghế lái'),
    guidelineCarPhoto2: carGuide('frontRight', 'Front', 'Passenger’s side'),
    guidelineCarPhoto2Vi: carGuide('frontRight', 'Đầu xe', 'Bên ghế phụ'),
    guidelineCarPhoto3: carGuide('rearRight', 'Rear', 'Passenger’s side'),
    guidelineCarPhoto3Vi: carGuide('rearRight', 'Đuôi xe', 'Bên ghế phụ'),
    guidelineCarPhoto4: carGuide('rearLeft', 'Rear', 'Driver’s side'),
    guidelineCarPhoto4Vi: carGuide('rearLeft', 'Đuôi xe', 'Bên ghế lái'),
    guidelineCarPhoto5: windshieldGuide,
    guidelineCarPhoto6: chassisGuide,
    imageIcon: sign('camera', 'Orange'),
    retakeCamera: signOnDisc('camera'),
    wrongRedIcon: signOnDisc('cross', 'Mandy'),
  },
  'road-side': {
    roadSideIcon: wordmark('Vovir\nRide', 64, 42),
    notSupportCityImage: scene('pin', 'warm', ['tow', 'sky']),
    vovirRideImage: cardGround(330, 96, 'tow', 'leaf', { ground: 'Fetal', line: 'White' }),
    callVovirRideImage: callPill('Gọi VovirRide'),
    callVovirRideImageEn: callPill('Call VovirRide'),
    buttonCallVovirRide: button('call', 64, { disc: 'VidaLocal', edge: 'White', colour: 'White' }),
  },
  'phone-screen': {
    sampleInvoiceImg: invoiceGuide,
    imeiGuideCaptureImg: imeiGuide,
  },
}
