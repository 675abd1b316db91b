import { plain, type Routes } from '../feature.ts'
import { load } from '../modules.ts'

type Cars = typeof import('../../src/backend/data/cars.ts')
type Phones = typeof import('../../src/backend/data/phoneBrands.ts')

// The lists are long: each is read when first asked for.
const cars = () => load('../src/backend/data/cars.ts') as Cars
const phones = () => load('../src/backend/data/phoneBrands.ts') as Phones

const routes: Routes = {
  'GET /resources/car/nested_car.json': () => plain(cars().CAR_BRANDS_FALLBACK),
  'GET /resources/car/nested-pd-car.json': () => plain(cars().PD_CAR_BRANDS_FALLBACK),
  'GET /resources/phone-brands/phone-brands.json': () => plain(phones().phoneBrands),
}

export default routes
