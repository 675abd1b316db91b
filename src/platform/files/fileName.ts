/** Names come from the backend: none may lead out of the folder it is meant for. */
export const safeFileName = (name: string) =>
  name
    .replace(/[\\/:*?"<>|\p{Cc}]+/gu, '_')
    .replace(/^\.+/, '')
    .slice(-120) || 'file'

/** For uploads. Other signs would leave a phone percent-encoded, and a browser as they are. */
export const plainFileName = (name: string) =>
  safeFileName(
    name
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .replace(/đ/g, 'd')
      .replace(/Đ/g, 'D')
      .replace(/[^\w.-]+/g, '_'),
  )
