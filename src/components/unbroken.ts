/**
 * Vietnamese writes every syllable apart. These two are one word each, and are read as something else when a line ends
 * between them.
 */
const words = `
ăn uống, áp dụng, bác sĩ, báo cáo, bảo hiểm, bảo lãnh, bảo mật, bảo vệ, bắt buộc, bắt đầu, bệnh viện, bổ sung, bổ trợ,
bồi thường, cá nhân, cài đặt, cam kết, cảm ơn, cập nhật, câu hỏi, cấp cứu, chăm sóc, chắc chắn, chi phí, chi tiết,
chi trả, chia sẻ, chính sách, chủ xe, chúc mừng, chúng tôi, chứng từ, chuyên gia, chuyển khoản, con cái, công ty,
cơ bản, cung cấp, cửa hàng, danh mục, danh sách, danh tính, dịch vụ, doanh nghiệp, du lịch, dự thưởng, dữ liệu, đại lý, đăng ký,
đăng nhập, đăng xuất, đầu tiên, đầu tư, đề xuất, địa chỉ, địa điểm, điều khoản, điều kiện, điều trị, điện thoại, điện tử, đối tác,
đơn giản, đồng ý, gia đình, gia hạn, giá trị, giải thưởng, giải trí, giảm giá, giao dịch, giấy tờ, giới thiệu, giới tính,
gửi lại, hành trình, hiệu lực, hình ảnh, họ tên, hoá đơn, hóa đơn, hoàn phí, hoàn tất, hoàn thành, hỗ trợ, hồ sơ,
hộ chiếu, hợp đồng, hợp lệ, hủy bỏ, huỷ bỏ, hướng dẫn, kết hôn, kết quả, khách hàng, khai báo, khám phá, khấu trừ,
khẩn cấp, kiểm tra, kinh doanh, kỳ hạn, liên hệ, loại trừ, lựa chọn, màn hình, mật khẩu, miễn phí, mối quan, nghề nghiệp,
ngân hàng, nhà ở, nhân thọ, nha khoa, ngoại trú, nội trú, nằm viện, nhân viên, nhận diện, ô tô, phản hồi, pháp lý, phù hợp, phụ thuộc, phương thức, phương tiện,
quan hệ, quản lý, quá trình, quay số, quay lại, quốc tế, quốc tịch, quyền lợi, rủi ro, sản phẩm, so sánh, sử dụng, sửa chữa,
sức khoẻ, sức khỏe, tai nạn, tài khoản, tài sản, tái tục, tạm thời, tất cả, tham gia, thành công, thành viên, thanh toán,
thay đổi, thăm khám, thất bại, thẩm định, thiết bị, thông báo, thông tin, thời gian, thời hạn, thu nhập, thụ hưởng,
thủ tục, thương tật, tiền mặt, tiến trình, tiếp tục, tình trạng, tổng đài, trách nhiệm, trải nghiệm, trợ cấp, trở về, trúng thưởng,
từ chối, tử vong, tư vấn, ứng dụng, ưu đãi, ví dụ, vui lòng, xác minh, xác nhận, xác thực, xe máy, xử lý, yêu cầu, yêu thích
`

const known = new Set(words.split(',').map((word) => word.trim()))

/** The words of a text with the blank within each of them unbreakable. */
export const unbroken = (text: string) =>
  text.replace(/(\p{L}+) (?=(\p{L}+))/gu, (found, first: string, second: string) =>
    known.has(`${first} ${second}`.toLowerCase()) ? `${first}\u00A0` : found,
  )
