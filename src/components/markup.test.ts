import { fillHtml } from '@/i18n'

import { readMarkup } from './markup'

const plain = (text: string) => ({ text, isBold: false, link: undefined })

test.each([
  ['All <b>good</b>.', [plain('All '), { text: 'good', isBold: true, link: undefined }, plain('.')]],
  ['One<br>two</br>three<br/>four', [plain('One\ntwo\nthree\nfour')]],
  [`<p style='font-size:11px'>One</p><p>two &amp; <span>three</span></p>`, [plain('One\ntwo & three')]],
  ['1 < 2 &lt;b&gt;', [plain('1 < 2 <b>')]],
  [
    '<a href="https://example.vn/a">Here</a>',
    [{ text: 'Here', isBold: false, link: 'https://example.vn/a' }],
  ],
  ['<a href="javascript:alert(1)">Here</a>', [plain('Here')]],
  ['<img src=x onerror="alert(1)"><script>alert(1)</script>Safe', [plain('Safe')]],
])('reads %s', (html, runs) => {
  expect(readMarkup(html)).toEqual(runs)
})

test('shows a name that looks like markup as it is written', () => {
  const html = fillHtml('Hello <b>{name}</b>', { '{name}': '<script>x</script>' })
  expect(readMarkup(html).map(({ text }) => text)).toEqual(['Hello ', '<script>x</script>'])
})
