import type { Paper } from '../paper.ts'
import { conditionsOf } from './catalogue/conditions.ts'
import type { Offer } from './catalogue/plans.ts'
import type { Text } from './catalogue/subCategories.ts'
import { documents } from './documents.ts'
import type { Policy } from './policies.ts'

interface Part {
  heading: Text
  sentences: Text[]
}

const cover: Part = {
  heading: ['What the insurer pays', 'Công ty bảo hiểm chi trả những gì'],
  sentences: [
    [
      'The insurer pays for what the policy names, up to the sum insured.',
      'Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm.',
    ],
    [
      'Benefits with a limit of their own are paid up to that limit, however often they are used.',
      'Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó, dù sử dụng bao nhiêu lần.',
    ],
    [
      'What another insurer has paid already is not paid a second time.',
      'Phần đã được công ty bảo hiểm khác chi trả sẽ không được chi trả lần nữa.',
    ],
  ],
}
const beginning: Part = {
  heading: ['When cover begins and ends', 'Thời điểm bắt đầu và kết thúc'],
  sentences: [
    [
      'The policy counts from the moment that it names, once the premium is paid.',
      'Hợp đồng có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ.',
    ],
    [
      'You can cancel it at any time. The premium for the time that is left is paid back.',
      'Bạn có thể hủy hợp đồng bất cứ lúc nào và nhận lại phí cho thời gian còn lại.',
    ],
    [
      'Whoever renews in time goes on without a gap, and without waiting again.',
      'Nếu tái tục đúng hạn, bảo hiểm được tiếp nối và không phải chờ lại từ đầu.',
    ],
  ],
}
const claim: Part = {
  heading: ['How to claim', 'Cách yêu cầu bồi thường'],
  sentences: [
    [
      'Open the policy in the app, press “Make a claim” and tell what has happened.',
      'Mở hợp đồng trong ứng dụng, chọn yêu cầu bồi thường và cho biết sự việc.',
    ],
    [
      'Photograph every page of your documents. Keep the originals until the money is there.',
      'Chụp từng trang chứng từ và giữ bản gốc cho đến khi nhận được tiền.',
    ],
    [
      'The insurer answers within five working days, and pays within ten more.',
      'Công ty bảo hiểm trả lời trong năm ngày làm việc và chi trả trong mười ngày tiếp theo.',
    ],
  ],
}
const duties: Part = {
  heading: ['What you take care of', 'Trách nhiệm của bạn'],
  sentences: [
    [
      'Answer all questions truthfully: the insurer relies on them.',
      'Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó.',
    ],
    [
      'Tell us when your address or your phone number changes.',
      'Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi.',
    ],
  ],
}
const data: Part = {
  heading: ['Your data', 'Dữ liệu của bạn'],
  sentences: [
    [
      'The insurer keeps your data as long as the policy runs, and afterwards as long as the law asks for.',
      'Dữ liệu được lưu trong thời gian hợp đồng có hiệu lực và sau đó theo quy định của pháp luật.',
    ],
    [
      'You may see your data, correct them or have them deleted at any time.',
      'Bạn có thể xem, chỉnh sửa hoặc yêu cầu xóa dữ liệu của mình bất cứ lúc nào.',
    ],
  ],
}

const say = (parts: Part[], place: 0 | 1) =>
  parts.map(({ heading, sentences }) => ({
    heading: heading[place],
    sentences: sentences.map((sentence) => sentence[place]),
  }))

const placeOf = (language: string) => (language === 'vi' ? 1 : 0)

const waitingOf = ({ product, shelf }: Offer): Part => ({
  heading: ['Waiting periods', 'Thời gian chờ'],
  sentences: conditionsOf(product.cover ?? shelf.cover).waiting.map(({ name, about }) => [
    `${about[0].replace('\n', ' ')}: ${name[0]}.`,
    `${about[1].replace('\n', ' ')}: ${name[1]}.`,
  ]),
})
const exclusionsOf = ({ product, shelf }: Offer): Part => ({
  heading: ['What is not covered', 'Những gì không được bảo hiểm'],
  sentences: conditionsOf(product.cover ?? shelf.cover).exclusions.map(([en, vi]) => [`${en}.`, `${vi}.`]),
})

const partsOf: Record<string, (offer: Offer) => Part[]> = {
  TermsAndConditions: (offer) => [
    cover,
    beginning,
    waitingOf(offer),
    exclusionsOf(offer),
    claim,
    duties,
    data,
  ],
  ClaimGuide: () => [claim, duties],
  Exclusions: (offer) => [exclusionsOf(offer), waitingOf(offer)],
}

/** One of the documents of a product. */
export function productPaper(offer: Offer, name: string, language: string): Paper | undefined {
  const [document, parts] = [documents[name], partsOf[name]]
  const place = placeOf(language)
  if (!document || !parts) return undefined
  return {
    title: `${offer.product.name[place]}: ${document.name[place].toLowerCase()}`,
    parts: say(parts(offer), place),
  }
}

const dayIn = (time: string) => time.slice(0, 10).split('-').reverse().join('/')

