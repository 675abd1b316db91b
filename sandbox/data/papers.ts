/*
 * Puts together the texts of insurance documents from parts that are written in English and
 * Vietnamese. Some parts are constants shared by several documents, others are made from the
 * conditions of an offer. productPaper looks up the parts for a document of a product,
 * generalPaper those for a file that belongs to no policy, and both hand them with a title to
 * toPaper. There the language is chosen and the pairs become plain strings, so everything before
 * that step has to keep both languages.
 */
import type { Paper } from '../paper.ts'
import { conditionsOf } from './catalogue/conditions.ts'
import type { Offer } from './catalogue/plans.ts'
import type { Text } from './catalogue/subCategories.ts'
import { documents } from './documents.ts'
import { partnerHospitals } from './hospitals.ts'

/**
 * The same Part object can stand in several papers. toPaper only reads it and builds new objects,
 * and it has to stay that way, or one paper would change the text of the others.
 */
export interface Part {
  /**
   * Where both halves are equal, a paper in two languages prints the part once, in its Vietnamese
   * place. Equal halves therefore suit names only: the English sentences below such a heading are
   * left out too.
   */
  heading: Text
  /**
   * May be empty: toPaper then drops the part with its heading, so builders needn't check whether
   * they found anything.
   */
  sentences: Text[]
}

/**
 * Stands in the terms of every product, in the employee-care paper and in the paper for unknown
 * files, so its wording must hold for any kind of insurance.
 */
