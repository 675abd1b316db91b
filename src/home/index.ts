export { HomeFastSale } from './sections/HomeFastSale'
