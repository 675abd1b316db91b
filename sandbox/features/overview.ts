/*
 * Renders the control page of the sandbox, which shows its state and holds the forms that steer
 * it. Small functions turn one part of the state each into a piece of HTML, and the route puts the
 * pieces together anew for each request. The script in the page sends a form as JSON to the route
 * it names, then fetches the page again, as it also does every two seconds. Only the element with
 * the ID "live" is replaced, and only if its content differs, so the controls outside it keep what
 * was typed.
 */
import { userByPhone } from '../accounts.ts'
import { statusOf } from '../claims/record.ts'
import { lastCodes } from '../codes.ts'
import { agents, supervisors } from '../data/agents.ts'
import { type Claim, claims } from '../data/claims/claims.ts'
import { labels } from '../data/enrolment/labels.ts'
import { journeys } from '../data/journeys.ts'
import { type Lead, leads } from '../data/leads.ts'
import { messages } from '../data/messages.ts'
import { promoCodes } from '../data/promoCodes.ts'
import { gifts } from '../data/promotions.ts'
import { type User, users } from '../data/users.ts'
import { verdictNames } from '../enrolment/appraisals.ts'
import { openBills } from '../enrolment/bills.ts'
import { applicationStageOf } from '../enrolment/stage.ts'
import type { Routes } from '../feature.ts'
import { cards } from '../identityCards.ts'
import { html, page } from '../page.ts'
import { policiesOf, renewalOf } from '../policies.ts'
import { invitedBy } from '../referrals.ts'
import { sent } from '../push.ts'
import { refundOf } from '../refunds.ts'
import type { State } from '../state.ts'
import { received } from '../steering.ts'

const SHOWN_REQUESTS = 12
const SHOWN_MESSAGES = 5

const HOUR = 3_600_000
/**
 * Labels of the clock buttons with their offsets in milliseconds, sent as "ahead" to
 * /sandbox/clock. A quarter of an hour is 900,000, and 0 takes the clock back to the present.
 */
const clocks = {
  Now: 0,
  '15 minutes ahead': HOUR / 4,
  '1 day ahead': 24 * HOUR,
  '30 days ahead': 30 * 24 * HOUR,
  'A year ahead': 365 * 24 * HOUR,
}

/**
 * The status depends on the clock, so a claim can drop out of the undecided ones without anybody
 * deciding it.
 */
const isUndecided = (claim: Claim, state: State) => statusOf(claim, state) === 'SUBMITTED'
const nameOf = (userId: string, state: State) => state.of(users).find(({ id }) => id === userId)?.name

/**
 * Turns +84912345678 into 0912345678, the form in which the number is typed; a number without +84
 * stays as it is.
 */
const asTyped = (mobileNumber: string) => mobileNumber.replace('+84', '0')

/**
 * Puts together the last column of the people table from the user's own marks and from gifts,
 * claims, policies, refunds and invitations that belong to them.
 */
const aboutUser = (user: User, state: State) => {
  const {
    id,
    mpin,
    wrongMPins,
    hasBiometricLogin,
    kycCompleted,
    socialAccounts,
    isBoundToDevice,
    refusedUntilProved,
  } = user
  const policies = policiesOf(user, state)
  // Each entry is a text or falsy; the filter drops the falsy ones, so a user with nothing to tell
  // of gets an empty cell. The 5 has to agree with TRIES in mpin.ts, the count at which the right
  // mPIN stops working. Social accounts are shown by the part before the colon, so "network:123"
  // reads "network".
  return [
    mpin === '' && 'registration not finished',
    wrongMPins >= 5 && 'mPIN locked: recover it',
    hasBiometricLogin && 'signs in with biometrics',
    !kycCompleted && (refusedUntilProved ? 'must prove who they are before they buy' : 'profile incomplete'),
    !!state.of(gifts)[id]?.length && 'has a free policy to claim',
    state.of(claims).some(({ userId }) => userId === id) && 'has made claims',
    policies.some((policy) => renewalOf(policy, state)?.status === 'RENEWABLE') && 'has policies to renew',
    policies.some((policy) => refundOf(policy, state)) && 'gets money back for a cancelled policy',
    invitedBy(user, state).invitations.length > 0 && 'has invited friends',
    socialAccounts.length > 0 && `known to ${socialAccounts.map((name) => name.split(':')[0]).join(', ')}`,
    isBoundToDevice && 'bound to another phone: can not sign in here',
  ]
    .filter(Boolean)
    .join('; ')
}

const aboutLead = ({ policy, userData }: Lead) => {
  // A policy is mentioned before a company, because its national ID is what the tester has to
  // enter while registering.
  if (policy) return `the number stands on a policy: confirm the national ID ${policy.nationalId}`
  return userData.companyName ? `enrolled by ${userData.companyName}` : 'comes from the earlier app'
}

/**
 * A lead drops out as soon as a user has its number, so nobody is listed both as a user and as a
 * newcomer.
 */
const newcomers = (state: State) =>
  state.of(leads).filter(({ mobileNumber }) => !userByPhone(mobileNumber, state))

