/*
 * Builds the Vietnamese texts of the renewal lottery: the announcement, the rules, the milestones
 * and the steps for joining. The day of the draw comes from the lottery record, is rearranged once
 * when the module loads, and is then put into the sentences and fragments that mention it. The
 * hour, the prize money and the number of prizes are plain words here, so they have to be changed
 * by hand when the lottery changes.
 */
import { lottery } from '../renewals.ts'

/**
 * The first ten characters of drawnAt are its date: "2040-05-01T10:00:00" gives year "2040", month
 * "05" and day "01". The parts stay strings, which keeps the leading zeros, and no Date is parsed,
 * so no time zone can shift the day.
 */
const [year, month, day] = lottery.drawnAt.slice(0, 10).split('-')
/**
 * Day first, as in 01/05/2040.
 */
const drawDay = `${day}/${month}/${year}`

/**
 * Keys with "bold", "italic" or "Highlited" repeat a fragment of a sentence beside them letter by
 * letter, such as "21 giải" within subDesc. Whoever rewords a sentence has to reword its fragment
 * too.
 */
export default {
  renewalLotteryConfigs: {
    winnerAnnouncementUrl: 'campaigns/lottery-winners.png',
    contactHotline: 'Gọi Tổng đài để nhận thưởng',
    renewalLottery: {
      title: 'Tái tục hợp đồng, nhận ngay mã dự thưởng với tổng giá trị giải thưởng lên đến',
      titleHighlited: 'nhận ngay mã dự thưởng',
      price: '200.000.000 đ',
      listLotteryCode: 'Mã dự thưởng của bạn',
      listPolicies: 'Hợp đồng có thể tái tục để nhận thêm mã',
      note: '* Mỗi hợp đồng được tái tục nhận một mã dự thưởng.',
      programInfo: 'Thể lệ chương trình',
    },
    renewalLotteryProgram: {
      title: 'Tái tục liền tay, trúng ngay quà lớn',
      subTitle: {
        desc: 'Chương trình dành cho khách hàng tái tục hợp đồng bảo hiểm trên Tavaro24.',
        options: {
          option1: 'Mỗi hợp đồng được tái tục nhận 01 mã dự thưởng.',
          option1_bold: '01 mã dự thưởng',
          option2: `Mã được quay số vào ngày ${drawDay}.`,
          option2_bold: 'quay số',
          option_italic_1: drawDay,
        },
        note: 'Hợp đồng bị hủy sau khi tái tục không được tham gia quay số.',
      },
      heading: {
        desc: 'Giải thưởng',
        subDesc: 'Tổng giá trị giải thưởng là 200.000.000 đ với 21 giải.',
        subDesc1_bold: '200.000.000 đ',
        subDesc2_bold: '21 giải',
      },
      heading2: {
        desc: 'Các mốc thời gian',
        options: {
          one: {
            title: 'Tái tục hợp đồng',
            subTitle1: `Đến hết ngày trước ${drawDay}.`,
            subTitle1_date1_italic: drawDay,
            subTitle2: 'Mã dự thưởng có ngay khi hợp đồng được cấp.',
          },
          two: {
            title: 'Quay số',
            subTitle1: `Trực tiếp vào 10 giờ ngày ${drawDay}.`,
            subTitle1_date1_italic: drawDay,
            subTitle2: 'Kết quả được công bố trong ứng dụng.',
          },
          three: {
            title: 'Nhận thưởng',
            subTitle1: 'Chúng tôi gọi cho người trúng thưởng trong 03 ngày.',
            subTitle2: 'Giải thưởng được trao trong 30 ngày.',
          },
        },
        note: {
          title: 'Thời gian có thể thay đổi và sẽ được báo trước trong ứng dụng.',
          title_bold: 'báo trước',
        },
      },
      howToJoin: {
        title: 'Cách tham gia',
        step1: {
          title: 'Bước 1: Chọn hợp đồng',
          desc: 'Mở ứng dụng Tavaro24 và đăng nhập.',
          options: {
            option1: 'Vào mục Hợp đồng.',
            option2: 'Chọn hợp đồng sắp hết hạn và nhấn Tái tục.',
          },
        },
        step2: {
          title: 'Bước 2: Tái tục',
          options: {
            option1: 'Kiểm tra thông tin của hợp đồng mới.',
            option2: 'Thanh toán phí bảo hiểm.',
            option3: 'Nhận hợp đồng mới trong ứng dụng.',
          },
          note: 'Hợp đồng mới nối tiếp hợp đồng cũ, không bị gián đoạn.',
        },
        step3: {
          title: 'Bước 3: Nhận mã dự thưởng',
          options: {
            option1: 'Mã hiện ra ngay sau khi thanh toán.',
            option2: 'Gửi mã vào email của bạn để lưu lại.',
            option3: 'Chờ kết quả quay số.',
          },
        },
      },
    },
  },
}
