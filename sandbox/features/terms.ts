import { Refusal, type Handler, type Routes } from '../feature.ts'
import { html, page } from '../page.ts'

interface Terms {
  title: string
  intro: string
  points: string[]
  more: string
}

const terms: Record<string, Terms> = {
  en: {
    title: 'Terms & Conditions and Policy on Personal Data Protection',
    intro: 'These terms are samples. They say in short what the real ones say at length.',
    points: [
      'We collect what you enter in the app, and what your phone tells about itself.',
      'We use it to find insurance for you, to conclude it and to settle your claims.',
      'Insurers and payment services receive what they need for your policy, and nothing else.',
      'We keep your data as long as your policies run, and afterwards as long as the law asks for.',
      'You may see your data, correct them, take them with you or have them deleted at any time.',
      'Your mPIN is yours alone. Nobody from our team will ever ask you for it.',
      'When these terms change, we show you the new ones and ask for your consent again.',
    ],
    more: 'Read the policy in full',
  },
  vi: {
    title: 'Điều khoản & Điều kiện và Chính sách bảo vệ dữ liệu cá nhân',
    intro: 'Đây là bản mẫu, nói ngắn gọn những gì bản thật trình bày đầy đủ.',
    points: [
      'Chúng tôi thu thập thông tin bạn nhập trong ứng dụng và thông tin về điện thoại của bạn.',
      'Thông tin được dùng để tìm bảo hiểm phù hợp, ký kết hợp đồng và giải quyết bồi thường cho bạn.',
      'Công ty bảo hiểm và dịch vụ thanh toán chỉ nhận những gì cần cho hợp đồng của bạn.',
      'Dữ liệu được lưu trong thời gian hợp đồng có hiệu lực và sau đó theo quy định của pháp luật.',
      'Bạn có thể xem, chỉnh sửa, nhận lại hoặc yêu cầu xóa dữ liệu của mình bất cứ lúc nào.',
      'mPIN là của riêng bạn. Nhân viên của chúng tôi không bao giờ hỏi mPIN.',
      'Khi điều khoản thay đổi, chúng tôi sẽ thông báo và xin bạn đồng ý lại.',
    ],
    more: 'Đọc toàn bộ chính sách',
  },
}

const showTerms =
  (isDetail: boolean): Handler =>
  ({ params }) => {
    const text = terms[params.language ?? '']
    if (!text) throw new Refusal(404, `No terms in "${params.language}".`, [])
    const points = text.points.map(
      (point, index) =>
        html`<h2>${index + 1}.</h2>
          <p>${point}</p>`,
    )
    const more = html`<button onclick="ReactNativeWebView.postMessage('openLink:::detail')">
      ${text.more}
    </button>`
    return page(
      text.title,
      html`<p>${text.intro}</p>
        ${points}${isDetail ? '' : more}`,
      'narrow',
    )
  }

const routes: Routes = {
  'GET /resources/terms/:language': showTerms(false),
  'GET /resources/terms/:language/detail': showTerms(true),
}

export default routes
