import type { IncomingMessage, Server } from 'node:http'

import { type WebSocket, WebSocketServer } from 'ws'

import { loadAll } from './modules.ts'
import type { State } from './state.ts'

/** A lasting connection; its address is the name of its file in `connections/`. */
export type Connection = (socket: WebSocket, query: URLSearchParams, state: State) => void

const connections = new Map(loadAll<Connection>('connections'))

/** Takes what comes in to stay; answers how to send everybody away. */
export function openSockets(server: Server, state: State) {
  const sockets = new WebSocketServer({ noServer: true })
  server.on('upgrade', (request: IncomingMessage, stream, head) => {
    const address = URL.parse(request.url ?? '', 'ws://sandbox')
    const connection = connections.get(address?.pathname.slice(1) ?? '')
    if (!address || !connection) return stream.destroy()
    sockets.handleUpgrade(request, stream, head, (socket) => {
      socket.on('error', () => {})
      connection(socket, address.searchParams, state)
    })
  })
  return () => sockets.clients.forEach((socket) => socket.terminate())
}
