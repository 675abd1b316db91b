/** Vietnamese writes every syllable apart. Each of these pairs is one word, hard to read when a line ends within it. */
const words = `
an tâm, an toàn, áp dụng, ăn uống, bác sĩ, báo cáo, bao gồm, bảo hiểm, bảo lãnh, bảo mật, bao nhiêu, bảo trì,
bảo vệ, bắt buộc, bắt đầu, bệnh tật, bệnh viện, biên lai, bộ phận, bổ sung, bổ trợ, bồi thường, cá nhân, cài đặt,
cam kết, cảm ơn, cấp cứu, cập nhật, câu hỏi, chào mừng, chắc chắn, chăm sóc, chân dung, chẩn đoán, chấp nhận,
chấp thuận, chi phí, chi tiết, chi trả, chia sẻ, chính hãng, chính sách, chỉnh sửa, chính xác, chúc mừng, chúng tôi,
chuyên gia, chuyển khoản, chữ ký, chức danh, chứng nhận, chứng từ, chương trình, con cái, cố định, cổ phần, công an,
công nghệ, công ty, cơ bản, cơ sở, cung cấp, cuộc gọi, cuộc sống, cuối cùng, cửa hàng, cứu hộ, danh mục, danh sách,
danh tính, dễ dàng, dịch vụ, doanh nghiệp, du lịch, dự kiến, dữ liệu, dự phòng, dự thưởng, dưới đây, đại diện,
đại lý, đảm bảo, đánh giá, đáo hạn, đặc biệt, đăng kiểm, đăng ký, đăng nhập, đăng xuất, đầu tiên, đầu tư, đầy đủ,
đề xuất, địa chỉ, địa điểm, điện thoại, điện tử, điều khiển, điều khoản, điều kiện, điều trị, định danh, định kỳ,
độ tuổi, đối tác, đối tượng, động cơ, đồng thời, đồng ý, đột quỵ, đơn giản, đơn vị, đường dẫn, gần đây, gia đình,
gia hạn, giá trị, giai đoạn, giải quyết, giải thưởng, giải trí, giám định, giảm giá, gián đoạn, giao dịch,
giao hàng, giấy phép, giấy tờ, giới hạn, giới thiệu, giới tính, gỡ bỏ, hành lý, hành trình, hằng năm, hằng tháng,
hệ thống, hết hạn, hiểm nghèo, hiệu lực, hình ảnh, hình thức, họ tên, hoá đơn, hóa đơn, hoàn phí, hoàn tất,
hoàn thành, hoàn thiện, hoạt động, hộ chiếu, hồ sơ, hỗ trợ, hôm nay, hợp đồng, hợp lệ, hợp pháp, huỷ bỏ, hủy bỏ,
huyết áp, hư hỏng, hướng dẫn, ít nhất, kế hoạch, kết hôn, kết nối, kết quả, kết thúc, khách hàng, khai báo,
khám phá, khẩn cấp, khẩu trang, khấu trừ, khôi phục, khởi hành, khởi tạo, khuôn mặt, khứ hồi, kích hoạt, kiểm tra,
kinh doanh, kỳ hạn, lãi suất, làm việc, liên hệ, liên kết, liên quan, linh hoạt, loại trừ, lựa chọn, lưu ý,
màn hình, máy ảnh, mặc định, mật khẩu, miễn phí, minh họa, mục đích, nằm viện, ngân hàng, nghề nghiệp, nghĩa vụ,
ngoại trú, ngôn ngữ, nha khoa, nhà ở, nhãn hiệu, nhân chứng, nhận diện, nhân thọ, nhân viên, nhu cầu, nội dung,
nội trú, nước ngoài, ô tô, ốm đau, phạm vi, phản hồi, pháp luật, pháp lý, phát hành, phát hiện, phát triển,
phẫu thuật, phổ biến, phù hợp, phụ nữ, phụ thuộc, phụ trách, phụ tùng, phương thức, phương tiện, quà tặng,
quá trình, quan hệ, quản lý, quan trọng, quay số, quốc gia, quốc tế, quốc tịch, quy định, quý khách, quy tắc,
quy trình, quyền lợi, quyết định, rõ ràng, rủi ro, sản phẩm, sản xuất, sao chép, sẵn sàng, sắp xếp, sinh nhật,
sinh trắc, so sánh, sở hữu, sự cố, sử dụng, sự kiện, sửa chữa, sức khoẻ, sức khỏe, tài chính, tài khoản, tài liệu,
tai nạn, tài sản, tái tục, tạm thời, tất cả, thai sản, tham gia, tham khảo, thành công, thanh toán, thành viên,
thao tác, thay đổi, thăm khám, thẩm định, thất bại, thể lệ, thiết bị, thiệt hại, thiết lập, thông báo, thông tin,
thời điểm, thời gian, thời hạn, thủ công, thu hộ, thụ hưởng, thu nhập, thủ tục, thực hiện, thường gặp, thương tật,
thường trú, tiến độ, tiền mặt, tiến trình, tiếp theo, tiếp tục, tiêu chuẩn, tìm kiếm, tín dụng, tin nhắn, tính năng,
tình trạng, toàn bộ, toàn diện, tối đa, tối thiểu, tổng đài, trả góp, trả lời, trách nhiệm, trải nghiệm, trang chủ,
trạng thái, trao đổi, trẻ em, trợ cấp, trở về, trùng khớp, trung thực, trúng thưởng, truy cập, trực tiếp,
trực tuyến, trường hợp, tùy thân, tuyệt vời, từ chối, tự động, tư vấn, tử vong, tỷ lệ, ung thư, ủy quyền, ứng dụng,
ước tính, ưu đãi, vận chuyển, vận tải, vân tay, vật chất, ví dụ, việt nam, vĩnh viễn, vui lòng, vượt quá, xác định,
xác minh, xác nhận, xác thực, xe máy, xem xét, xin lỗi, xử lý, y tế, yên tâm, yêu cầu, yêu thích
`

const known = new Set(words.split(',').map((word) => word.trim()))

/** A part of the country, as addresses name it. */
const unit = /(?:^|, )(?:Thành phố|Tỉnh|Quận|Huyện|Thị xã|Thị trấn|Phường|Xã) [\p{Lu}\d]/u
/** Every column that holds an address has room for that many letters. */
const FITS = 24
/** The narrowest tile has room for that many. */
const FITS_TILE = 11

const withWholeParts = (address: string) =>
  address
    .split(', ')
    .map((part) => (part.length > FITS ? part : part.replaceAll(' ', '\u00A0')))
    .join(', ')

/**
 * The words of a text with the blank within each of them unbreakable. One that stands alone breaks if it must, as the
 * longest do in what may be the name on a tile, and an address breaks at its commas.
 */
export function unbroken(text: string, isPart = false) {
  if (unit.test(text)) return withWholeParts(text)
  const room = isPart || text.length > FITS ? Infinity : FITS_TILE
  const whole = text.replace(/(\p{L}+) (?=(\p{L}+))/gu, (found, first: string, second: string) => {
    const word = `${first} ${second}`
    return word.length <= room && known.has(word.toLowerCase()) ? `${first}\u00A0` : found
  })
  return isPart || whole.includes(' ') ? whole : text
}
