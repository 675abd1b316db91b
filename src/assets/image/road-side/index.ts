// Written by scripts/pictures/draw.mjs.
export { default as roadSideIcon } from './road-side-icon.svg'
export { default as notSupportCityImage } from './not-support-city.svg'
export { default as vovirRideImage } from './vovir-ride.svg'
export { default as callVovirRideImage } from './call-vovir-ride.svg'
export { default as callVovirRideImageEn } from './call-vovir-ride-image-en.svg'
export { default as buttonCallVovirRide } from './button-call-vovir-ride.svg'