/**
 * Users come first with their mPIN, then the leads that can still register, whose mPIN cell is
 * empty.
 */
const people = (state: State) =>
  html` <table>
      <tr>
        <th>Name</th>
        <th>Phone</th>
        <th>mPIN</th>
        <th>To know</th>
      </tr>
      ${state.of(users).map(
        (user) =>
          html` <tr>
            <td>${user.name}</td>
            <td><code>${asTyped(user.mobileNumber)}</code></td>
            <td><code>${user.mpin}</code></td>
            <td>${aboutUser(user, state)}</td>
          </tr>`,
      )}
      ${newcomers(state).map(
        (lead) =>
          html` <tr>
            <td>${lead.userData.name}</td>
            <td><code>${asTyped(lead.mobileNumber)}</code></td>
            <td></td>
            <td>can register; ${aboutLead(lead)}</td>
          </tr>`,
      )}
    </table>
    <p>
      <small>
        Any other Vietnamese mobile number registers a new user, until the sandbox is reset or restarted. If
        the app still asks for such a user’s mPIN afterwards, choose “Login with another account”.
      </small>
    </p>`

const codes = (state: State) => {
  // This local "sent" hides the imported list of messages within the function; it holds pairs of
  // an address and its last code.
  const sent = Object.entries(lastCodes(state))
  if (sent.length === 0) return html`<small>None was sent yet.</small>`
  return html`<table>
    ${sent.map(
      ([address, code]) =>
        html`<tr>
          <td>${address}</td>
          <td><code>${code}</code></td>
        </tr>`,
    )}
  </table>`
}

const bills = (state: State) => {
  const open = openBills(state)
  if (open.length === 0) return html`<small>Nobody has to pay anything.</small>`
  // An amount of 1500000 is shown as 1,500,000 đ. A payment method without labels has no text to
  // show, which the optional chain allows for. The cashier opens in another tab, so this page
  // stays open and shows when the bill is gone.
  return html`<table>
    ${open.map(
      ({ id, amount, method }) =>
        html`<tr>
          <td><code>${id}</code></td>
          <td>${amount.toLocaleString('en')} đ</td>
          <td>${labels[method]?.[0]}</td>
          <td><a href="/cashier/${id}" target="_blank">Pay</a></td>
        </tr>`,
    )}
  </table>`
}

const appraisals = (state: State) => {
  // Only applications at the stage VERIFY wait for a verdict on their car; the rest have nothing
  // to decide here.
  const open = state.of(journeys).filter((journey) => applicationStageOf(journey) === 'VERIFY')
  if (open.length === 0) return html`<small>None.</small>`
  // One button for each verdict name. The script hands the pressed button to FormData, which is
  // how its value gets into the body next to the hidden process ID.
  return open.map(
    ({ processId, answers }) =>
      html`<form action="/sandbox/appraisals" data-method="POST">
        <input type="hidden" name="processId" value="${processId}" />
        ${answers.mrcPlateNumber}
        ${verdictNames.map((name) => html`<button name="verdict" value="${name}">${name}</button>`)}
      </form>`,
  )
}

const claimsAtInsurers = (state: State) => {
  // Both tests are needed: the stage keeps out claims that are still being filled in, and the
  // status keeps out those that are decided or wait for another document.
  const open = state.of(claims).filter((claim) => claim.stage === 'COMPLETED' && isUndecided(claim, state))
  if (open.length === 0) return html`<small>None.</small>`
  // Each claim gets two forms, because the amount is required and would hold up the objection
  // buttons if they shared its form. It also means that a request carries either an objection or
  // an amount.
  return open.map(
    ({ userId, processId }) =>
      html`<form action="/sandbox/claims" data-method="POST">
          <input type="hidden" name="processId" value="${processId}" />
          ${nameOf(userId, state)}
          <button name="objection" value="WAITING_DOCUMENT">Ask for a document again</button>
          <button name="objection" value="REJECTED">Refuse</button>
        </form>
        <form action="/sandbox/claims" data-method="POST">
          <input type="hidden" name="processId" value="${processId}" />
          <label>Pay <input name="amount" placeholder="500000" inputmode="numeric" required /></label>
          <button>Approve</button>
        </form>`,
  )
}

const notifications = (state: State) => {
  // Reads from the front of its list while requests reads from the end of its own, so the two rely
  // on lists that grow at opposite ends.
  const latest = state.of(sent).slice(0, SHOWN_MESSAGES)
  if (latest.length === 0) return html`<small>None was sent yet.</small>`
  return html`<form action="/sandbox/messages/tap" data-method="POST">
    ${latest.map(({ data }) => html`<button name="id" value="${data.id}">Tap “${data.nt}”</button>`)}
  </form>`
}

const requests = (state: State) => {
  // Takes the last 12, or all if there are fewer, and turns them round so that the latest stands
  // on top.
  const last = state.of(received).slice(-SHOWN_REQUESTS).toReversed()
  return html`<table>
      ${last.map(
        ({ method, path }) =>
          html`<tr>
            <td><code>${method} ${path}</code></td>
          </tr>`,
      )}
    </table>
    <p><a href="/sandbox/requests">All requests with their content</a></p>`
}

