/*
 * Checks the two language tables against each other, then the switching of language, lookup by
 * key, the hotline number and the filling of placeholders. Language and hotline are shared by all
 * tests here and are not reset, so tests set the language they need.
 */
import { act, render, screen } from '@testing-library/react'
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { Text } from 'react-native'

import { bold, fill, fillHtml, I18n, LanguageCode, setHotline, useLanguage } from '.'
import { en } from './en'
import { vi } from './vi'

describe('the tables', () => {
  type Tree = string | { [key: string]: Tree }
  // Flattens nested texts into pairs of path and text: { a: { b: 'x' } } gives [['/a/b', 'x']].
  const texts = (tree: Tree, path = ''): [string, string][] =>
    typeof tree === 'string'
      ? [[path, tree]]
      : Object.entries(tree).flatMap(([key, member]) => texts(member, `${path}/${key}`))
  // Sorted, because word order differs between languages. Repeats stay, so '{n} of {n}' gives two
  // entries, and a text without placeholders gives an empty list.
  const placeholders = (tree: Tree) =>
    Object.fromEntries(
      texts(tree).map(([path, text]) => [path, (text.match(/\$?\{+[^}]*\}+|%\w+%/g) ?? []).toSorted()]),
    )

  test('hold the same keys and placeholders in both languages', () => {
    // Where Vietnamese differs on purpose, its own placeholders are listed by path. An entry that
    // no longer matches the table fails the test as well.
    const ownInVietnamese = {
      '/youWillBeTheOwnerOfThisPolicy': ['{%s%}'],
      '/mgmCodeCantTitle': [],
      '/questionnaireDeclare': ['{bạn}'],
    }
    expect(placeholders(vi)).toEqual({ ...placeholders(en), ...ownInVietnamese })
  })

  test.each([
    ['oneMore', 'selectOneMorePoliciesToCompare'],
    ['effectDateHighlighted', 'youCanAdjustTheEffectiveDate'],
    ['noteFinacialPlanBolFirst', 'noteFinacialPlan'],
    ['noteFinacialPlanBolSecond', 'noteFinacialPlan'],
    ['additionalBenfitForEmployeesDescriptionByHighlightedText', 'additionalBenfitForEmployeesDescription'],
    ['numberOfFamilyMembersDescHighlighted', 'numberOfFamilyMembersDesc'],
    ['rpGuide2', 'rpGuide2Full'],
  ] as const)('hold %s, which is set off, within %s', (phrase, sentence) => {
    // The phrase has to occur letter for letter, capitals included, so edit it together with its
    // sentence.
    expect(en[sentence]).toContain(en[phrase])
    expect(vi[sentence]).toContain(vi[phrase])
  })

  test('hold each key in one file only', () => {
    // Reads the folder itself, so a file that was not added to the index shows up as keys missing
    // from en.
    const keys = readdirSync(join(__dirname, 'en'))
      .filter((file) => file !== 'index.ts')
      .flatMap((file) => Object.values<object>(require(`./en/${file}`)).flatMap(Object.keys))
    // Keeps keys that already occurred earlier: a, b, a leaves a.
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([])
    expect(keys.toSorted()).toEqual(Object.keys(en).toSorted())
  })
})

describe('the current language', () => {
  // Relies on no test before it having chosen a language.
  test('is Vietnamese until another is chosen', () => {
    expect([I18n.getLanguage(), I18n.back]).toEqual(['vi', 'Trở về'])
    I18n.setLanguage(LanguageCode.English)
    expect([I18n.getLanguage(), I18n.back]).toEqual(['en', 'Back'])
  })

  test('redraws what shows it', () => {
    I18n.setLanguage('en')
    function Title() {
      return <Text>{`${useLanguage()}: ${I18n.back}`}</Text>
    }
    render(<Title />)
    // The component is drawn in English first, so the Vietnamese text can come from a redraw
    // alone. act lets React finish that before the check.
    act(() => I18n.setLanguage('vi'))
    expect(screen.getByText('vi: Trở về')).toBeTruthy()
  })
})

test('a key that arrives in data gives its text, or nothing', () => {
  I18n.setLanguage('en')
  expect(I18n.getString('error409')).toBe('NID/ Citizen Card Number is registered by another user')
  // Plain objects inherit constructor and __proto__, so a bare lookup would return something that
  // is not a text.
  for (const key of ['error418', 'constructor', '__proto__', 'popupCrackedScreen']) {
    expect(I18n.getString(key)).toBeUndefined()
  }
})

test('the hotline number stands in the texts that name it', () => {
  I18n.setLanguage('en')
  setHotline('19001234')
  expect(I18n.pleaseContactCSHotlineForSupport).toBe('Call to CS Hotline 19001234?')
  // The number must reach nested texts too.
  expect(I18n.paymentInstructionInfos.note).toContain('19001234')
})

describe('filling', () => {
  // The second case lists its values against their order in the text, which fill sorts by
  // position. The third would go wrong with String.replace, which reads $& as the match.
  test.each([
    ['only the first of a placeholder', '{n} of {n}', { '{n}': 2 }, '2 of {n}'],
    ['never a placeholder within a value', '{1} ‘{2}’', { '{2}': '{1}', '{1}': 3 }, '3 ‘{1}’'],
    ['dollar signs as they are', 'Pay {1}', { '{1}': '$& $1' }, 'Pay $& $1'],
    ['what surrounds a placeholder too', 'Unread {%s%}', { ' {%s%}': '' }, 'Unread'],
    ['nothing without a placeholder', 'Unread', { '{1}': 'x' }, 'Unread'],
  ])('replaces %s', (_, text, values, filled) => {
    expect(fill(text, values)).toBe(filled)
  })

  // Both ways are covered: fillHtml escapes the value itself, whereas fill relies on bold to have
  // done it. Signs become character codes, < being 60, and the tags of the surrounding text stay
  // markup.
  test('values never become markup', () => {
    const name = '<img src=x onerror="alert(1)">'
    const shown = '&#60;img src=x onerror=&#34;alert(1)&#34;&#62;'
    expect(fillHtml('<b>{name}</b>', { '{name}': name })).toBe(`<b>${shown}</b>`)
    expect(fill('Hello {name}', { '{name}': bold(name) })).toBe(`Hello <b>${shown}</b>`)
  })
})
