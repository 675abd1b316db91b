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
    page(
      'Điểm thu hộ / Payment points',
      html`<section>
        <p>Mọi điểm thu hộ đều nhận mã thanh toán.</p>
        <p lang="en">Any counter takes the payment code.</p>
      </section>`,
      'narrow',
      'vi',
    ),

  'GET /cashier/:billId': ({ params, query, origin }, state) => {
    if (query.return) checkAppAddress(query.return, origin)
    const bill = findBill(params.billId, state)
    return page(
      `${bill.amount.toLocaleString('en')} đ`,
      html`<p>Trang này thay cho dịch vụ thanh toán. Mã thanh toán: ${bill.id}.</p>
        <p lang="en">This page stands in for the payment service. The bill is ${bill.id}.</p>
        <section data-bill="${bill.id}" data-return="${query.return ?? ''}">
          <button value="${outcomes.paid}">
            Thanh toán / Pay<small>Hợp đồng được cấp ngay / The policy is issued at once</small>
          </button>
          <button value="${outcomes.paid}" name="slow">
            Thanh toán / Pay
            <small>Hợp đồng được cấp sau ít phút / The insurer takes a moment to issue the policy</small>
          </button>
          <button value="${outcomes.failed}">Thanh toán thất bại / Let the payment fail</button>
          <button value="${outcomes.left}">Không thanh toán / Leave without paying</button>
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
      'vi',
    )
  },
}

export default routes
