// Written by scripts/pictures/draw.mjs.
export { default as fastSaleFakeImg } from './fast-sale-fake.svg'
export { default as bannerFakeImg } from './banner-fake.svg'
