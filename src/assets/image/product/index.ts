// Written by scripts/pictures/draw.mjs.
export { default as accidentProductImg } from './accident-product.svg'
export { default as breastCancerProductImg } from './breast-cancer-product.svg'
export { default as cancerCareProductImg } from './cancer-care-product.svg'
export { default as corporationProductImg } from './corporation-product.svg'
export { default as criticalIllnessProductImg } from './critical-illness-product.svg'
export { default as employeeCareProductImg } from './employee-care-product.svg'
export { default as motorbikeProductImg } from './motorbike-product.svg'
export { default as singleHealthProductImg } from './single-health-product.svg'
