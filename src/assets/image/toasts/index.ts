// Written by scripts/pictures/draw.mjs.
export { default as trashToastImage } from '../trash-toast/trash-toast.svg'
export { default as successToastImage } from '../success-toast/success-toast.svg'
export { default as addedToastImage } from '../added-toast/added-toast.svg'
export { default as warningToastImage } from '../warning-toast/warning-toast.svg'
export { default as errorToastImage } from '../error-toast/error-toast.svg'
export { default as warningCircleIcon } from '../warning-circle-icon/warning-circle-icon.svg'
