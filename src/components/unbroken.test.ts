/*
 * Checks which blanks become unbreakable, with ~ standing for such a blank in the expected texts.
 */
import { unbroken } from './unbroken'

// "Chuyển khoản ngân hàng" has 22 letters, so pairs may have 11 at most: the first has 12 and
// stays breakable.
test.each([
  ['Bạn chưa có yêu cầu bồi thường nào', 'Bạn chưa có yêu~cầu bồi~thường nào'],
  ['Hợp đồng, phí bảo hiểm: 2.025.000 đ', 'Hợp~đồng, phí bảo~hiểm: 2.025.000 đ'],
  ['Chuyển khoản', 'Chuyển khoản'],
  ['Chuyển khoản ngân hàng', 'Chuyển khoản ngân~hàng'],
  [
    '12 Nguyễn Thị Minh Khai nối dài, Phường Bến Nghé, Quận 1, Thành phố Hồ Chí Minh',
    '12 Nguyễn Thị Minh Khai nối dài, Phường~Bến~Nghé, Quận~1, Thành~phố~Hồ~Chí~Minh',
  ],
  ['Nguyễn Minh Anh', 'Nguyễn Minh Anh'],
])('no word of "%s" is torn apart', (text, kept) => {
  expect(unbroken(text)).toBe(kept.replaceAll('~', '\u00A0'))
})
