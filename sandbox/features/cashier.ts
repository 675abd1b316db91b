import { checkAppAddress } from '../appAddress.ts'
import { findBill, openBills, payBill, takeMoney } from '../enrolment/bills.ts'
import { ok, type Routes, texts } from '../feature.ts'
import { html, page } from '../page.ts'

/** As the payment component on a phone reports them. */
const outcomes = { paid: 0, failed: -1, left: 2 }

const routes: Routes = {
  'POST /sandbox/payments': (request, state) => {
    const bill = findBill(texts(request, 'billId').billId, state)
    if (request.body.isSlow) takeMoney(bill, state)
    else payBill(bill, state)
    return ok()
  },

  /** Where somebody with a payment code pays: a counter, a wallet, another bank. */
  'GET /cashier': (_, state) =>
    page(
      'Bills to be paid',
      html`<section>
        ${openBills(state).map(
          ({ id, amount, method }) =>
            html`<p><a href="/cashier/${id}">${id}</a>: ${amount.toLocaleString('en')} đ, ${method}</p>`,
        )}
        ${openBills(state).length === 0 ? 'None.' : ''}
      </section>`,
      'narrow',
    ),

  'GET /counters': () =>
    page('Payment points', html`<section>Any counter takes the payment code.</section>`, 'narrow'),

  'GET /cashier/:billId': ({ params, query, origin }, state) => {
    if (query.return) checkAppAddress(query.return, origin)
    const bill = findBill(params.billId, state)
    return page(
      `${bill.amount.toLocaleString('en')} đ`,
      html`<p>This page stands in for the payment service. The bill is ${bill.id}.</p>
        <section data-bill="${bill.id}" data-return="${query.return ?? ''}">
          <button value="${outcomes.paid}">Pay<small>The policy is issued at once</small></button>
          <button value="${outcomes.paid}" name="slow">
            Pay<small>The insurer takes a moment to issue the policy</small>
          </button>
          <button value="${outcomes.failed}">Let the payment fail</button>
          <button value="${outcomes.left}">Leave without paying</button>
        </section>
        <script>
          addEventListener('click', async (event) => {
            const button = event.target.closest('button')
            if (!button) return
            let groupType = Number(button.value)
            const { bill, return: address } = document.querySelector('section').dataset
            if (groupType === 0) {
              const { ok } = await fetch('/sandbox/payments', {
                method: 'POST',
                body: JSON.stringify({ billId: bill, isSlow: button.name === 'slow' }),
              })
              // Nobody pays a bill that was given up meanwhile.
              if (!ok) groupType = ${outcomes.failed}
            }
            if (window.opener) window.opener.postMessage({ billId: bill, groupType }, location.origin)
            if (address) location.replace(address)
            else window.close()
          })
        </script>`,
      'narrow',
    )
  },
}

export default routes
