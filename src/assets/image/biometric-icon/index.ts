// Written by scripts/pictures/draw.mjs.
export { default as biometricIcon } from './biometric-icon.svg'
export { default as biometricIconDetected } from './biometric-icon-detected.webp'
