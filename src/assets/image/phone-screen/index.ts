// Written by scripts/pictures/draw.mjs.
export { default as sampleInvoiceImg } from './sample-invoice.svg'
export { default as imeiGuideCaptureImg } from './imei-guide-capture.svg'
