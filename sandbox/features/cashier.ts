import { checkAppAddress } from '../appAddress.ts'
import { findBill, payBill } from '../enrolment/bills.ts'
import { ok, type Routes, texts } from '../feature.ts'
import { html, page } from '../page.ts'

/** As the payment component on a phone reports them. */
const outcomes = { paid: 0, failed: -1, left: 2 }

const routes: Routes = {
  'POST /sandbox/payments': (request, state) => {
    payBill(findBill(texts(request, 'billId').billId, state), state)
    return ok()
  },

  'GET /cashier/:billId': ({ params, query, origin }, state) => {
    if (query.return) checkAppAddress(query.return, origin)
    const bill = findBill(params.billId, state)
    return page(
      `${bill.amount.toLocaleString('en')} đ`,
      html`<p>This page stands in for the payment service. The bill is ${bill.id}.</p>
        <section data-bill="${bill.id}" data-return="${query.return ?? ''}">
          <button value="${outcomes.paid}">Pay<small>The policy is issued at once</small></button>
          <button value="${outcomes.failed}">Let the payment fail</button>
          <button value="${outcomes.left}">Leave without paying</button>
        </section>
        <script>
          addEventListener('click', async (event) => {
            const button = event.target.closest('button')
            if (!button) return
            const groupType = Number(button.value)
            const { bill, return: address } = document.querySelector('section').dataset
            if (groupType === 0) {
              await fetch('/sandbox/payments', { method: 'POST', body: JSON.stringify({ billId: bill }) })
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
