/*
 * Translates between Node's HTTP messages and the sandbox's own requests and answers.
 * `readRequest` parses the address first and then the content, as a form or as JSON, and throws a
 * `Refusal` with a status for what it can't accept. `send` goes the other way: it turns a body
 * into bytes, picks a content type, and compresses where the client allows it and the size makes
 * it worthwhile. Compressed bytes are remembered for as long as their source buffer lives.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

import { type Answer, Refusal, type Request, type UploadedFile } from './feature.ts'
import type { State } from './state.ts'

type Content = Pick<Request, 'body' | 'files'>

async function readForm(bytes: Buffer, type: string): Promise<Content> {
  const form = await new Response(new Uint8Array(bytes), { headers: { 'content-type': type } }).formData()
  const entries = form as unknown as Iterable<[string, string | File]>
  const body: Content['body'] = {}
  const files: UploadedFile[] = []
  for (const [field, value] of entries) {
    // A text field sent twice keeps its last value, while files of the same field are all kept.
    if (typeof value === 'string') body[field] = value
    else {
      const content = Buffer.from(await value.arrayBuffer())
      files.push({ field, name: value.name, type: value.type, content })
    }
  }
  return { body, files }
}

const MB = 1024 * 1024
const LIMIT = 20 * MB

/** What is too large is refused unread; where nobody said its size, only as much as that is kept. */
async function readBytes(incoming: IncomingMessage) {
  const tooLarge = () => new Refusal(413, `Send no more than ${LIMIT / MB} MB.`, [])
  // Without a declared length this compares NaN, which is never larger, so the count below has to
  // decide.
  if (Number(incoming.headers['content-length']) > LIMIT) throw tooLarge()
  const parts: Buffer[] = []
  let size = 0
  for await (const part of incoming as AsyncIterable<Buffer>) {
    size += part.length
    // Past the limit the loop goes on reading but keeps nothing more. Leaving it early would
    // destroy the stream before the refusal could be answered.
    if (size <= LIMIT) parts.push(part)
  }
  if (size > LIMIT) throw tooLarge()
  return Buffer.concat(parts)
}

async function readContent(incoming: IncomingMessage): Promise<Content> {
  const bytes = await readBytes(incoming)
  const type = incoming.headers['content-type'] ?? ''
  // An empty body is no error, though `JSON.parse` would throw on it.
  if (bytes.length === 0) return { body: {}, files: [] }
  try {
    if (type.startsWith('multipart/form-data')) return await readForm(bytes, type)
    // A body of `null` becomes an empty object, too, so that readers can look up fields.
    return { body: JSON.parse(bytes.toString()) ?? {}, files: [] }
  } catch {
    throw new Refusal(400, `The content can't be read as ${type || 'JSON'}.`, [])
  }
}

export async function readRequest(incoming: IncomingMessage, state: State): Promise<Request> {
  const { method = 'GET', headers, url = '/' } = incoming
  const address = URL.parse(url, `http://${headers.host}`)
  if (!address) throw new Refusal(400, `The address "${url}" can't be read.`, [])
  return {
    // Asks for the headers of what a GET would bring.
    method: method === 'HEAD' ? 'GET' : method,
    path: address.pathname,
    origin: address.origin,
    params: {},
    query: Object.fromEntries(address.searchParams),
    headers,
    state,
    ...(await readContent(incoming)),
  }
}

const compressors = {
  // Brotli's default quality is 11, its slowest; 5 gives up some size for speed while a client
  // waits.
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
}
type Encoding = keyof typeof compressors

/**
 * Tested from the start only, so a type followed by "; charset=utf-8" still matches.
 */
const COMPRESSIBLE = /^(text\/|application\/(json|javascript)|image\/svg|font\/ttf)/
const WORTH_COMPRESSING = 1024

// Files of the web app are compressed once; their bytes stay the same object.
const compressed = new WeakMap<Buffer, Partial<Record<Encoding, Promise<Buffer>>>>()

function compress(bytes: Buffer, encoding: Encoding) {
  const known = compressed.get(bytes) ?? {}
  compressed.set(bytes, known)
  // The promise is kept rather than its result, so requests that arrive during the compression
  // share it instead of starting another.
  return (known[encoding] ??= compressors[encoding](bytes))
}

/**
 * The order matters: a buffer must be caught before the last line, which would write it as JSON.
 * `null` does get there and is sent as "null".
 */
function toBytes(body: unknown): [bytes: Buffer, type: string] {
  if (body === undefined) return [Buffer.alloc(0), 'text/plain']
  if (Buffer.isBuffer(body)) return [body, 'application/octet-stream']
  if (typeof body === 'string') return [Buffer.from(body), 'text/plain; charset=utf-8']
  return [Buffer.from(JSON.stringify(body)), 'application/json']
}

export async function send(
  { status, body, headers }: Answer,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const [bytes, type] = toBytes(body)
  // The answer's own headers come last and win, provided their names are in lower case:
  // "Content-Type" would stand beside the default instead of replacing it.
  const sent: Record<string, string> = { 'content-type': type, 'cache-control': 'no-store', ...headers }

  const accepted = String(request.headers['accept-encoding'] ?? '')
  const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name))
  const isWorthIt = bytes.length >= WORTH_COMPRESSING && COMPRESSIBLE.test(sent['content-type'] ?? '')
  if (!encoding || !isWorthIt) {
    response.writeHead(status, { ...sent, 'content-length': bytes.length }).end(bytes)
    return
  }
  const smaller = await compress(bytes, encoding)
  // Spread last, so nothing above can replace the length of the smaller bytes. `vary` keeps caches
  // from giving them to a client that didn't accept this encoding.
  const compression = {
    'content-encoding': encoding,
    'content-length': smaller.length,
    vary: 'accept-encoding',
  }
  response.writeHead(status, { ...sent, ...compression }).end(smaller)
}
