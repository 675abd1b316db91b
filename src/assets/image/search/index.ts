// Written by scripts/pictures/draw.mjs.
export { default as searchNoResult } from '../search-no-result/search-no-result.svg'
export { default as wishlistNoResultImg } from '../wishlist-no-result/wishlist-no-result.svg'
export { default as counterImg } from '../counter/counter.svg'
