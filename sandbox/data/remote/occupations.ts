/** What people live on, in Vietnamese and English. The seventeenth asks for words of their own. */
const names = [
  ['Nhân viên văn phòng', 'Office worker'],
  ['Kinh doanh, buôn bán', 'Trader'],
  ['Giáo viên, giảng viên', 'Teacher'],
  ['Bác sĩ, dược sĩ, điều dưỡng', 'Doctor, pharmacist or nurse'],
  ['Kỹ sư, kiến trúc sư', 'Engineer or architect'],
  ['Công nghệ thông tin', 'Information technology'],
  ['Tài chính, ngân hàng, bảo hiểm', 'Finance, banking or insurance'],
  ['Công chức, viên chức', 'Civil servant'],
  ['Lực lượng vũ trang', 'Armed forces'],
  ['Công nhân', 'Factory worker'],
  ['Nông dân, ngư dân', 'Farmer or fisher'],
  ['Lái xe, giao hàng', 'Driver or courier'],
  ['Du lịch, nhà hàng, khách sạn', 'Tourism, restaurants or hotels'],
  ['Học sinh, sinh viên', 'Pupil or student'],
  ['Nội trợ', 'Homemaker'],
  ['Nghỉ hưu', 'Retired'],
  ['Nghề khác', 'Other'],
] as const

const occupationsJson = names.map(([job_vi, job_en], index) => ({ id: String(index + 1), job_vi, job_en }))

export default { occupationsJson }
