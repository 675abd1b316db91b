/*
 * Holds the fixed text of a few stand-alone pages, looked up in one record by a short key such as
 * claims or login. Every title and every line is a pair with English first and Vietnamese second,
 * and no language is chosen here, so a reader of the record has both halves at hand. Nothing is
 * computed: amounts, periods and promotion codes are typed into the sentences and don't follow
 * when the data behind them changes.
 */
import type { Text } from './catalogue/subCategories.ts'

/**
 * The promotions page repeats by hand what promoCodes holds: 10% for TAVARO10 is a discount of 0.1
 * there, and 50,000 đ for CAPHE is 50_000. Change both together, or the page promises something
 * else than the code gives.
 */
interface Page {
  /**
   * English stands at index 0 and Vietnamese at 1. Swapped halves still type-check as two strings,
   * so only reading them shows the mistake.
   */
  title: Text
  /**
   * Order matters, since some pages tell steps one after the other. The 15 working days on the
   * claims page are the sum of the five for the answer and the ten for the payment in the claim
   * part of papers.ts, so these numbers have to change together.
   */
  lines: Text[]
}

/** Pages of the website and of partners. Nobody tells them the app's language: they are written in both. */
export const pages: Record<string, Page> = {
  claims: {
    title: ['How a claim is checked', 'Quy trình giải quyết bồi thường'],
    lines: [
      ['You send the claim with photos of its documents.', 'Bạn gửi yêu cầu kèm ảnh chụp chứng từ.'],
      [
        'The insurer compares it with the benefits of your policy, and asks for what is missing.',
        'Công ty bảo hiểm đối chiếu với quyền lợi của hợp đồng và đề nghị bổ sung nếu còn thiếu.',
      ],
      [
        'What is paid is the amount of your bills, up to the limit of each benefit.',
        'Số tiền chi trả là chi phí trên hóa đơn, trong hạn mức của từng quyền lợi.',
      ],
      [
        'You are told of every step in the app, and receive the money within 15 working days.',
        'Ứng dụng báo cho bạn từng bước; tiền được chi trả trong vòng 15 ngày làm việc.',
      ],
    ],
  },
  promotions: {
    title: ['Promotion codes', 'Mã ưu đãi'],
    lines: [
      ['TAVARO10: 10% off every policy', 'TAVARO10: giảm 10% cho mọi hợp đồng'],
      ['DULICH10: 10% off travel insurance', 'DULICH10: giảm 10% bảo hiểm du lịch'],
      ['CAPHE: 50,000 đ off every policy', 'CAPHE: giảm 50.000 đ cho mọi hợp đồng'],
    ],
  },
  privacy: {
    title: ['Privacy policy', 'Chính sách bảo mật'],
    lines: [
      [
        'We use what you enter to find insurance for you, to conclude it and to settle your claims.',
        'Thông tin bạn nhập được dùng để tìm bảo hiểm phù hợp, ký kết hợp đồng và giải quyết bồi thường.',
      ],
      [
        'Insurers and payment services receive what they need for your policy, and nothing else.',
        'Công ty bảo hiểm và dịch vụ thanh toán chỉ nhận những gì cần cho hợp đồng của bạn.',
      ],
      [
        'You may see your data, correct them or have them deleted at any time.',
        'Bạn có thể xem, chỉnh sửa hoặc yêu cầu xóa dữ liệu của mình bất cứ lúc nào.',
      ],
    ],
  },
  cards: {
    title: ['How to use your insurance card', 'Cách sử dụng Thẻ bảo hiểm điện tử'],
    lines: [
      [
        'Show the card and your NID/Citizen Card when you are admitted to a hospital.',
        'Xuất trình thẻ cùng CMND/CCCD khi làm thủ tục tại bệnh viện.',
      ],
      [
        'With direct billing, partner hospitals send the bill to the insurer.',
        'Nếu thẻ có bảo lãnh viện phí, bệnh viện liên kết gửi hóa đơn cho công ty bảo hiểm.',
      ],
      [
        'Elsewhere you pay, keep the bills, and claim them in the app.',
        'Ở nơi khác, bạn thanh toán trước, giữ hóa đơn và yêu cầu bồi thường trên ứng dụng.',
      ],
    ],
  },
  answers: {
    title: ['Questions about broken screens', 'Câu hỏi về bảo hiểm vỡ màn hình'],
    lines: [
      [
        'What is covered? The repair of the screen, up to the sum insured. You pay 10% of it.',
        'Bảo hiểm chi trả gì? Chi phí sửa màn hình, trong phạm vi số tiền bảo hiểm. Bạn trả 10%.',
      ],
      [
        'Where is it repaired? At a shop near you, or a courier takes the phone.',
        'Sửa ở đâu? Tại cửa hàng gần bạn, hoặc đơn vị chuyển phát đến nhận điện thoại.',
      ],
    ],
  },
  login: {
    title: ['Claim for a broken screen', 'Yêu cầu bồi thường vỡ màn hình'],
    lines: [
      [
        'The insurer’s partner takes the claim here. In the sandbox the way ends on this page.',
        'Đối tác của công ty bảo hiểm tiếp nhận yêu cầu tại đây. Bản dùng thử kết thúc ở trang này.',
      ],
    ],
  },
}