export const cover: Part = {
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
/**
 * Goes wherever cover goes, right after it.
 */
export const beginning: Part = {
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
/**
 * Also makes up the claim guides, together with duties. Its five and ten working days add up to
 * the 15 that the claims page in pages.ts tells.
 */
export const claim: Part = {
  heading: ['How to claim', 'Cách yêu cầu bồi thường'],
  sentences: [
    [
      'Open the policy in the app, press “Make a Claim” and tell what has happened.',
      'Mở hợp đồng trong ứng dụng, chọn “Yêu cầu bồi thường” và cho biết sự việc.',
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
/**
 * Follows claim in both claim guides and in the terms, but the employee-care paper goes without
 * it.
 */
export const duties: Part = {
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
/**
 * Closes the terms, the consent paper and the paper for unknown files. Its second sentence stands
 * word for word on the privacy page in pages.ts, so a change of that promise belongs in both.
 */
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

/** In one language, or in both where nobody tells which one is read. */
export function toPaper(title: Text, parts: readonly Part[], language?: string): Paper {
  // Indexes into each pair: 'vi' gives [1], any other language gives [0], so an unknown one is
  // read in English. Without a language it is [1, 0], Vietnamese before English.
  const places = language ? [language === 'vi' ? 1 : 0] : [1, 0]
  // Done before the languages are split, so a heading without sentences is missing from both
  // halves, as when a cover has no waiting periods.
  const written = parts.filter(({ sentences }) => sentences.length > 0)
  // With both languages the titles are joined, such as "Giấy yêu cầu bồi thường / Insurance claim
  // form", and all Vietnamese parts come before the first English one. With one language, place
  // always equals places[0], so the filter for equal headings removes nothing.
  return {
    title: places.map((place) => title[place]).join(' / '),
    parts: places.flatMap((place) =>
      written
        // Names of places are the same in both.
        .filter(({ heading: [en, vi] }) => place === places[0] || en !== vi)
        .map(({ heading, sentences }) => ({
          heading: heading[place] ?? '',
          sentences: sentences.map((sentence) => sentence[place] ?? ''),
        })),
    ),
  }
}

/**
 * A product's own cover wins over that of its shelf. The replace changes the first line break
 * only, so about is expected to hold one at most; the sentence then runs on in one line. The full
 * stop is added here, so name should come without one.
 */
const waitingOf = ({ product, shelf }: Offer): Part => ({
  heading: ['Waiting periods', 'Thời gian chờ'],
  sentences: conditionsOf(product.cover ?? shelf.cover).waiting.map(({ name, about }) => [
    `${about[0].replace('\n', ' ')}: ${name[0]}.`,
    `${about[1].replace('\n', ' ')}: ${name[1]}.`,
  ]),
})
/**
 * Takes the cover in the same way as waitingOf, so that both parts of a paper speak of the same
 * conditions. Exclusions are stored without a full stop, which is added to each half.
 */
const exclusionsOf = ({ product, shelf }: Offer): Part => ({
  heading: ['What is not covered', 'Những gì không được bảo hiểm'],
  sentences: conditionsOf(product.cover ?? shelf.cover).exclusions.map(([en, vi]) => [`${en}.`, `${vi}.`]),
})

/**
 * The keys have to match those of documents, because productPaper needs an entry in both. The
 * values are functions, so conditions are looked up for the offer at hand and only when its paper
 * is asked for.
 */
const partsOf: Record<string, (offer: Offer) => Part[]> = {
  // The order of the list is the order in the paper. Either of the two parts made from the offer
  // drops out later if it has no sentences.
  TermsAndConditions: (offer) => [
    cover,
    beginning,
    waitingOf(offer),
    exclusionsOf(offer),
    claim,
    duties,
    data,
  ],
  // Needs nothing from the offer, so the text is the same for every product; only the title tells
  // them apart.
  ClaimGuide: () => [claim, duties],
  // Waiting periods come along because they limit the cover as well, here after the exclusions.
  Exclusions: (offer) => [exclusionsOf(offer), waitingOf(offer)],
}

/** One of the documents of a product. */
export function productPaper({ product, ...offer }: Offer, name: string, language: string) {
  const [document, parts] = [documents[name], partsOf[name]]
  // A name that only one of the two tables knows gives undefined, not a general text as in
  // generalPaper, so the caller has to deal with it.
  if (!document || !parts) return undefined
  // The name follows the product and a colon, so it goes on in small letters. This lowers every
  // letter, abbreviations included.
  const [en, vi] = document.name.map((words) => words.toLowerCase())
  const title: Text = [`${product.name[0]}: ${en}`, `${product.name[1]}: ${vi}`]
  // The offer was taken apart in the parameters and is put together again here, since the builders
  // need product and shelf.
  return toPaper(title, parts({ product, ...offer }), language)
}

/**
 * Ends the two forms that are filled in by hand, the claim form and the accident report.
 */
const signature: Part = {
  heading: ['Signature', 'Chữ ký'],
  sentences: [['Place and day: ____________________', 'Nơi, ngày: ____________________']],
}
/** Everything else that is read, by the name of its file. */
const consent = {
  title: ['The insurer and your data', 'Công ty bảo hiểm và dữ liệu của bạn'],
  parts: [
    {
      heading: ['What the insurer keeps', 'Dữ liệu được lưu giữ'],
      sentences: [
        [
          'Your name, your date of birth, how to reach you, and what you tell about your health.',
          'Họ tên, ngày sinh, thông tin liên hệ và những gì bạn khai về sức khỏe.',
        ],
      ],
    },
    {
      heading: ['What it is for', 'Mục đích sử dụng'],
      sentences: [
        [
          'The insurer decides on your application, looks after your policy and settles your claims with it.',
          'Dữ liệu được dùng để xét duyệt đăng ký, quản lý hợp đồng và giải quyết bồi thường cho bạn.',
        ],
        [
          'Hospitals and payment services receive only what they need for that.',
          'Bệnh viện và dịch vụ thanh toán chỉ nhận những gì cần cho việc này.',
        ],
      ],
    },
    data,
  ],
} satisfies { title: Text; parts: Part[] }

/**
 * Keys are file names without a final -en or -vi, which generalPaper cuts off first. Two keys
 * share the one consent object. The hospital list is built once, when the module loads, with a
 * part for each city; city and hospital names fill both halves of their pairs, so a paper in both
 * languages shows them once.
 */
const others: Record<string, { title: Text; parts: Part[] }> = {
  'claim-denial-letter': {
    title: ['Your claim is refused', 'Từ chối bồi thường'],
    parts: [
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
  },
  'claim-approval-letter': {
    title: ['Your claim is approved', 'Chấp thuận bồi thường'],
    parts: [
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
  },
  'insurance-claim-form': {
    title: ['Insurance claim form', 'Giấy yêu cầu bồi thường'],
    parts: [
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
  },
  'accident-report': {
    title: ['Accident report', 'Bản tường trình tai nạn'],
    parts: [
      {
        heading: ['The accident', 'Tai nạn'],
        sentences: [
          ['Day, time and place: ____________________', 'Ngày, giờ và nơi xảy ra: ____________________'],
          ['How it happened: ____________________', 'Diễn biến: ____________________'],
          ['Witnesses: ____________________', 'Nhân chứng: ____________________'],
        ],
      },
      signature,
    ],
  },
  'direct-billing': {
    title: ['Hospitals with direct billing', 'Bệnh viện bảo lãnh viện phí'],
    parts: Object.entries(partnerHospitals).map(([city, names]) => ({
      heading: [city, city],
      sentences: names.map((name) => [name, name]),
    })),
  },
  'aaa-pa': consent,
  'opes-decree13': consent,
  r6_OPES_claimGuideline: {
    title: ['Claims for a broken screen', 'Bồi thường vỡ màn hình điện thoại'],
    parts: [claim, duties],
  },
  'employee-care': {
    title: ['Employee Care', 'Chăm sóc nhân viên'],
    parts: [cover, beginning, claim],
  },
}

/** Any document that isn't written for a policy. */
export function generalPaper(file: string, language?: string): Paper {
  // A language at the end of the file name wins over the argument: "accident-report-vi" gives the
  // name "accident-report" and "vi". "direct-billing" doesn't match, so exec gives null, the empty
  // array takes its place, and both defaults apply: the whole file name and the language passed
  // in.
  const [, name = file, own = language] = /^(.+)-(en|vi)$/.exec(file) ?? []
  // An unknown name still gets a paper, made of the general parts, so this function never returns
  // undefined.
  const { title, parts } = others[name] ?? {
    title: ['Insurance document', 'Tài liệu bảo hiểm'],
    parts: [cover, beginning, claim, duties, data],
  }
  // If neither the file name nor the caller tells a language, own is undefined and both are
  // written: the accident report then has four parts, two in Vietnamese and two in English.
  return toPaper(title, parts, own)
}
