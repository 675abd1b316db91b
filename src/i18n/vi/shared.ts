/*
 * Holds the Vietnamese texts that are there from the start: tables.ts imports them statically and
 * uses them as the whole `vi` table until completeTables puts the full one in its place. Until
 * then a key that is missing here reads as undefined, although the type Texts promises a value for
 * it. What the first screens show must therefore stand in this object. Vietnamese is also the
 * language before setLanguage is first called.
 */
import type { shared as en } from '../en/shared'

/**
 * `satisfies` compares the keys with the English ones: one that is missing here, or that only this
 * object has, fails to compile, so both files change together. Keys with equal wording, such as
 * `skip` and `cancel` or `ok` and `OK`, are still separate texts.
 */
export const shared = {
  loading: 'Đang tải',
  next: 'Tiếp tục',
  skip: 'Bỏ qua',
  cancel: 'Bỏ qua',
  tryAgain: 'Thử lại',
  contactHotline: 'Liên hệ Tổng đài',
  support: 'Hỗ trợ',
  back: 'Trở về',
  hide: 'Ẩn',
  notification: 'Thông báo',
  ok: 'Đồng ý',
  OK: 'Đồng ý',
  contact: 'Liên hệ',
  uploadFailed: 'Tải lên thất bại',
  sorrySomethingWrong: 'Rất tiếc, đã có lỗi xảy ra. Vui lòng thử lại',
  delete: 'Xóa',
  yourDocumentsAreBeingPreparedPleaseHelpToTryAgainInFewMinutes:
    'Tài liệu của Quý Khách đang được khởi tạo. Vui lòng thử lại trong ít phút',
  copied: 'Đã sao chép',
  copyToClipboard: 'Sao chép',
  networkConnectionLost: 'Mất kết nối mạng',
  expiredSession: 'Phiên làm việc hết hạn',
  pleaseVerifyYourEmail: 'Vui lòng xác thực email của bạn trong phần “Cập nhật thông tin”',
  theEmailHasBeenSent: 'Email đã được gửi. Vui lòng thử lại sau',
  invalidProposalCanNotCancel: 'Không thể huỷ vì đơn hàng đã có mã thanh toán. Vui lòng liên hệ hotline',
  yourPolicyWillBeComingShortly:
    'Hợp đồng của bạn sắp được phát hành. Vui lòng liên hệ Tổng đài để được hỗ trợ thêm',
  yourPolicyIsComingShortlyPleaseHelpToWaitForFewMinutes:
    'Hợp đồng của bạn sắp được phát hành. Vui lòng chờ trong ít phút.',
  youAreHavingAnActivePolicyPleaseContactHotline:
    'Bạn đang có một hợp đồng còn hiệu lực. Vui lòng liên hệ bộ phận Chăm sóc khách hàng để được hỗ trợ thêm.',
  ownerProposalNumberReachLimit: 'Giới hạn số lượng giấy yêu cầu bảo hiểm',
  emailVerifyCodeTooManyRequestError: 'Vượt quá số lần gửi email. Vui lòng thử lại sau',
  langs: 'Ngôn ngữ',
  notificationMenu: 'Thông báo',
  contactHotlineForSupport: 'Liên hệ Tổng đài để được hỗ trợ',
  unableToAccessCamera: 'Không thể truy cập máy ảnh',
  bankTransfer: 'Chuyển khoản\nngân hàng',
  getStarted: 'Bắt đầu trải nghiệm',
  titleOnboardingFirst: 'Bảo hiểm siêu dễ',
  titleOnboardingSecond: 'Bảo vệ bạn 24/7',
  titleOnboardingThird: '1 giải pháp cho mọi\nnhu cầu bảo hiểm',
  subTitleOnboardingFirst:
    'Chúng tôi giúp bạn tìm sản phẩm tốt nhất từ những công ty bảo hiểm hàng đầu và được bảo vệ tức thì ngay tại nhà.',
  subTitleOnboardingSecond:
    'Quản lý mọi hợp đồng, thanh toán và yêu cầu bồi thường trong tầm tay, để bảo vệ bạn và người thân mọi lúc.',
  subTitleOnboardingThird:
    'Hàng trăm sản phẩm phù hợp với nhu cầu riêng của bạn. Chỉ cần chọn và kết hợp để được bảo vệ với mức phí tốt nhất.',
  homeMenu: 'Khám phá',
  policyMenu: 'Hợp đồng',
  claimMenu: 'Bồi thường',
  menu: 'Menu',
} satisfies typeof en
