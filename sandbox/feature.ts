import type { IncomingHttpHeaders } from 'node:http'

import type { State } from './state.ts'

// What a file in `features/` is made of:
//
//   const wishes: string[] = []
//
//   const routes: Routes = {
//     'GET /user/wishes': (request, state) => {
//       requireUser(request)
//       return ok({ wishes: state.of(wishes) })
//     },
//     'DELETE /user/wishes/:id': …
//     'GET /pictures/*': (request) => … request.params.rest …
//   }
//
//   export default routes

export interface UploadedFile {
  field: string
  name: string
  type: string
  content: Buffer
}

export interface Request {
  method: string
  path: string
  /** The address that the caller used, up to the path. */
  origin: string
  /** What stands in the path for the route's `:name` and `*` (as `rest`). */
  params: Record<string, string>
  query: Record<string, string>
  headers: IncomingHttpHeaders
  body: Record<string, unknown>
  files: UploadedFile[]
  state: State
}

export interface Answer {
  status: number
  /** Sent as JSON, unless it is a text or bytes. */
  body?: unknown
  headers?: Record<string, string>
}

export type Handler = (request: Request, state: State) => Answer | Promise<Answer>
export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'
export type Routes = Record<`${Method} /${string}`, Handler>

/** A refusal can be returned, or thrown from deep inside. */
export class Refusal extends Error implements Answer {
  readonly status: number
  readonly body: unknown

  constructor(
    status: number,
    message: string,
    errors: { reason: string; message?: string; data?: object }[],
  ) {
    super(message)
    this.status = status
    this.body = { error: { code: status, message, errors } }
  }
}

/** The backend's answer: the data, wrapped as it wraps everything. */
export const ok = (data: unknown = { success: true }): Answer => ({ status: 200, body: { data } })

/** An answer without the backend's wrapping, as the gateway and the resource store give it. */
export const plain = (body: unknown, headers?: Record<string, string>): Answer => ({
  status: 200,
  body,
  headers,
})

/** The backend's refusal, with a reason such as "INVALID_OTP_ERROR(400004)". */
export const refuse = (status: number, reason: string, data?: object) =>
  new Refusal(status, reason, [{ reason, data }])

/** The named texts of the body; without one of them the request is refused. */
export function texts<Name extends string>({ body }: Request, ...names: Name[]) {
  const missing = names.filter((name) => typeof body[name] !== 'string' || body[name] === '')
  if (missing.length > 0) {
    throw new Refusal(400, `Missing in the request: ${missing.join(', ')}`, [
      { reason: 'MISSING_REQUIRED_FIELDS_OF_JOURNEY(400003)', data: { fields: missing } },
    ])
  }
  return body as Record<Name, string>
}

/** Data may hold addresses of the sandbox itself, which begin with "{origin}". */
export const withAddresses = <Data>(data: Data, { origin }: Request): Data =>
  JSON.parse(JSON.stringify(data).replaceAll('{origin}', origin)) as Data
