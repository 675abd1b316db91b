/*
 * Checks how markup is read into runs, how line breaks and last words are tidied, and how
 * `markWords` sets words off. The tests of marked words read the markup back, so they check what
 * is shown rather than which tags were written.
 */
import { fillHtml, markWords } from '@/i18n'

import { inFlow, readMarkup, withLastWords, wordsOf } from './markup'

const plain = (text: string) => ({ text, isBold: false, isCode: false, link: undefined })

// Line breaks join the run they stand in, so "One" to "four" make a single run. Between two
// paragraphs the closing `p` adds the break, and the opening one finds itself at a line's start
// and adds none. Entities are decoded after the tags are split off, which is why `&lt;b&gt;` stays
// as words.
test.each([
  ['All <b>good</b>.', [plain('All '), { ...plain('good'), isBold: true }, plain('.')]],
  ['One<br>two</br>three<br/>four', [plain('One\ntwo\nthree\nfour')]],
  [`<p style='font-size:11px'>One</p><p>two &amp; <span>three</span></p>`, [plain('One\ntwo & three')]],
  ['Dial <code>*#06#</code>.', [plain('Dial '), { ...plain('*#06#'), isCode: true }, plain('.')]],
  ['1 < 2 &lt;b&gt;', [plain('1 < 2 <b>')]],
  ['<a href="https://example.vn/a">Here</a>', [{ ...plain('Here'), link: 'https://example.vn/a' }]],
  ['<a href="javascript:alert(1)">Here</a>', [plain('Here')]],
  ['<img src=x onerror="alert(1)"><script>alert(1)</script>Safe', [plain('Safe')]],
])('reads %s', (html, runs) => {
  expect(readMarkup(html)).toEqual(runs)
})

test('shows a name that looks like markup as it is written', () => {
  const html = fillHtml('Hello <b>{name}</b>', { '{name}': '<script>x</script>' })
  expect(readMarkup(html).map(({ text }) => text)).toEqual(['Hello ', '<script>x</script>'])
})

// A break becomes a blank only after a letter, a digit or a comma, with a closing tag allowed
// between, and before a small letter or a slash. "Error" is followed by a capital, so its break
// stays.
test.each([
  ['You are eligible to\n renew this policy', 'You are eligible to renew this policy'],
  ['Bạn đủ điều kiện\nđể tái tục.\nĐừng lo!', 'Bạn đủ điều kiện để tái tục.\nĐừng lo!'],
  ['Chuẩn bị <b>CCCD</b>\ncủa bạn', 'Chuẩn bị <b>CCCD</b> của bạn'],
  ['System Error\nPlease call', 'System Error\nPlease call'],
])('only lines that end with a sentence stay apart: %j', (text, flowing) => {
  expect(inFlow(text)).toBe(flowing)
})

// Up to eight characters are tied to any word before them; nine to twelve only to one of at most
// eight. "Successfully" has twelve, so it is tied to "Policy" but not to "Registration". A last
// word that touches a tag is left alone.
test('the last word stays with the one before it, in every line', () => {
  expect(withLastWords('Đăng ký mới!\nKhông thể <b>tái tục</b>')).toBe(
    'Đăng ký\u00A0mới!\nKhông thể <b>tái tục</b>',
  )
  expect(withLastWords('Purchase Policy Successfully')).toBe('Purchase Policy\u00A0Successfully')
  expect(withLastWords('Registration successfully')).toBe('Registration successfully')
  expect(withLastWords('Sorry')).toBe('Sorry')
})

describe('words set off in a text', () => {
  const boldIn = (html: string) => readMarkup(html).flatMap(({ text, isBold }) => (isBold ? text : []))

  // Words match by case and character for character, so "(+$" is no pattern. An empty word marks
  // nothing, and "100" wins although "10" is listed first.
  test.each([
    ['health insurance for health', ['health'], ['health', 'health']],
    ['Health', ['health'], []],
    ['nothing to find', [''], []],
    ['12 results for ‘1  a(+$’', ['12', '1  a(+$'], ['12', '1  a(+$']],
    ['3 results for ‘<b>&amp;’', ['3', '<b>&amp;'], ['3', '<b>&amp;']],
    ['the longer one wins: 100', ['10', '100'], ['100']],
  ])('%s', (text, words, found) => {
    const html = markWords(text, words)
    expect(boldIn(html)).toEqual(found)
    expect(wordsOf(html)).toBe(text)
  })

  test('whatever their case, where it is asked for', () => {
    expect(boldIn(markWords('Chọn THÊM 1', ['thêm'], { ignoresCase: true }))).toEqual(['THÊM'])
  })
})