/**
 * Built once when the module loads, as nothing in it depends on the state. Field names are the
 * keys that the routes read from the body, so both have to change together. The script leaves out
 * empty fields and reads the others as JSON where it can: 500 becomes a number and true a boolean,
 * while /user/profile stays text. So does 0912345678, since JSON allows no leading zero.
 */
const controls = html` <form action="/sandbox/messages" data-method="POST">
    <label>Send a message to <input name="phone" placeholder="0912345678" required /></label>
    <label>Title <input name="nt" class="wide" placeholder="by its kind" /></label>
    ${Object.keys(messages).map((kind) => html`<button name="kind" value="${kind}">${kind}</button>`)}
  </form>
  <form action="/sandbox/answers" data-method="POST">
    <label>Next answer to <input name="path" class="wide" placeholder="/user/profile" required /></label>
    <label>Method <input name="method" placeholder="any" /></label>
    <label>Status <input name="status" placeholder="500" inputmode="numeric" /></label>
    <label>Body <input name="body" class="wide" placeholder="JSON" /></label>
    <label>Late by ms <input name="delay" inputmode="numeric" /></label>
    <label>Times <input name="times" placeholder="1" inputmode="numeric" /></label>
    <label>Cut off <input name="cut" type="checkbox" value="true" /></label>
    <button>Set</button>
  </form>
  <form action="/sandbox/remote-config" data-method="PATCH">
    <button name="isMaintained" value="true">Start maintenance</button>
    <button name="isMaintained" value="false">End maintenance</button>
    <a href="/remote-config">All published values</a>
  </form>
  <form action="/sandbox/clock" data-method="POST">
    ${Object.entries(clocks).map(
      ([name, ahead]) => html`<button name="ahead" value="${ahead}">${name}</button>`,
    )}
    <small
      >Moves the clock by which codes and sign-ins expire and applications lapse. Open the app anew
      afterwards.</small
    >
  </form>
  <form action="/sandbox/cancellations" data-method="POST">
    <label
      >Cancel policy <input name="policyNumber" placeholder="1100001" inputmode="numeric" required
    /></label>
    <button>Cancel</button>
    <small>As the hotline does; its holder gets money back.</small>
  </form>
  <form action="/sandbox/identity-card" data-method="POST">
    ${Object.keys(cards).map((card) => html`<button name="card" value="${card}">${card}</button>`)}
    <small>The identity card that is scanned from now on.</small>
  </form>
  <form action="/sandbox/reset" data-method="POST">
    <button>Reset everything</button>
  </form>`

// A form sends its fields as JSON; what changes by itself is fetched again and again.
const script = html`<script>
  const read = (text) => {
    try {
      return JSON.parse(text)
    } catch {
      return text
    }
  }
  const live = document.getElementById('live')
  const refresh = async () => {
    const answer = await fetch('/sandbox')
    const next = new DOMParser().parseFromString(await answer.text(), 'text/html').getElementById('live')
    if (next.innerHTML !== live.innerHTML) live.innerHTML = next.innerHTML
  }
  addEventListener('submit', async (event) => {
    event.preventDefault()
    const form = event.target
    const fields = [...new FormData(form, event.submitter)].filter(([, text]) => text !== '')
    const body = Object.fromEntries(fields.map(([name, text]) => [name, read(text)]))
    await fetch(form.action, { method: form.dataset.method, body: JSON.stringify(body) })
    form.reset()
    await refresh()
  })
  setInterval(refresh, 2000)
</script>`

/**
 * What changes with the state belongs inside the element "live", whose ID the script looks for; a
 * section placed outside it is shown as it was when the page was opened. Promotion codes, agents
 * and supervisors can stand outside because they come from fixed tables.
 */
const routes: Routes = {
  'GET /sandbox': (_, state) =>
    page(
      'The Tavaro24 sandbox',
      html`<a href="/">Open the app</a>, <a href="/sandbox/consultant" target="_blank">answer its calls</a>
        <div id="live">
          <h2>One-time codes</h2>
          <section>${codes(state)}</section>
          <h2>Who can sign in</h2>
          <section>${people(state)}</section>
          <h2>Bills</h2>
          <section>${bills(state)}</section>
          <h2>Cars to be appraised</h2>
          ${appraisals(state)}
          <h2>Claims to be decided</h2>
          ${claimsAtInsurers(state)}
          <h2>Notifications</h2>
          ${notifications(state)}
          <h2>Last requests</h2>
          <section>${requests(state)}</section>
        </div>
        <h2>To enter while buying</h2>
        <section>
          Promotion codes: ${Object.keys(promoCodes).join(', ')}. Agents: ${Object.keys(agents).join(', ')};
          confirmed by ${Object.keys(supervisors).join(', ')}. Motorbikes with a plate such as 59F1-1234 are
          too old to be insured.
        </section>
        <h2>Controls</h2>
        ${controls} ${script}`,
    ),
}

export default routes
