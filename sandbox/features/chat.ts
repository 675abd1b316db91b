import type { Routes } from '../feature.ts'
import { html, page } from '../page.ts'

const looks = html`<style>
  #talk {
    display: grid;
    gap: 8px;
    justify-items: start;
  }
  #talk p {
    max-width: 80%;
    margin: 0;
    padding: 8px 12px;
    border-radius: 16px 16px 16px 4px;
    background: #fff2e9;
  }
  #talk .own {
    justify-self: end;
    border-radius: 16px 16px 4px;
    background: #ffdec1;
  }
  form {
    margin-top: 12px;
    flex-wrap: nowrap;
  }
  form input {
    flex: 1;
    min-width: 0;
  }
  main.narrow form button {
    width: auto;
    margin: 0;
    white-space: nowrap;
  }
</style>`

const script = html`<script>
  const talk = document.getElementById('talk')
  const answers = [
    'Xin chào! Mình là Mai. Mình có thể giúp gì cho bạn? / Hello! I am Mai. How can I help?',
    'Mình đang kiểm tra, bạn chờ một chút nhé. / One moment, I am looking it up.',
    'Mọi thứ đều ổn. Bạn cần gì thêm không? / All is well. Is there anything else?',
  ]
  const say = (text, look = '') => {
    const line = document.createElement('p')
    line.className = look
    line.textContent = text
    talk.append(line)
    line.scrollIntoView()
  }
  let count = 0
  const reply = () => say(answers[count++ % answers.length])
  reply()
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault()
    say(event.target.text.value, 'own')
    event.target.reset()
    setTimeout(reply, 800)
  }
</script>`

const routes: Routes = {
  'GET /chat': ({ query }) =>
    page(
      'Tavaro24',
      html`${looks}
        <p><small>Customer ${query.customerId}</small></p>
        <section id="talk"></section>
        <form>
          <input name="text" aria-label="Message" required />
          <button>Gửi / Send</button>
        </form>
        ${script}`,
      'narrow',
      'vi',
    ),
}

export default routes
