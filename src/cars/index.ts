export { NotCoveredVehicles } from './NotCovered'
export { bodyTypes, businessTypes, carBrands, carModels, carName, carsFor, engineTypes } from './options'
export { PurposeField } from './PurposeField'
export { getIconOfPhoto, StatusPhotoEnum } from './photoStatus'
