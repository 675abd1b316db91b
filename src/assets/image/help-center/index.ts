// Written by scripts/pictures/draw.mjs.
export { default as questionHotlineCenterImg } from './question-hotline-center.svg'
export { default as personHotlineCenterImg } from './person-hotline-center.svg'
