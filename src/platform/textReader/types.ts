export interface TextReader {
  /** The pieces of text in a picture, in the order in which they are read; nothing where that can't be done. */
  read(path: string): Promise<string[] | undefined>
}
