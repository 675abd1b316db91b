/*
 * Writes the papers of a policy in English and Vietnamese side by side. A table gives each kind of
 * paper an ordered list of writers, and each writer turns the policy into one part with a heading
 * and sentences. policyPaper runs the list in order and hands the parts to toPaper with the
 * product's name and the language. The writers share no state, so a part depends on nothing but
 * the policy, its offer and fixed texts. A kind that the table lacks gives a paper without parts,
 * while a plan that is not found makes offerOf throw.
 */
import { covers, riders } from './data/catalogue/covers.ts'
import type { Text } from './data/catalogue/subCategories.ts'
import { labels } from './data/enrolment/labels.ts'
import { beginning, claim, cover, duties, type Part, toPaper } from './data/papers.ts'
import { fromLocalTime, type Policy } from './data/policies.ts'
import { chosenRiders, priceOf } from './enrolment/price.ts'
import { amountOf } from './gateway/benefits.ts'
import { accountValue } from './gateway/quotes.ts'
import { carrierNumberOf, offerOf } from './policies.ts'
import { dong } from './text.ts'

// What insurers write of a policy, and of an application before it is signed.

type Write = (policy: Policy) => Part

/**
 * A plain string serves both languages, as names, dates and sums do; a pair gives each language
 * its own words. The value ['A', 'B'] under the label for Plan gives 'Plan: A' and 'Gói bảo hiểm:
 * B'.
 */
const line = ([en, vi]: Text, value: Text | string): Text => {
  const [inEnglish, inVietnamese] = typeof value === 'string' ? [value, value] : value
  return [`${en}: ${inEnglish}`, `${vi}: ${inVietnamese}`]
}
/**
 * Works on the text alone, so no time zone can shift the day: '2025-03-09T00:00:00' becomes
 * '09/03/2025'.
 */
const dayIn = (time: string) => time.slice(0, 10).split('-').reverse().join('/')

/**
 * Takes the heading first and returns the writer, so that four papers can share these sentences
 * under different titles.
 */
const contract =
  (heading: Text): Write =>
  (policy) => {
    const { planNameEn = '', planNameVi = '' } = offerOf(policy).plan
    // A policy without a paid amount counts as paid in full. The line on discounts needs paid to
    // be below the premium: 450000 of 500000 shows it, 500000 of 500000 does not.
    const { premium, paid = premium } = policy
    return {
      heading,
      sentences: [
        line(['Number', 'Số'], carrierNumberOf(policy)),
        line(['Plan', 'Gói bảo hiểm'], [planNameEn, planNameVi]),
        line(['Policy holder', 'Chủ hợp đồng'], policy.holder.name),
        ...policy.insured.map(({ name }) => line(['Insured person', 'Người được bảo hiểm'], name)),
        line(['Insured period', 'Thời hạn bảo hiểm'], `${dayIn(policy.from)} - ${dayIn(policy.to)}`),
        line(['Sum insured', 'Số tiền bảo hiểm'], dong(policy.sumInsured)),
        line(['Premium', 'Phí bảo hiểm'], dong(premium)),
        ...(paid < premium ? [line(['Paid after discounts', 'Đã thanh toán sau ưu đãi'], dong(paid))] : []),
      ],
    }
  }

/**
 * The covers of the product go before those of its shelf, and the benefits of chosen riders follow
 * them. A benefit with a sum shows the amount worked out from the policy's sum insured; one
 * without is named alone.
 */
const benefits: Write = (policy) => {
  const { product, shelf } = offerOf(policy)
  const added = chosenRiders(policy.answers).flatMap((id) => riders[id]?.benefits ?? [])
  return {
    heading: ['What is included', 'Quyền lợi bảo hiểm'],
    sentences: [...covers[product.cover ?? shelf.cover], ...added].map(({ name, sum }) =>
      sum ? line(name, dong(amountOf(sum, policy.sumInsured))) : name,
    ),
  }
}

/** Only investments grow. */
const growth: Write = (policy) => {
  const offer = offerOf(policy)
  const price =
    offer.shelf.price === 'investment' && priceOf(offer, policy.answers, fromLocalTime(policy.from))
  // The period caps the forecast: with a period of 12, the years 5 and 10 remain. Without a price
  // the list is empty, which leaves a heading with no sentences.
  const years = price ? [5, 10, 15, 20].filter((year) => year <= price.period) : []
  return {
    heading: ['What the account may hold', 'Giá trị tài khoản dự kiến'],
    sentences: years.map((year) =>
      line([`After ${year} years`, `Sau ${year} năm`], price ? dong(accountValue(price, year)) : ''),
    ),
  }
}

/**
 * The phone number is shown in its local form, '+84912345678' as '0912345678'. A missing phone or
 * address leaves the label with nothing after it.
 */
const holder: Write = ({ holder: { name, dateOfBirth, nationalId, phone = '', address } }) => ({
  heading: ['Policy holder', 'Chủ hợp đồng'],
  sentences: [
    line(['Full name', 'Họ và tên'], name),
    line(['Date of birth', 'Ngày sinh'], dayIn(dateOfBirth)),
    line(['NID/Citizen Card', 'Số CMND/CCCD'], nationalId),
    line(['Phone number', 'Số điện thoại'], phone.replace('+84', '0')),
    line(['Address', 'Địa chỉ'], address ?? ''),
  ],
})

const companions: Write = ({ holder: { name: holderName }, insured }) => ({
  heading: ['Who else is insured', 'Những người được bảo hiểm khác'],
  sentences: insured
    .filter(({ name }) => name !== holderName)
    .map(({ name, dateOfBirth, nationalId }) => {
      // Empty parts are dropped before joining, so a person without a national id leaves no
      // trailing comma.
      const person = [name, dayIn(dateOfBirth), nationalId].filter(Boolean).join(', ')
      return [person, person]
    }),
})

const health: Write = ({ answers }) => ({
  heading: ['Health declaration', 'Khai báo sức khỏe'],
  sentences: ['questionnaire1', 'questionnaire2', 'questionnaire3'].flatMap((id) => {
    // Labels carry bold marks for the app, which have no place in these sentences.
    const [en = '', vi = ''] = (labels[id] ?? []).map((label) => label.replace(/<\/?b>/g, ''))
    const answer: Text = answers[id] === 'Y' ? ['Yes', 'Có'] : ['No', 'Không']
    // A question without an answer is left out, whereas an answer other than 'Y' reads as No.
    return answers[id] ? [[`${en} ${answer[0]}.`, `${vi} ${answer[1]}.`] as const] : []
  }),
})

/**
 * Wraps a fixed part as a writer, so that it can stand in the same list as those that read the
 * policy.
 */
const told =
  (part: Part): Write =>
  () =>
    part

/**
 * The order of each list is the order of the parts on the paper.
 */
const papers: Record<string, Write[]> = {
  policy: [
    contract(['Insurance certificate', 'Giấy chứng nhận bảo hiểm']),
    benefits,
    told(beginning),
    told(claim),
  ],
  illustration: [
    contract(['Illustration', 'Bảng minh họa quyền lợi']),
    benefits,
    growth,
    told(cover),
    told(beginning),
  ],
  application: [
    contract(['Application form', 'Giấy yêu cầu bảo hiểm']),
    holder,
    companions,
    health,
    told(duties),
  ],
  employees: [contract(['Insured employees', 'Nhân viên được bảo hiểm']), companions, benefits, told(claim)],
}

/** One of the papers of a policy. */
export const policyPaper = (kind: string, policy: Policy, language?: string) =>
  toPaper(
    offerOf(policy).product.name,
    (papers[kind] ?? []).map((write) => write(policy)),
    language,
  )
