import { addPhone } from '../push.ts'
import type { Connection } from '../sockets.ts'

/** Phones wait here for their messages. */
const push: Connection = (socket, query, state) => addPhone(query.get('token') ?? '', socket, state)

export default push
