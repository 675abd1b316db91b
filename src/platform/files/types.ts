export interface LocalFile {
  path: string
  name: string
  /** Such as "image/jpeg". */
  type: string
}

export interface DownloadOptions {
  /** With its ending, such as "policy.pdf". */
  name: string
  headers?: Record<string, string>
  /**
   * The user asked for the file: the phone puts it where downloads go and shows it in its own way.
   * Otherwise it is for the app alone.
   */
  isForUser?: boolean
}

export interface DownloadedFile {
  /** The server's answer; only 200 means that the file is the one asked for. */
  status: number
  path: string
}

export interface Files {
  /** Undefined when there was no answer. */
  download(address: string, options: DownloadOptions): Promise<DownloadedFile | undefined>
  /** The path of the new file. */
  writeBase64(file: Omit<LocalFile, 'path'>, base64: string): Promise<string | undefined>
  readBase64(path: string): Promise<string | undefined>
  remove(path: string): Promise<void>
  /** Into the album "Tavaro24". */
  savePicture(picture: LocalFile): Promise<'saved' | 'denied' | 'failed'>
  /** Where there is no share sheet the file is saved. */
  shareFile(file: LocalFile, title?: string): Promise<void>
  /** Where there is no share sheet the text is copied, which the user should then be told. */
  shareText(text: string): Promise<'shared' | 'copied' | 'failed'>
  /** Puts a file into a form that is to be uploaded. */
  appendTo(form: FormData, field: string, file: LocalFile): Promise<void>
}
