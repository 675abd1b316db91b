import type { Routes } from '../feature.ts'
import { html, page } from '../page.ts'

const script = html`<script>
  const talk = document.getElementById('talk')
  const answers = [
    'Xin chào! Mình là Mai. Mình có thể giúp gì cho bạn? / Hello! I am Mai. How can I help?',
    'Mình đang kiểm tra, bạn chờ một chút nhé. / One moment, I am looking it up.',
    'Mọi thứ đều ổn. Bạn cần gì thêm không? / All is well. Is there anything else?',
  ]
  const say = (name, text) => {
    const line = document.createElement('p')
    line.innerHTML = '<small></small><br><span></span>'
    line.querySelector('small').textContent = name
    line.querySelector('span').textContent = text
    talk.append(line)
    line.scrollIntoView()
  }
  let count = 0
  const reply = () => say('Mai', answers[count++ % answers.length])
  reply()
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault()
    say('Bạn / You', event.target.text.value)
    event.target.reset()
    setTimeout(reply, 800)
  }
</script>`

const routes: Routes = {
  'GET /chat': ({ query }) =>
    page(
      'Tavaro24',
      html`<p><small>Customer ${query.customerId}</small></p>
        <section id="talk"></section>
        <form style="margin-top: 12px">
          <input name="text" class="wide" aria-label="Message" required />
          <button>Gửi / Send</button>
        </form>
        ${script}`,
      'narrow',
    ),
}

export default routes
