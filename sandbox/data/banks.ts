/**
 * Builds the list of banks, each with an id and a name in English and Vietnamese. The helper takes
 * its values by position, and all three are strings, so the type checker won't notice if the two
 * names are swapped: English comes first, then Vietnamese. Entries are sorted by id, and each id
 * occurs once; nothing here enforces either, so a new bank has to be put in its place by hand.
 */
const bank = (id: string, nameEn: string, nameVi: string) => ({ id, nameEn, nameVi })

/** Where claims and refunds can be paid to. */
export const banks = [
  bank('ABB', 'An Binh Bank', 'Ngân hàng An Bình'),
  bank('ACB', 'Asia Commercial Bank', 'Ngân hàng Á Châu'),
  bank('AGR', 'Bank for Agriculture and Rural Development', 'Ngân hàng Nông nghiệp và Phát triển Nông thôn'),
  bank('BAB', 'Bac A Bank', 'Ngân hàng Bắc Á'),
  bank('BIDV', 'Bank for Investment and Development', 'Ngân hàng Đầu tư và Phát triển'),
  bank('DAB', 'Dong A Bank', 'Ngân hàng Đông Á'),
  bank('EIB', 'Export Import Bank', 'Ngân hàng Xuất Nhập khẩu'),
  bank('HDB', 'Ho Chi Minh City Development Bank', 'Ngân hàng Phát triển Thành phố Hồ Chí Minh'),
  bank('MB', 'Military Bank', 'Ngân hàng Quân đội'),
  bank('MSB', 'Maritime Bank', 'Ngân hàng Hàng hải'),
  bank('NAB', 'Nam A Bank', 'Ngân hàng Nam Á'),
  bank('OCB', 'Orient Commercial Bank', 'Ngân hàng Phương Đông'),
  bank('SCB', 'Sai Gon Bank', 'Ngân hàng Sài Gòn'),
  bank('SHB', 'Saigon Hanoi Bank', 'Ngân hàng Sài Gòn – Hà Nội'),
  bank('STB', 'Saigon Thuong Tin Bank', 'Ngân hàng Sài Gòn Thương Tín'),
  bank('TPB', 'Tien Phong Bank', 'Ngân hàng Tiên Phong'),
  bank('VAB', 'Viet A Bank', 'Ngân hàng Việt Á'),
  bank('VCB', 'Bank for Foreign Trade', 'Ngân hàng Ngoại thương'),
  bank('VIB', 'International Bank', 'Ngân hàng Quốc tế'),
  bank('VTB', 'Bank for Industry and Trade', 'Ngân hàng Công thương'),
]
