import { masterText, type MasterRecord } from './label'
import { findBy } from './lists'
import { I18n } from '@/i18n'

/** Names whom a cover is for: "Wife and Child", "Child and others", "Wife and 3 others". Of employees it isn't told. */
export function insuredText(relations: readonly string[], relationships: readonly MasterRecord[]) {
  const [first = '', second = ''] = relations.map((id) => masterText(findBy(relationships, 'Id', id)))
  if (relations.length < 2) return first
  if (relations.length > 2) return `${first} ${I18n.and} ${relations.length - 1} ${I18n.othersPeople}`
  return `${first} ${I18n.and} ${!second || first === second ? I18n.othersPeople : second}`
}
