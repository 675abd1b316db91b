/**
 * Holds the frequent questions in both languages and turns them into the two lists of the
 * settings. Each question is written once, with its English and Vietnamese texts side by side and
 * its tags and picture shared. listIn goes through the categories for one language, numbers
 * categories and questions by their place, and gives each answer twice: as the HTML written here
 * and as plain text from withoutTags. The export calls it once per language, so both lists have
 * the same structure and the same numbers.
 */
interface Question {
  /**
   * The order matters, as listIn unpacks the pair by position. The answer is HTML; the question
   * goes out as it stands, without its tags removed, so it should be plain text.
   */
  en: [question: string, answer: string]
  /**
   * Has to say the same as the English pair: both get the same numbers, tags and picture, and
   * nothing compares the two texts.
   */
  vi: [question: string, answer: string]
  /** Words that lead straight here. */
  tags?: string[]
  /** In the resource store. */
  picture?: string
}

/**
 * A group of questions under one heading. It carries no id of its own, since its place in the list
 * below provides it.
 */
interface Category {
  /**
   * The names en and vi are more than labels: listIn reads the field whose name is the language it
   * was given, here and in Question alike. Renaming one means changing the language parameter with
   * it.
   */
  en: string
  vi: string
  /**
   * The order is the order of the list and also the source of questionId, which begins at 1 again
   * in each category.
   */
  questions: Question[]
}

/**
 * Start of the links inside the answers. Answers that use it must be template strings, as the
 * others in plain quotes would show the placeholder literally. It has no host, so links are
 * relative to the origin of whatever page shows the answer.
 */
const site = '/reading'

/**
 * Place decides identity here. Inserting, removing or moving an entry renumbers those after it, so
 * an entry added at the end leaves the existing ids alone. Since tags serve both languages, they
 * hold English and Vietnamese words together, such as 'renew' and 'tái tục'. Answers may use tags
 * like p, b, ul and a, but a bare less-than sign in the text would be taken for the start of a tag
 * when the plain answer is made, and words up to the next closing bracket would be lost.
 */
