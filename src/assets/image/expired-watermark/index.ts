// Written by scripts/pictures/draw.mjs.
export { default as expiredWatermarkImg } from './expired-watermark.svg'
export { default as expiredWatermarkVIImg } from './expired-watermark-vi.svg'
