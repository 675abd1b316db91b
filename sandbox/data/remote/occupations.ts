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

/** One product doesn't insure soldiers, and only that one knows freelancers. */
const particular = [
  { id: '9', excluded: ['20001'] },
  { id: '18', job_vi: 'Làm việc tự do', job_en: 'Freelancer', included: ['20001'] },
]

const everywhere = names.map(([job_vi, job_en], index) => ({ id: String(index + 1), job_vi, job_en }))
const occupationsJson = [
  ...everywhere.map((job) => ({ ...job, ...particular.find(({ id }) => id === job.id) })),
  ...particular.slice(1),
]

export default { occupationsJson }
