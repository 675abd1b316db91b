import { reachAt, userByPhone } from '../accounts.ts'
import { type MessageKind, messages } from '../data/messages.ts'
import { users } from '../data/users.ts'
import { ok, Refusal, type Routes, texts } from '../feature.ts'
import { tap, tellUser } from '../push.ts'

const routes: Routes = {
  // What a phone would tell its partners; the list of requests shows it. Newcomers are first reached by that.
  'POST /partners/:name': ({ body }, state) => {
    const { profile, pushToken } = body as { profile?: { UserId?: string }; pushToken?: string }
    const user = profile && state.of(users).find(({ id }) => id === profile.UserId)
    if (user && pushToken) reachAt(pushToken, user, state)
    return ok()
  },

  // Sends a message of a kind, whose members can be replaced by others of the body.
  'POST /sandbox/messages': (request, state) => {
    const { phone } = texts(request, 'phone')
    const { kind = 'claims', phone: _, ...members } = request.body as Record<string, string>
    const user = userByPhone(phone.replace(/^0/, '+84'), state)
    if (!user?.deviceToken) throw new Refusal(404, 'Nobody is signed in with this number.', [])
    if (!(kind in messages)) throw new Refusal(400, `Kinds are ${Object.keys(messages).join(', ')}.`, [])
    tellUser(user, kind as MessageKind, state, members)
    return ok()
  },

  'POST /sandbox/messages/tap': ({ body }, state) => {
    if (!tap(body.id, state)) throw new Refusal(404, 'That phone is not reached.', [])
    return ok()
  },
}

export default routes