const categories: Category[] = [
  {
    en: 'Buying insurance',
    vi: 'Mua bảo hiểm',
    questions: [
      {
        en: [
          'How do I buy a policy?',
          '<p>Choose a product, compare its plans and press <b>Get this policy</b>. You then fill in your details, check them and pay.</p>',
        ],
        vi: [
          'Làm thế nào để mua bảo hiểm?',
          '<p>Chọn sản phẩm, so sánh các gói rồi nhấn <b>Đăng ký ngay</b>. Sau đó bạn điền thông tin, kiểm tra lại và thanh toán.</p>',
        ],
        tags: ['buy', 'mua'],
        picture: 'product-banners/policy',
      },
      {
        en: [
          'Can I buy insurance for my family?',
          '<p>Yes. Most health and accident plans can cover your spouse, children and parents.</p>',
        ],
        vi: [
          'Tôi có thể mua bảo hiểm cho gia đình không?',
          '<p>Có. Phần lớn các gói sức khỏe và tai nạn áp dụng được cho vợ chồng, con cái và cha mẹ của bạn.</p>',
        ],
        tags: ['family', 'gia đình'],
      },
      {
        en: [
          'When does my cover begin?',
          '<p>On the effective date of your policy. Some benefits have a waiting period, which the plan page shows.</p>',
        ],
        vi: [
          'Khi nào bảo hiểm có hiệu lực?',
          '<p>Từ ngày hiệu lực ghi trên hợp đồng. Một số quyền lợi có thời gian chờ, được nêu ở trang chi tiết gói.</p>',
        ],
      },
      {
        en: [
          'Why must I declare my health?',
          '<p>The insurer decides by it whether and how it can cover you. A wrong answer can cost you your benefits.</p>',
        ],
        vi: [
          'Vì sao tôi phải khai báo sức khỏe?',
          '<p>Công ty bảo hiểm dựa vào đó để quyết định phạm vi bảo hiểm. Khai sai có thể khiến bạn mất quyền lợi.</p>',
        ],
      },
      {
        en: [
          'What is a promotion code?',
          `<p>It lowers your premium. Enter it before you pay. <a href="${site}/promotions">See what is on offer</a>.</p>`,
        ],
        vi: [
          'Mã ưu đãi là gì?',
          `<p>Mã giúp giảm phí bảo hiểm. Hãy nhập mã trước khi thanh toán. <a href="${site}/promotions">Xem các ưu đãi</a>.</p>`,
        ],
        tags: ['promotion', 'ưu đãi'],
      },
      {
        en: [
          'Can I talk to a consultant first?',
          '<p>Yes, for selected products. Press <b>Consult Now</b> on the plan’s page between 9AM and 6PM.</p>',
        ],
        vi: [
          'Tôi có thể trao đổi với tư vấn viên trước không?',
          '<p>Có, với một số sản phẩm. Nhấn <b>Tư vấn ngay</b> ở trang chi tiết gói, từ 9:00 đến 18:00.</p>',
        ],
      },
    ],
  },
  {
    en: 'Claims',
    vi: 'Bồi thường',
    questions: [
      {
        en: [
          'How do I make a claim?',
          '<p>Open the tab <b>Claims</b>, choose your policy and follow the steps. Have your documents ready as photos.</p><ul><li>Bills and receipts</li><li>Medical records</li><li>Your NID/Citizen Card</li></ul>',
        ],
        vi: [
          'Làm thế nào để yêu cầu bồi thường?',
          '<p>Mở mục <b>Bồi thường</b>, chọn hợp đồng và làm theo hướng dẫn. Hãy chuẩn bị sẵn ảnh chụp chứng từ.</p><ul><li>Hóa đơn, biên lai</li><li>Hồ sơ y tế</li><li>Giấy tờ tùy thân</li></ul>',
        ],
        picture: 'product-banners/claim',
      },
      {
        en: [
          'How long does a claim take?',
          `<p>Most claims are settled within 15 working days. <a href="${site}/claims">Read how a claim is checked</a>.</p>`,
        ],
        vi: [
          'Thời gian giải quyết bồi thường là bao lâu?',
          `<p>Phần lớn hồ sơ được giải quyết trong 15 ngày làm việc. <a href="${site}/claims">Xem quy trình bồi thường</a>.</p>`,
        ],
      },
      {
        en: [
          'How is my claim paid out?',
          '<p>By <b>Internet banking</b> to the account you name, or in cash: the insurer calls you about it.</p>',
        ],
        vi: [
          'Tiền bồi thường được chi trả thế nào?',
          '<p>Qua <b>Internet Banking</b> vào tài khoản bạn chỉ định, hoặc bằng tiền mặt: công ty bảo hiểm sẽ gọi cho bạn.</p>',
        ],
      },
      {
        en: [
          'Which documents do I need?',
          '<p>The app lists them for your case. Missing ones can be added later from the page of the claim.</p>',
        ],
        vi: [
          'Tôi cần những chứng từ gì để yêu cầu bồi thường?',
          '<p>Ứng dụng liệt kê theo từng trường hợp. Bạn có thể bổ sung sau ở trang chi tiết yêu cầu.</p>',
        ],
        tags: ['documents', 'chứng từ'],
      },
      {
        en: [
          'My claim was refused. What can I do?',
          '<p>The page of your claim says why. If you disagree, call our hotline: we look at it together with the insurer.</p>',
        ],
        vi: [
          'Yêu cầu bồi thường bị từ chối, tôi phải làm gì?',
          '<p>Lý do được nêu ở trang chi tiết yêu cầu. Nếu không đồng ý, hãy gọi tổng đài để chúng tôi cùng công ty bảo hiểm xem xét lại.</p>',
        ],
      },
      {
        en: [
          'Can somebody else claim for me?',
          '<p>Yes. A family member on your policy can be claimed for, and our hotline helps with an authorisation.</p>',
        ],
        vi: [
          'Người khác có thể thay tôi yêu cầu bồi thường không?',
          '<p>Có. Bạn có thể yêu cầu cho người thân trong hợp đồng; tổng đài sẽ hướng dẫn cách ủy quyền.</p>',
        ],
      },
    ],
  },
  {
    en: 'Policies',
    vi: 'Hợp đồng',
    questions: [
      {
        en: ['Where do I find my policy?', '<p>In the tab <b>Policies</b>, with all its documents.</p>'],
        vi: ['Tôi xem hợp đồng ở đâu?', '<p>Trong mục <b>Hợp đồng</b>, cùng toàn bộ tài liệu liên quan.</p>'],
      },
      {
        en: [
          'How do I renew a policy?',
          '<p>We remind you before it ends. Press <b>Renew</b> on the page of the policy.</p>',
        ],
        vi: [
          'Làm thế nào để tái tục hợp đồng?',
          '<p>Chúng tôi sẽ nhắc trước ngày hết hạn. Nhấn <b>Tái tục</b> ở trang chi tiết hợp đồng.</p>',
        ],
        tags: ['renew', 'tái tục'],
      },
      {
        en: [
          'Can I cancel a policy?',
          '<p>Yes. Press <b>Cancel Policy</b> on the page of the policy. The insurer refunds what its terms provide for.</p>',
        ],
        vi: [
          'Tôi có thể hủy hợp đồng không?',
          '<p>Có. Nhấn <b>Hủy hợp đồng</b> ở trang chi tiết hợp đồng. Công ty bảo hiểm hoàn phí theo điều khoản.</p>',
        ],
        tags: ['cancel', 'hủy'],
      },
      {
        en: [
          'What is an E-Card?',
          '<p>Your insurance card on the phone. Press <b>View my E-Card</b> on the page of the policy.</p>',
        ],
        vi: [
          'Thẻ bảo hiểm điện tử là gì?',
          '<p>Là thẻ bảo hiểm của bạn trên điện thoại. Nhấn <b>Xem Thẻ bảo hiểm điện tử</b> ở trang chi tiết hợp đồng.</p>',
        ],
      },
      {
        en: [
          'A detail in my policy is wrong',
          '<p>Call our hotline with the number of the policy. We have it corrected by the insurer.</p>',
        ],
        vi: [
          'Thông tin trên hợp đồng bị sai',
          '<p>Hãy gọi tổng đài và cung cấp số hợp đồng. Chúng tôi sẽ đề nghị công ty bảo hiểm chỉnh sửa.</p>',
        ],
      },
      {
        en: [
          'Is an electronic policy valid?',
          '<p>Yes. It is signed by the insurer and holds as much as one on paper.</p>',
        ],
        vi: [
          'Hợp đồng điện tử có giá trị không?',
          '<p>Có. Hợp đồng được công ty bảo hiểm ký số và có giá trị như bản giấy.</p>',
        ],
      },
    ],
  },
  {
    en: 'Payment',
    vi: 'Thanh toán',
    questions: [
      {
        en: [
          'How can I pay?',
          '<p>By card, e-wallet, bank transfer, or in cash at a payment point near you.</p>',
        ],
        vi: [
          'Tôi có thể thanh toán bằng cách nào?',
          '<p>Thẻ, ví điện tử, chuyển khoản, hoặc tiền mặt tại điểm thu hộ gần bạn.</p>',
        ],
        tags: ['pay', 'thanh toán'],
        picture: 'product-banners/wallet',
      },
      {
        en: [
          'I have paid but see no policy',
          '<p>The insurer needs a few minutes. After an hour, please call our hotline.</p>',
        ],
        vi: [
          'Tôi đã thanh toán nhưng chưa thấy hợp đồng',
          '<p>Công ty bảo hiểm cần vài phút để phát hành. Nếu sau một giờ vẫn chưa có, vui lòng gọi tổng đài.</p>',
        ],
      },
      {
        en: ['Can I pay in installments?', '<p>Not yet. We are working on it.</p>'],
        vi: ['Tôi có thể trả góp không?', '<p>Chưa. Chúng tôi đang chuẩn bị hình thức này.</p>'],
      },
      {
        en: ['Do I get an invoice?', '<p>Yes, by email, from the insurer.</p>'],
        vi: ['Tôi có nhận được hóa đơn không?', '<p>Có, công ty bảo hiểm gửi qua email.</p>'],
      },
      {
        en: [
          'How long does a refund take?',
          '<p>Up to 15 working days after the insurer has agreed. Follow it in the <b>Menu</b>, under <b>Refund</b>.</p>',
        ],
        vi: [
          'Hoàn phí mất bao lâu?',
          '<p>Tối đa 15 ngày làm việc sau khi công ty bảo hiểm chấp thuận. Theo dõi trong <b>Menu</b>, mục <b>Hoàn phí</b>.</p>',
        ],
        tags: ['refund', 'hoàn phí'],
      },
      {
        en: [
          'Is it safe to pay here?',
          '<p>Your card is read by the payment partner alone. We never see its number.</p>',
        ],
        vi: [
          'Thanh toán tại đây có an toàn không?',
          '<p>Thông tin thẻ chỉ được đối tác thanh toán xử lý. Chúng tôi không lưu số thẻ.</p>',
        ],
      },
    ],
  },
  {
    en: 'Account',
    vi: 'Tài khoản',
    questions: [
      {
        en: [
          'I forgot my mPIN',
          '<p>Press <b>Forgot mPin</b> where you sign in. A code comes to your phone number.</p>',
        ],
        vi: [
          'Tôi quên mã mPIN',
          '<p>Nhấn <b>Quên mã mPIN</b> ở màn hình đăng nhập. Mã xác thực sẽ được gửi đến số điện thoại của bạn.</p>',
        ],
        tags: ['mpin'],
      },
      {
        en: [
          'How do I change my phone number?',
          '<p>In the <b>Menu</b>, under <b>Change Phone Number</b>. The new number is confirmed with a code.</p>',
        ],
        vi: [
          'Làm thế nào để đổi số điện thoại?',
          '<p>Vào <b>Menu</b>, mục <b>Thay đổi số điện thoại</b>. Số mới được xác nhận bằng mã.</p>',
        ],
      },
      {
        en: [
          'Can I use two phones?',
          '<p>An account is tied to one phone at a time. Remove the old one in the <b>Menu</b>, under <b>Device Management</b>.</p>',
        ],
        vi: [
          'Tôi có thể dùng hai điện thoại không?',
          '<p>Mỗi tài khoản gắn với một thiết bị. Hãy gỡ thiết bị cũ trong <b>Menu</b>, mục <b>Quản lý thiết bị</b>.</p>',
        ],
      },
      {
        en: [
          'What happens to my data?',
          `<p>We pass on to the insurer what it needs, and nothing else. <a href="${site}/privacy">Privacy policy</a></p>`,
        ],
        vi: [
          'Dữ liệu của tôi được sử dụng thế nào?',
          `<p>Chúng tôi chỉ chuyển cho công ty bảo hiểm thông tin cần thiết. <a href="${site}/privacy">Chính sách bảo mật</a></p>`,
        ],
      },
      {
        en: [
          'How do I delete my account?',
          '<p>In the <b>Menu</b>, under <b>Delete Account</b>. Your policies stay valid.</p>',
        ],
        vi: [
          'Làm thế nào để xóa tài khoản?',
          '<p>Trong <b>Menu</b>, mục <b>Xóa tài khoản</b>. Các hợp đồng của bạn vẫn còn hiệu lực.</p>',
        ],
      },
      {
        en: [
          'How do I invite friends?',
          '<p>In the <b>Menu</b>, under <b>Referral Program</b>. Both of you get a voucher.</p>',
        ],
        vi: [
          'Làm thế nào để giới thiệu bạn bè?',
          '<p>Vào <b>Menu</b>, chọn <b>Chương trình giới thiệu bạn bè</b>. Cả hai đều nhận được ưu đãi.</p>',
        ],
      },
    ],
  },
]

