import { administrativeUnitLines } from './administrativeUnitLines'

export interface Ward {
  ward: string
  ward_code: string
}
export interface District {
  district: string
  district_code: string
  wards: Ward[]
}
export interface Province {
  province: string
  province_code: string
  districts: District[]
}

const PROVINCE_DIGITS = 2
const DISTRICT_DIGITS = 3

/** Each line holds a code and a name; the number of digits tells the level. */
function readUnits(lines: string): Province[] {
  const provinces: Province[] = []
  for (const line of lines.trim().split('\n')) {
    const blank = line.indexOf(' ')
    const code = line.slice(0, blank)
    const name = line.slice(blank + 1)
    if (code.length === PROVINCE_DIGITS) {
      provinces.push({ province: name, province_code: code, districts: [] })
    } else if (code.length === DISTRICT_DIGITS) {
      provinces.at(-1)?.districts.push({ district: name, district_code: code, wards: [] })
    } else {
      provinces.at(-1)?.districts.at(-1)?.wards.push({ ward: name, ward_code: code })
    }
  }
  return provinces
}

/**
 * The built-in copy of the address master list. It is large: load it with `import()`, when an address is asked for.
 */
export const administrativeUnits = readUnits(administrativeUnitLines)
