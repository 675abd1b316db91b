/*
 * Runs the HTTP server of the sandbox. A request is read, brings the state up to date, and is then
 * answered by a control, a page, a steered answer or a feature's handler; what is thrown on the
 * way is sent as a refusal. Each server has one State, shared by its requests and sockets. Started
 * directly, the module takes port and host from the environment.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'

import { cancelOverdue, settleBills } from './enrolment/bills.ts'
import { type Answer, Refusal, refuse, type Request } from './feature.ts'
import { readRequest, send } from './http.ts'
import { payRefunds } from './refunds.ts'
import { findRoute } from './routes.ts'
import { openSockets } from './sockets.ts'
import { State } from './state.ts'
import { note, takeSteered } from './steering.ts'
import { findPage } from './webApp.ts'

interface Options {
  /** 0 takes any free port. */
  port: number
  host: string
  /** Milliseconds since the epoch. */
  clock?: () => number
}

/** The answer to a request, or nothing when its connection is to be cut. */
async function answer(request: Request): Promise<Answer | undefined> {
  const { method, path, state } = request
  // What takes its time has happened by the time that anybody asks for anything.
  settleBills(state)
  cancelOverdue(state)
  payRefunds(state)
  const route = findRoute(method, path)
  const handle = () =>
    route
      ? route.handler({ ...request, params: route.params }, state)
      : new Refusal(404, `Nothing answers ${method} ${path}.`, [])
  // Controls skip the record and the steering, so a prepared answer can't block them and reading
  // them leaves no trace.
  if (path.startsWith('/sandbox')) return handle()

  // Only a path without a route can be a page. Pages leave before the record, too, and use up no
  // steered answer.
  const page = route ? undefined : findPage(request)
  if (page) return page

  // Noted before the delay and the cut, so requests that get no answer are on record as well.
  note(request, state)
  const steered = takeSteered(request, state)
  if (steered?.delay) await wait(steered.delay)
  // The handler has not run by now, so a cut request changes nothing beyond the updates above.
  if (steered?.cut) return undefined
  if (!steered) return handle()
  const { status, body, headers } = steered
  // A steered status or body replaces the handler altogether, and with it any change it would have
  // made.
  if (status !== undefined || body !== undefined) return { status: status ?? 200, body, headers }
  const real: Answer = await handle()
  // Steered headers come last and win over real ones of the same name.
  return { ...real, headers: { ...real.headers, ...headers } }
}

function toRefusal(error: unknown) {
  if (error instanceof Refusal) return error
  // Comes from decoding the parameters of a path such as "/a/%E0", which is the caller's mistake
  // and not logged.
  if (error instanceof URIError) return new Refusal(400, error.message, [])
  console.error(error)
  return refuse(500, 'INTERNAL_SERVER_ERROR(500029)')
}

async function serve(incoming: IncomingMessage, outgoing: ServerResponse, state: State) {
  try {
    const answered = await answer(await readRequest(incoming, state))
    if (answered) await send(answered, incoming, outgoing)
    else incoming.socket.destroy()
  } catch (error) {
    await send(toRefusal(error), incoming, outgoing)
  }
}

/** Starts a sandbox with a memory of its own. */
export async function startSandbox({ port, host, clock = Date.now }: Options) {
  const state = new State(clock)
  const server = createServer((incoming, outgoing) => void serve(incoming, outgoing, state))
  const closeSockets = openSockets(server, state)
  // Settles with whichever comes first: listening, or an error such as a taken port. A port out of
  // range throws at once, which rejects the promise as well.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve))
  return {
    port: (server.address() as AddressInfo).port,
    // server.close waits for open connections, so these are ended here. closeAllConnections leaves
    // upgraded ones alone, hence the separate call for the sockets.
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve())
        server.closeAllConnections()
        closeSockets()
      }),
  }
}

const problems: Record<string, (port: number) => string> = {
  EADDRINUSE: (port) =>
    `Port ${port} is taken: stop what runs there, or choose another port, as in "PORT=${port + 1} npm start".`,
  ERR_SOCKET_BAD_PORT: () => 'PORT must be a number below 65536, as in "PORT=3000 npm start".',
  EACCES: (port) => `Port ${port} is not allowed: choose one above 1023, as in "PORT=3000 npm start".`,
}

async function run() {
  // An empty PORT counts as unset. Text that is no number becomes NaN, which listen refuses with
  // ERR_SOCKET_BAD_PORT.
  const wanted = Number(process.env.PORT || 3000)
  const host = process.env.HOST || '127.0.0.1'
  try {
    const { port } = await startSandbox({ port: wanted, host })
    console.log(`Tavaro24: http://localhost:${port}`)
    console.log(`Who can sign in, and the controls: http://localhost:${port}/sandbox`)
  } catch (error) {
    const problem = problems[(error as NodeJS.ErrnoException).code ?? '']
    // An error without an entry above is printed as it is.
    console.error(problem?.(wanted) ?? String(error))
    process.exit(1)
  }
}

// Tests import startSandbox without starting a server on the usual port.
if (import.meta.main) void run()
