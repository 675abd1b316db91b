// Written by scripts/pictures/draw.mjs.
export { default as accidentCategoryImg } from './accident-category.svg'
export { default as evaCategoryImg } from './eva-category.svg'
export { default as familyCategoryImg } from './family-category.svg'
export { default as healthCategoryImg } from './health-category.svg'
export { default as lifeCategoryImg } from './life-category.svg'
export { default as travelCategoryImg } from './travel-category.svg'
export { default as moreCategoryImg } from './more-category.svg'
export { default as propertyCasualtyImg } from './property-casualty.svg'
