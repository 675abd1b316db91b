/*
 * Checks how one, two or more covered people are put into words.
 */
import { I18n } from '@/i18n'

import { insuredText } from './insuredText'

const relationships = [
  { Id: '2', Description: 'Wife', VN_Description: 'Vợ' },
  { Id: '3', Description: 'Child', VN_Description: 'Con' },
]

// From three people on, only the first is named and the rest are counted; a second one that is
// unknown or the same becomes "others".
test.each([
  ['en', ['2'], 'Wife'],
  ['en', ['2', '3'], 'Wife and Child'],
  ['en', ['3', '3'], 'Child and others'],
  ['en', ['2', '3', '3', '3'], 'Wife and 3 others'],
  ['en', ['2', ''], 'Wife and others'],
  ['en', ['unknown'], ''],
  ['vi', ['2', '3'], 'Vợ và Con'],
] as const)('in "%s" %j are called "%s"', (language, relations, expected) => {
  I18n.setLanguage(language)
  expect(insuredText(relations, relationships)).toBe(expected)
})
