// What the terms that lie in the app say until an insurer gives its own pages. They promise nothing that only the
// insurer can promise: every sum, time and exclusion stands in the policy.

/** Each text in English and in Vietnamese: first the heading, then the sentences. */
const parts = [
  [
    ['How to read these terms', 'Cách đọc điều khoản này'],
    [
      'These terms hold for everybody who has this insurance.',
      'Điều khoản này áp dụng cho mọi người tham gia sản phẩm bảo hiểm này.',
    ],
    [
      'Your policy tells what holds for you: who is insured, from when until when, and for how much.',
      'Hợp đồng của bạn ghi rõ ai được bảo hiểm, trong thời gian nào và với số tiền bao nhiêu.',
    ],
  ],
  [
    ['Words in these terms', 'Giải thích từ ngữ'],
    [
      'The policy holder is who buys the policy and pays for it.',
      'Chủ hợp đồng là người mua bảo hiểm và thanh toán phí.',
    ],
    [
      'An insured person is somebody whom the policy protects.',
      'Người được bảo hiểm là người được hợp đồng bảo vệ.',
    ],
    [
      'The premium is what the policy costs. The sum insured is the most that it pays.',
      'Phí bảo hiểm là giá của hợp đồng. Số tiền bảo hiểm là mức chi trả tối đa.',
    ],
    [
      'During a waiting period a benefit is not paid yet.',
      'Trong thời gian chờ, quyền lợi chưa được chi trả.',
    ],
  ],
  [
    ['What the insurer pays', 'Công ty bảo hiểm chi trả những gì'],
    [
      'The insurer pays the benefits that your policy names, up to the sum insured.',
      'Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm.',
    ],
    [
      'A benefit with a limit of its own is paid up to that limit.',
      'Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó.',
    ],
  ],
  [
    ['When cover begins and ends', 'Thời điểm bắt đầu và kết thúc'],
    [
      'Cover begins at the time that your policy names, once the premium is paid.',
      'Bảo hiểm có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ.',
    ],
    [
      'Some benefits begin after a waiting period. Your policy tells how long it is.',
      'Một số quyền lợi có thời gian chờ. Thời gian này được ghi trên hợp đồng.',
    ],
    [
      'Renew in time if you want to stay insured.',
      'Hãy tái tục đúng hạn nếu bạn muốn tiếp tục được bảo hiểm.',
    ],
  ],
  [
    ['What is not covered', 'Những gì không được bảo hiểm'],
    [
      'The insurer doesn’t pay for what your policy excludes.',
      'Công ty bảo hiểm không chi trả cho các trường hợp loại trừ ghi trên hợp đồng.',
    ],
    [
      'Read the exclusions before you buy, and ask us if one of them isn’t clear to you.',
      'Hãy đọc kỹ các điểm loại trừ trước khi mua và hỏi chúng tôi nếu có điểm nào chưa rõ ràng.',
    ],
  ],
  [
    ['What you take care of', 'Trách nhiệm của bạn'],
    [
      'Answer all questions truthfully: the insurer relies on them.',
      'Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó.',
    ],
    ['Pay the premium by the day on which it is due.', 'Thanh toán phí bảo hiểm đúng hạn.'],
    [
      'Tell us when your address or your phone number changes.',
      'Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi.',
    ],
  ],
  [
    ['If something happens', 'Khi có sự cố'],
    [
      'Get help first: your health matters more than any form.',
      'Hãy tìm sự trợ giúp trước tiên: sức khỏe của bạn quan trọng hơn mọi giấy tờ.',
    ],
    [
      'Then tell us as soon as you can, and ask for a receipt for everything that you pay.',
      'Sau đó, báo cho chúng tôi sớm nhất có thể và lấy hóa đơn cho mọi khoản bạn thanh toán.',
    ],
  ],
  [
    ['How to claim', 'Cách yêu cầu bồi thường'],
    [
      'Open your policy in the app, start a claim and tell what has happened.',
      'Mở hợp đồng trong ứng dụng, tạo yêu cầu bồi thường và cho biết sự việc.',
    ],
    [
      'Photograph every page of your documents, and keep the originals.',
      'Chụp từng trang chứng từ và giữ lại bản gốc.',
    ],
    [
      'The app shows you what becomes of your claim.',
      'Bạn có thể theo dõi yêu cầu bồi thường ngay trong ứng dụng.',
    ],
  ],
  [
    ['Who receives the money', 'Ai nhận tiền bồi thường'],
    [
      'The insurer pays the insured person, or whom the policy names as beneficiary.',
      'Công ty bảo hiểm chi trả cho người được bảo hiểm hoặc người thụ hưởng ghi trên hợp đồng.',
    ],
    [
      'Check the account number before you send a claim.',
      'Hãy kiểm tra số tài khoản trước khi gửi yêu cầu bồi thường.',
    ],
  ],
  [
    ['If you want to cancel', 'Nếu bạn muốn hủy hợp đồng'],
    [
      'Your policy tells until when you can cancel it, and what is paid back to you.',
      'Hợp đồng ghi rõ bạn có thể hủy đến khi nào và được hoàn phí bao nhiêu.',
    ],
  ],
  [
    ['Your data', 'Dữ liệu của bạn'],
    [
      'The insurer needs your data to insure you and to settle your claims.',
      'Công ty bảo hiểm cần dữ liệu của bạn để cấp hợp đồng và giải quyết bồi thường.',
    ],
    [
      'You may ask to see your data and to have them corrected.',
      'Bạn có thể yêu cầu xem và chỉnh sửa dữ liệu của mình.',
    ],
  ],
  [
    ['If you disagree', 'Nếu bạn không đồng ý'],
    [
      'Ask the insurer to look at its decision again, and add whatever speaks for you.',
      'Hãy yêu cầu công ty bảo hiểm xem xét lại quyết định và bổ sung chứng từ của bạn.',
    ],
  ],
]

/**
 * Takes one language out of the pairs: place 0 is English, 1 is Vietnamese. In a part the first
 * pair is the heading and what follows are sentences, so the part on cancelling becomes one
 * heading with a list of one sentence. The order within a pair is the sole mark of its language: a
 * swapped pair would show up in the wrong document, and a missing second text would come out as
 * undefined without an error here. A part needs at least one sentence, because the page layout
 * hangs the heading on the first one.
 */
const say = (place) =>
  parts.map(([heading, ...sentences]) => ({
    heading: heading[place],
    sentences: sentences.map((sentence) => sentence[place]),
  }))

/**
 * Both lists come from the same table, so they have the same parts in the same order, and a new
 * part reaches both languages at once. The products share them too: nothing here is particular to
 * one. That makes length matter. The layout in terms.mjs shrinks the letters from 20 down to 10
 * until a list fits the pages of a document, and throws when even 10 is too large. The tightest
 * documents have 6 pages, in either language, so a sentence added here makes itself felt there
 * first.
 */
export const [englishParts, vietnameseParts] = [say(0), say(1)]
