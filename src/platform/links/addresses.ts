function schemeOf(address: string) {
  try {
    return new URL(address).protocol
  } catch {
    return undefined
  }
}

export function isWebAddress(address: string) {
  return /^https?:$/.test(schemeOf(address) ?? '')
}

/** Addresses come with messages and remote texts: none may carry a script or reach into the phone's files. */
export function isOpenable(address: string) {
  const scheme = schemeOf(address)
  return scheme !== undefined && !/^(javascript|vbscript|data|blob|file|content|intent|about):$/.test(scheme)
}

export const telephoneNumber = (number: string) => number.replace(/[^\d+]/g, '')
