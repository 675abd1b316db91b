/** The hospitals of each city, whose names are the same in both languages. */
type Hospitals = Record<string, string[]>

/** They send their bills to the insurer. */
export const partnerHospitals: Hospitals = {
  'Thành phố Hồ Chí Minh': [
    'Bệnh viện Đa khoa Sao Mai, 18 Trần Phú, Quận 5',
    'Bệnh viện Phụ sản Hoa Sen, 204 Lý Thường Kiệt, Quận 10',
    'Bệnh viện Mắt Bình Minh, 31 Hai Bà Trưng, Quận 1',
    'Phòng khám Nhi Cầu Vồng, 9 Nguyễn Thị Thập, Quận 7',
  ],
  'Hà Nội': [
    'Bệnh viện Đa khoa Hồ Gươm Xanh, 52 Phố Huế, Hai Bà Trưng',
    'Bệnh viện Tim Thăng Long, 7 Láng Hạ, Đống Đa',
    'Phòng khám Gia đình An Lành, 120 Cầu Giấy',
  ],
  'Đà Nẵng': [
    'Bệnh viện Đa khoa Sông Hàn, 65 Bạch Đằng, Hải Châu',
    'Phòng khám Răng Hàm Mặt Biển Xanh, 14 Võ Nguyên Giáp, Sơn Trà',
  ],
}

/** Nobody insures what is treated there. */
export const excludedHospitals: Hospitals = {
  'Thành phố Hồ Chí Minh': [
    'Phòng khám Đa khoa Ánh Dương',
    'Phòng khám Thẩm mỹ Bạch Ngọc',
    'Nhà hộ sinh Hướng Dương',
  ],
  'Hà Nội': [
    'Phòng khám Đa khoa Trường Thọ',
    'Bệnh viện Thẩm mỹ Sen Vàng',
    'Phòng chẩn trị Y học cổ truyền Tâm Đức',
  ],
  'Đà Nẵng': ['Phòng khám Đa khoa Gió Lành', 'Viện Điều dưỡng Non Nước'],
}
