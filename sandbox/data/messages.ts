/*
 * Keeps the messages that the app shows, in English and Vietnamese, and makes those that depend on
 * a policy or a claim. Fixed texts are constants, checked against the common shape while their
 * exact keys stay known to the compiler. News of a refund is built by functions, since it names
 * the product and the policy. Two further functions take a finished message and return a copy with
 * a longer summary or page, so the constants stay unchanged and the two can be combined in either
 * order.
 */
import { dong } from '../text.ts'

/**
 * The place tells the language: 0 is English, 1 is Vietnamese. It is readonly because the
 * constants below are frozen by "as const", and a tuple that can be written to wouldn't accept
 * them.
 */
type InBoth = readonly [en: string, vi: string]

export interface Message {
  title: InBoth
  summary: InBoth
  /** HTML. */
  page: InBoth
  /**
   * A path without a file extension, such as product-banners/claim.
   */
  picture?: string
  /**
   * JavaScript for the page. One script serves both languages, so both pages need the elements
   * that it looks for: in the news, each has a span with the id days, where the script writes 7.
   * Without that span it would throw.
   */
  script?: string
}

/**
 * The path is what follows /reading/, and the words go in as they stand, so they must already be
 * valid HTML.
 */
const link = (path: string, words: string) => `<p><a href="/reading/${path}">${words}</a></p>`
/**
 * A press sends the message to the app around the web view; in a plain browser ReactNativeWebView
 * doesn't exist. The message is a command, three colons and its argument, as in copy:::DULICH10.
 * It stands in single quotes inside a double-quoted attribute, so it can contain neither kind of
 * quote.
 */
const button = (words: string, message: string) =>
  `<p><button onclick="ReactNativeWebView.postMessage('${message}')">${words}</button></p>`

/**
 * The words differ by language, the screen is the same. This has to stand above claimNews, whose
 * texts read it as soon as the module loads.
 */
const toClaims: InBoth = [
  button('See my claims', 'openDeepLink:::tavaro24://app/main/claims'),
  button('Xem yêu cầu bồi thường', 'openDeepLink:::tavaro24://app/main/claims'),
]

/** What is told of a claim, by how it stands with the insurer. */
export const claimNews = {
  WAITING_DOCUMENT: {
    title: ['Your insurer needs another document', 'Công ty bảo hiểm cần thêm chứng từ'],
    summary: ['Please add it to your claim.', 'Vui lòng bổ sung vào yêu cầu bồi thường.'],
    page: [
      `<p>Your claim goes on as soon as the document is there.</p>${toClaims[0]}`,
      `<p>Yêu cầu của bạn sẽ được xử lý tiếp ngay khi có đủ chứng từ.</p>${toClaims[1]}`,
    ],
  },
  REJECTED: {
    title: ['Your claim was refused', 'Yêu cầu bồi thường bị từ chối'],
    summary: ['The letter of the insurer tells why.', 'Lý do có trong thư của công ty bảo hiểm.'],
    page: [
      `<p>The letter is with your claim.</p>${toClaims[0]}`,
      `<p>Bạn có thể xem thư trong yêu cầu bồi thường.</p>${toClaims[1]}`,
    ],
  },
  APPROVED: {
    title: ['Your claim was approved', 'Yêu cầu bồi thường đã được duyệt'],
    summary: ['The insurer pays within a week.', 'Công ty bảo hiểm sẽ chi trả trong vòng một tuần.'],
    page: [
      `<p>The insurer pays within <b>a week</b>.</p>${toClaims[0]}`,
      `<p>Công ty bảo hiểm sẽ chi trả trong vòng <b>một tuần</b>.</p>${toClaims[1]}`,
    ],
  },
  DONE: {
    title: ['Your claim has been paid', 'Yêu cầu bồi thường đã được chi trả'],
    summary: [
      'The insurer has transferred the amount to your account.',
      'Công ty bảo hiểm đã chuyển tiền vào tài khoản của bạn.',
    ],
    page: [
      `<p>The money reaches your bank within <b>one working day</b>.</p>${link('claims', 'How a claim is worked out')}${toClaims[0]}`,
      `<p>Tiền sẽ về tài khoản của bạn trong <b>một ngày làm việc</b>.</p>${link('claims', 'Cách tính số tiền bồi thường')}${toClaims[1]}`,
    ],
    picture: 'product-banners/claim',
  },
  DONE_IN_CASH: {
    title: ['Your claim has been paid', 'Yêu cầu bồi thường đã được chi trả'],
    summary: ['You have received the amount in cash.', 'Bạn đã nhận tiền mặt.'],
    page: [
      `<p>The insurer has paid you in <b>cash</b>.</p>${link('claims', 'How a claim is worked out')}${toClaims[0]}`,
      `<p>Công ty bảo hiểm đã chi trả cho bạn bằng <b>tiền mặt</b>.</p>${link('claims', 'Cách tính số tiền bồi thường')}${toClaims[1]}`,
    ],
    picture: 'product-banners/claim',
  },
} as const satisfies Record<string, Message>

/**
 * Read only when a refund message is made, not while the module loads.
 */
const toCancelled: InBoth = [
  button('See my cancelled policies', 'openDeepLink:::tavaro24://app/main/polices/cancelled'),
  button('Xem hợp đồng đã hủy', 'openDeepLink:::tavaro24://app/main/polices/cancelled'),
]

