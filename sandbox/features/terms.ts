/*
 * Shows the terms as a web page in English or Vietnamese, in a short and a detailed form. Both
 * routes share one handler factory, which picks the texts by the language in the path, numbers the
 * points and builds the page. The forms differ in one thing: the short one ends with a button that
 * asks the app to open the detailed one.
 */
import { Refusal, type Handler, type Routes } from '../feature.ts'
import { html, page } from '../page.ts'

interface Terms {
  title: string
  intro: string
  /**
   * Shown in this order and numbered by place, so the texts themselves carry no numbers.
   */
  points: [title: string, text: string][]
  /**
   * The label of the button, which the detailed page does not have.
   */
  more: string
}

/**
 * The keys are what the path may name as its language.
 */
const terms: Record<string, Terms> = {
  en: {
    title: 'Terms & Conditions and Policy on Personal Data Protection',
    intro: 'These terms are samples. They say in short what the real ones say at length.',
    points: [
      ['What we collect', 'We collect what you enter in the app, and what your phone tells about itself.'],
      [
        'What we use it for',
        'We use it to find insurance for you, to conclude it and to settle your claims.',
      ],
      [
        'Who receives it',
        'Insurers and payment services receive what they need for your policy, and nothing else.',
      ],
      [
        'How long we keep it',
        'We keep your data as long as your policies run, and afterwards as long as the law asks for.',
      ],
      [
        'What you may ask for',
        'You may see your data, correct them, take them with you or have them deleted at any time.',
      ],
      ['Your mPIN', 'Your mPIN is yours alone. Nobody from our team will ever ask you for it.'],
      [
        'When these terms change',
        'When these terms change, we show you the new ones and ask for your consent again.',
      ],
    ],
    more: 'Read the policy in full',
  },
  vi: {
    title: 'Điều khoản & Điều kiện và Chính sách bảo vệ dữ liệu cá nhân',
    intro: 'Đây là bản mẫu, nói ngắn gọn những gì bản thật trình bày đầy đủ.',
    points: [
      [
        'Thông tin được thu thập',
        'Chúng tôi thu thập thông tin bạn nhập trong ứng dụng và thông tin về điện thoại của bạn.',
      ],
      [
        'Mục đích sử dụng',
        'Thông tin được dùng để tìm bảo hiểm phù hợp, ký kết hợp đồng và giải quyết bồi thường cho bạn.',
      ],
      [
        'Bên nhận thông tin',
        'Công ty bảo hiểm và dịch vụ thanh toán chỉ nhận những gì cần cho hợp đồng của bạn.',
      ],
      [
        'Thời gian lưu trữ',
        'Dữ liệu được lưu trong thời gian hợp đồng có hiệu lực và sau đó theo quy định của pháp luật.',
      ],
      [
        'Quyền của bạn',
        'Bạn có thể xem, chỉnh sửa, nhận lại hoặc yêu cầu xóa dữ liệu của mình bất cứ lúc nào.',
      ],
      ['Mã mPIN', 'mPIN là của riêng bạn. Nhân viên của chúng tôi không bao giờ hỏi mPIN.'],
      ['Khi điều khoản thay đổi', 'Khi điều khoản thay đổi, chúng tôi sẽ thông báo và xin bạn đồng ý lại.'],
    ],
    more: 'Đọc toàn bộ chính sách',
  },
}

/**
 * Called once per route when the module loads; the handler it returns keeps isDetail and does the
 * rest for each request.
 */
const showTerms =
  (isDetail: boolean): Handler =>
  ({ params }) => {
    const text = terms[params.language ?? '']
    // A language without texts, such as "fr", ends here with 404 and does not fall back to
    // another.
    if (!text) throw new Refusal(404, `No terms in "${params.language}".`, [])
    const points = text.points.map(
      ([title, point], index) =>
        html`<h2>${index + 1}. ${title}</h2>
          <p>${point}</p>`,
    )
    // ReactNativeWebView exists inside the app's web view; in an ordinary browser the button has
    // nothing to post to.
    const more = html`<button onclick="ReactNativeWebView.postMessage('openLink:::detail')">
      ${text.more}
    </button>`
    // The last argument tells the page's language. Whatever is not "en" is marked as "vi", so a
    // third entry in terms needs a change here as well.
    return page(
      text.title,
      html`<p>${text.intro}</p>
        ${points}${isDetail ? '' : more}`,
      'narrow',
      params.language === 'en' ? 'en' : 'vi',
    )
  }

const routes: Routes = {
  'GET /resources/terms/:language': showTerms(false),
  'GET /resources/terms/:language/detail': showTerms(true),
}

export default routes
