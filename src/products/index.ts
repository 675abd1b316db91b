export { getIconOfPhoto, StatusPhotoEnum } from './photoStatus'