/**
 * Every tag becomes a space rather than nothing, so that neighbouring items don't run together:
 * '<li>Bills and receipts</li><li>Medical records</li>' gives 'Bills and receipts', two spaces,
 * 'Medical records'. Only the spaces at both ends are trimmed; those inside stay, also around bold
 * words. Entities such as &amp; aren't decoded, so answers should contain the characters
 * themselves. It relies on attributes without a closing bracket in their values, which holds for
 * the links above, and is meant for these texts rather than for HTML in general.
 */
const withoutTags = (html: string) => html.replace(/<[^>]+>/g, ' ').trim()

const listIn = (language: 'en' | 'vi') =>
  categories.map(({ [language]: categoryName, questions }, category) => ({
    categoryId: category + 1,
    categoryName,
    listFaqQuestionEntities: questions.map(
      ({ [language]: [question, answerHtml], tags, picture }, index) => ({
        questionId: index + 1,
        question,
        answer: withoutTags(answerHtml),
        answerHtml,
        bannerURL: picture ?? '',
        searchTag: tags ?? [],
      }),
    ),
  }))

/**
 * Built once, when the module loads. A question is identified by categoryId and questionId
 * together, as questionId alone repeats in every category. The same pair finds its translation in
 * the other list: category 2, question 3 is 'How is my claim paid out?' in English and 'Tiền bồi
 * thường được chi trả thế nào?' in Vietnamese. Both lists refer to the same arrays of tags where a
 * question has them, so a change made to one in place would show in the other.
 */
export default { faqList: { en: listIn('en'), vi: listIn('vi') } }
