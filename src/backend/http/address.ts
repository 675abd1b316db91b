/** An address that stands for itself; anything else is a path. */
export const isWhole = (address: string) => /^[a-z][a-z\d+.-]*:/i.test(address)

function originOf(address: string) {
  try {
    return new URL(address).origin
  } catch {
    return undefined
  }
}

/** Compared by origin: "https://backend.evil.example" begins like "https://backend" and is elsewhere. */
export function isAtOrigin(address: string, base: string) {
  const origin = originOf(address)
  return origin !== undefined && origin === originOf(base)
}