/** The certificate of a policy. */
export function policyPaper(
  policy: Policy,
  number: string,
  { plan, product }: Offer,
  language: string,
): Paper {
  const place = placeOf(language)
  const dong = (amount: number) => `${amount.toLocaleString(place ? 'vi' : 'en')} đ`
  const facts: Part = {
    heading: ['Certificate', 'Giấy chứng nhận bảo hiểm'],
    sentences: [
      [`Policy number: ${number}`, `Số hợp đồng: ${number}`],
      [`Plan: ${plan.planNameEn}`, `Gói bảo hiểm: ${plan.planNameVi}`],
      [`Policy holder: ${policy.holder.name}`, `Chủ hợp đồng: ${policy.holder.name}`],
      ...policy.insured.map(({ name }): Text => [`Insured person: ${name}`, `Người được bảo hiểm: ${name}`]),
      [
        `Insured from ${dayIn(policy.from)} to ${dayIn(policy.to)}`,
        `Thời hạn bảo hiểm: từ ${dayIn(policy.from)} đến ${dayIn(policy.to)}`,
      ],
      [`Sum insured: ${dong(policy.sumInsured)}`, `Số tiền bảo hiểm: ${dong(policy.sumInsured)}`],
      [`Premium: ${dong(policy.premium)}`, `Phí bảo hiểm: ${dong(policy.premium)}`],
    ],
  }
  return { title: product.name[place], parts: say([facts, cover, beginning, claim], place) }
}

const titles: Record<string, Text> = {
  illustration: ['Illustration', 'Minh họa quyền lợi'],
  'term-life': ['Illustration', 'Minh họa quyền lợi'],
  'term-life-form': ['Application form', 'Giấy yêu cầu bảo hiểm'],
  'insurance-illustration-UVL': ['Illustration', 'Minh họa quyền lợi'],
  'insurance-application-UVL': ['Application form', 'Giấy yêu cầu bảo hiểm'],
  'insurance-application': ['Application form', 'Giấy yêu cầu bảo hiểm'],
  'insurance-certificate': ['Certificate', 'Giấy chứng nhận bảo hiểm'],
  employees: ['Insured employees', 'Danh sách nhân viên được bảo hiểm'],
  'claim-denial-letter': ['Your claim is refused', 'Từ chối bồi thường'],
  'claim-approval-letter': ['Your claim is approved', 'Chấp thuận bồi thường'],
  'insurance-claim-form': ['Insurance claim form', 'Giấy yêu cầu bồi thường'],
  'accident-report': ['Accident report', 'Bản tường trình tai nạn'],
}

const signature: Part = {
  heading: ['Signature', 'Chữ ký'],
  sentences: [['Place and day: ____________________', 'Nơi, ngày: ____________________']],
}
/** What papers about a claim say. */
const ofClaims: Record<string, Part[]> = {
  'claim-denial-letter': [
    {
      heading: ['Why we don’t pay', 'Lý do không chi trả'],
      sentences: [
        [
          'What was claimed for isn’t among the benefits of the policy.',
          'Khoản yêu cầu không thuộc quyền lợi của hợp đồng.',
        ],
      ],
    },
    {
      heading: ['If you disagree', 'Nếu bạn không đồng ý'],
      sentences: [
        [
          'Call us within 30 days. We look at the claim again, with whatever you add to it.',
          'Hãy gọi cho chúng tôi trong vòng 30 ngày để được xem xét lại cùng chứng từ bổ sung.',
        ],
      ],
    },
  ],
  'claim-approval-letter': [
    {
      heading: ['What we pay', 'Khoản chi trả'],
      sentences: [
        [
          'We pay the amount that stands with your claim, in the way that you have chosen.',
          'Chúng tôi chi trả số tiền ghi trong yêu cầu bồi thường, theo hình thức bạn đã chọn.',
        ],
        [
          'Please keep the originals of your documents: we may ask for them.',
          'Vui lòng giữ bản gốc chứng từ vì chúng tôi có thể cần đến.',
        ],
      ],
    },
  ],
  'insurance-claim-form': [
    {
      heading: ['Whom the claim is for', 'Người được bảo hiểm'],
      sentences: [
        ['Full name: ____________________', 'Họ và tên: ____________________'],
        ['Policy number: ____________________', 'Số hợp đồng: ____________________'],
      ],
    },
    {
      heading: ['What is claimed', 'Nội dung yêu cầu'],
      sentences: [
        ['Diagnosis: ____________________', 'Chẩn đoán: ____________________'],
        ['Amount: ____________________', 'Số tiền: ____________________'],
      ],
    },
    signature,
  ],
  'accident-report': [
    {
      heading: ['The accident', 'Tai nạn'],
      sentences: [
        ['Day, time and place: ____________________', 'Ngày, giờ và nơi xảy ra: ____________________'],
        ['How it happened: ____________________', 'Diễn biến: ____________________'],
        ['Witnesses: ____________________', 'Người làm chứng: ____________________'],
      ],
    },
    signature,
  ],
}

/** Stands for any other document. */
export function generalPaper(name: string, language: string): Paper {
  const place = placeOf(language)
  return {
    title: (titles[name] ?? ['Insurance document', 'Tài liệu bảo hiểm'])[place],
    parts: say(ofClaims[name] ?? [cover, beginning, claim, duties, data], place),
  }
}
