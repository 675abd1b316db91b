import { bundle } from '../bundle.ts'
import { CONSULTANT, EXTENSION_PASSWORD, extensions } from '../exchange.ts'
import { plain, type Request, type Routes, texts } from '../feature.ts'
import { html, page } from '../page.ts'

const TOKEN = 'call-centre'

/** The call centre's refusals are texts. */
const refusal = (status: number, error: string) => ({ status, body: { error } })

const isKnown = ({ headers }: Request) => headers.authorization === `Bearer ${TOKEN}`

let telephone: string | undefined

const script = html`<script>
  const state = document.getElementById('state')
  const about = document.getElementById('about')
  const [answer, hangUp] = document.querySelectorAll('button')
  const sound = new Audio()
  let call

  function show(text, canAnswer, canHangUp) {
    state.textContent = text
    answer.hidden = !canAnswer
    hangUp.hidden = !canHangUp
  }
  const telephone = new JsSIP.UA({
    sockets: [new JsSIP.WebSocketInterface(location.origin.replace('http', 'ws') + '/exchange')],
    uri: 'sip:${CONSULTANT}@' + location.host,
    password: '${EXTENSION_PASSWORD}',
    session_timers: false,
  })
  telephone.on('registered', () => show('Waiting for a call', false, false))
  telephone.on('disconnected', () => show('The exchange is not reached', false, false))
  telephone.on('newRTCSession', ({ session, request }) => {
    if (call && !call.isEnded()) return session.terminate({ status_code: 486 })
    call = session
    const names = ['process-id', 'product-id', 'product-product-name', 'product-insurer-name']
    about.textContent = names.map((name) => name + ': ' + request.getHeader('X-TAV-' + name)).join('\\n')
    show('A customer is calling', true, true)
    const end = () => show('The call has ended', false, false)
    session.on('accepted', () => show('Talking', false, true))
    session.on('ended', end)
    session.on('failed', end)
    session.on('peerconnection', ({ peerconnection }) => {
      peerconnection.addEventListener('track', ({ streams }) => {
        sound.srcObject = streams[0]
        sound.play()
      })
    })
  })
  answer.onclick = () => call.answer({ mediaConstraints: { audio: true, video: false } })
  hangUp.onclick = () => call.terminate()
  telephone.start()
</script>`

const routes: Routes = {
  'POST /v2/auth/token': (request) => {
    texts(request, 'api_key')
    return plain({ data: { token: TOKEN } })
  },

  'POST /v3/extension': (request, state) => {
    if (!isKnown(request)) return refusal(401, 'token is invalid')
    const { extension, password } = texts(request, 'extension', 'password')
    if (state.of(extensions)[extension]) return refusal(400, 'extension is existed')
    state.of(extensions)[extension] = password
    return plain({ data: { extension } })
  },

  'POST /v1/tav/webhook/log-customer-data': (request) =>
    isKnown(request) ? plain({ message: 'success' }) : refusal(401, 'token is invalid'),

  'GET /sandbox/telephone.js': () =>
    plain((telephone ??= bundle('jssip', 'JsSIP')), { 'content-type': 'text/javascript; charset=utf-8' }),

  'GET /sandbox/consultant': () =>
    page(
      'A consultant’s telephone',
      html`<section>
          <h2 id="state">Connecting</h2>
          <pre id="about"></pre>
          <button hidden>Answer</button>
          <button hidden>Hang up</button>
        </section>
        <script src="/sandbox/telephone.js"></script>
        ${script}`,
      'narrow',
    ),
}

export default routes
