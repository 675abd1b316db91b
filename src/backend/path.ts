import { ApiPathEnum } from './endPoints'

const PLACEHOLDER = /\{:?id\}/
const isWayUp = (part: string) => part === '.' || part === '..'

/** One part of a path. A value of dots alone would lead elsewhere even when encoded once. */
const encodePart = (value: string) =>
  isWayUp(value) ? value.replaceAll('.', '%252E') : encodeURIComponent(value)

/** Puts a value into a path: in its placeholder, or else as one more part. */
export function pathTo(endPoint: string, value: string | number) {
  const part = encodePart(String(value))
  return PLACEHOLDER.test(endPoint) ? endPoint.replace(PLACEHOLDER, () => part) : `${endPoint}/${part}`
}

function decode(part: string) {
  try {
    return decodeURIComponent(part)
  } catch {
    return part
  }
}

/** The path of a stored document. Its link may hold folders, but no way out of them. */
export function pathToFile(link: string) {
  const parts = link.split('/').map(decode)
  return (
    ApiPathEnum.DmsDownloadFile +
    parts
      .filter((part) => part && !isWayUp(part))
      .map(encodeURIComponent)
      .join('/')
  )
}