/** What is told of a cancelled policy: `product` names it in both languages. */
export const refundNews = {
  // Each language takes its own half of the product, while the policy number is the same in both.
  // For a product ['Travel', 'Du lịch'] and the number P1, the summaries are "Travel, P1" and "Du
  // lịch, P1".
  cancelled: (product: InBoth, policyNumber: string): Message => ({
    title: ['Your policy was cancelled', 'Hợp đồng đã được hủy'],
    summary: [`${product[0]}, ${policyNumber}`, `${product[1]}, ${policyNumber}`],
    page: [
      `<p>${product[0]}, ${policyNumber}, has ended. The rest of its premium is paid back to you.</p>${toCancelled[0]}`,
      `<p>${product[1]}, ${policyNumber}, đã kết thúc. Phần phí còn lại sẽ được hoàn cho bạn.</p>${toCancelled[1]}`,
    ],
  }),
  // The amount comes as finished words for each language, unlike the plain numbers that
  // withAmounts takes.
  paid: (product: InBoth, policyNumber: string, amount: InBoth): Message => ({
    title: ['Your refund has been transferred', 'Tiền hoàn phí đã được chuyển'],
    summary: [
      `${amount[0]} for ${product[0]}, ${policyNumber}`,
      `${amount[1]} cho ${product[1]}, ${policyNumber}`,
    ],
    page: [
      `<p>We have transferred <b>${amount[0]}</b> for ${product[0]}, ${policyNumber}.</p>${toCancelled[0]}`,
      `<p>Chúng tôi đã chuyển <b>${amount[1]}</b> cho ${product[1]}, ${policyNumber}.</p>${toCancelled[1]}`,
    ],
  }),
}

/** The message, with what it is about at the head of its summary. */
export const about = ([en, vi]: InBoth, message: Message): Message => ({
  ...message,
  summary: [`${en}: ${message.summary[0]}`, `${vi}: ${message.summary[1]}`],
})

/** The message, with what is paid of a claim at the head of its page. */
export function withAmounts(message: Message, paid: number, claimed: number): Message {
  // Each number becomes a pair of texts, English first. The numbers aren't compared, so a payment
  // above the claim is told as it is. The new sentence goes before the old page, which stays
  // whole; a second call on the result would put another one on top.
  const [[paidEn, paidVi], [claimedEn, claimedVi]] = [dong(paid), dong(claimed)]
  return {
    ...message,
    page: [
      `<p>The insurer pays <b>${paidEn}</b> of the ${claimedEn} that you claimed.</p>${message.page[0]}`,
      `<p>Công ty bảo hiểm chi trả <b>${paidVi}</b> trên ${claimedVi} bạn yêu cầu.</p>${message.page[1]}`,
    ],
  }
}

/** A message of each kind, by its category. */
export const messages = {
  claims: claimNews.DONE,
  policy: {
    title: ['Your policy has been issued', 'Hợp đồng của bạn đã được phát hành'],
    summary: ['All its documents are in the app.', 'Toàn bộ tài liệu đã có trong ứng dụng.'],
    page: [
      `<p>Thank you for your trust. You are covered from the effective date on.</p>${button('See my policies', 'openDeepLink:::tavaro24://app/main/polices/active')}`,
      `<p>Cảm ơn bạn đã tin tưởng. Bảo hiểm có hiệu lực từ ngày ghi trên hợp đồng.</p>${button('Xem hợp đồng', 'openDeepLink:::tavaro24://app/main/polices/active')}`,
    ],
  },
  news: {
    title: ['10% off travel insurance', 'Giảm 10% bảo hiểm du lịch'],
    summary: ['Until the end of the month, for every destination.', 'Đến hết tháng, cho mọi điểm đến.'],
    page: [
      `<p>Enter the code when you pay. It holds for <span id="days"></span> more days.</p>${button('Copy DULICH10', 'copy:::DULICH10')}`,
      `<p>Nhập mã khi thanh toán. Ưu đãi còn <span id="days"></span> ngày.</p>${button('Sao chép DULICH10', 'copy:::DULICH10')}`,
    ],
    picture: 'product-banners/plane',
    script: "document.getElementById('days').textContent = '7'",
  },
  account: {
    title: ['A new phone was added', 'Thiết bị mới đã được thêm'],
    summary: ['Was it you? Otherwise call our hotline.', 'Nếu không phải bạn, vui lòng gọi tổng đài.'],
    page: [
      '<p>Somebody signed in to your account on another phone.</p>',
      '<p>Tài khoản của bạn vừa được đăng nhập trên một thiết bị khác.</p>',
    ],
  },
  system: {
    title: ['Maintenance on Sunday night', 'Bảo trì hệ thống đêm Chủ nhật'],
    summary: ['The app rests from 1:00 to 3:00.', 'Ứng dụng tạm ngưng từ 1:00 đến 3:00.'],
    page: [
      '<p>You can’t buy or claim during these two hours. The hotline is there for you.</p>',
      '<p>Bạn không thể mua bảo hiểm hay yêu cầu bồi thường trong hai giờ này. Tổng đài vẫn luôn sẵn sàng.</p>',
    ],
  },
} as const satisfies Record<string, Message>

/**
 * Follows the keys above, so a new category is added there alone. Had messages been declared as a
 * Record<string, Message> instead of checked with satisfies, this would be any string.
 */
export type MessageKind = keyof typeof messages
