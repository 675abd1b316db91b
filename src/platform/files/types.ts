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
  /** Gets other headers, if there are any, where these are refused with a 401. Android's downloads do without. */
  renew?: () => Promise<Record<string, string> | undefined>
}

export interface Files {
  /** For the app itself. Answers the path; undefined when there is no such file, or something else in its place. */
  download(address: string, options: DownloadOptions): Promise<string | undefined>
  /**
   * For the user: Android puts the file where downloads go, an iPhone shows it, to be kept or sent from there. False
   * when it can't be had, as far as that shows at once.
   */
  deliver(address: string, options: DownloadOptions): Promise<boolean>
  /** The path of the new file. */
  writeBase64(file: Omit<LocalFile, 'path'>, base64: string): Promise<string | undefined>
  readBase64(path: string): Promise<string | undefined>
  /** Files don't outlive everything: a phone may clear its cache, and a browser holds them as long as the page. */
  exists(path: string): Promise<boolean>
  remove(path: string): Promise<void>
  /** Removes everything that was downloaded or written: it tells of the last user. */
  removeAll(): Promise<void>
  /** Into the album "Tavaro24". */
  savePicture(picture: LocalFile): Promise<'saved' | 'denied' | 'failed'>
  /** Where there is no share sheet the file is saved. False when neither can be; a sheet may be closed. */
  shareFile(file: LocalFile, title?: string): Promise<boolean>
  /** Where there is no share sheet the text is copied, which the user should then be told. */
  shareText(text: string): Promise<'shared' | 'copied' | 'failed'>
  /** Puts a file into a form that is to be uploaded. */
  appendTo(form: FormData, field: string, file: LocalFile): Promise<void>
}
