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

function readUnit(text: string): [code: string, name: string] {
  const blank = text.indexOf(' ')
  return [text.slice(0, blank), text.slice(blank + 1)]
}

function readDistrict(line: string): District {
  const [[district_code, district] = ['', ''], ...wards] = line.trim().split(', ').map(readUnit)
  return { district, district_code, wards: wards.map(([ward_code, ward]) => ({ ward, ward_code })) }
}

/** Reads provinces, each on a line of its own, with their districts and wards on the indented lines after it. */
function readProvinces(lines: string) {
  const provinces: Province[] = []
  for (const line of lines.trim().split('\n')) {
    if (line.startsWith(' ')) {
      provinces.at(-1)?.districts.push(readDistrict(line))
    } else {
      const [province_code, province] = readUnit(line)
      provinces.push({ province, province_code, districts: [] })
    }
  }
  return provinces
}

/**
 * The built-in copy of the address master list. It is large: load it with `import()`, when an address is asked for.
 */
export const administrativeUnits = readProvinces(administrativeUnitLines)
