import { CodeGenerator, type ConfigPlugin, type Mod } from 'expo/config-plugins'

interface Lines {
  /** By which they are known in the file. */
  tag: string
  text: string
  /** The line by which they stand. */
  anchor: string | RegExp
  /** How many lines behind it. */
  offset: number
  comment?: '//' | '#'
}

/** Adds them once, also when the file is written again. */
export const addLines = (src: string, { text, comment = '//', ...place }: Lines) =>
  CodeGenerator.mergeContents({ src, newSrc: text, comment, ...place }).contents

/** Makes a plugin that adds lines to one of the native projects' files. */
export const withLines =
  <File extends { contents: string }>(withFile: ConfigPlugin<Mod<File>>, lines: Lines): ConfigPlugin =>
  (app) =>
    withFile(app, (file) => {
      file.modResults.contents = addLines(file.modResults.contents, lines)
      return file
    })
