import { within } from '../within'
import type { TextReader } from './types'

/** Where the build puts what the reader is made of. It is large, and fetched at the first picture only. */
const FILES = '/text-reader'

/** The first picture takes longest. */
const LONGEST_WAIT = 60_000

async function begin() {
  const { createWorker, OEM } = await import('tesseract.js')
  return createWorker('eng', OEM.LSTM_ONLY, {
    workerPath: `${FILES}/worker.min.js`,
    corePath: `${FILES}/tesseract-core-lstm.wasm.js`,
    langPath: FILES,
    // Failures are told by what is called.
    errorHandler: () => {},
  })
}

let reader: ReturnType<typeof begin> | undefined

async function read(path: string) {
  try {
    reader ??= begin()
    const { data } = await (await reader).recognize(path)
    return data.text.split('\n').filter(Boolean)
  } catch {
    // The next picture begins anew.
    reader = undefined
    return undefined
  }
}

export const textReader: TextReader = { read: (path) => within(LONGEST_WAIT, read(path), undefined) }
