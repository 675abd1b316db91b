/** Names come from the backend: none may lead out of the folder it is meant for. */
export const safeFileName = (name: string) =>
  name
    .replace(/[\\/:*?"<>|\p{Cc}]+/gu, '_')
    .replace(/^\.+/, '')
    .slice(-120) || 'file'
