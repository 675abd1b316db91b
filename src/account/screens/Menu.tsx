/*
 * Draws the account menu from the groups that selectMenu derives from the store. Which rows there
 * are, their tags and what they open is decided there; this screen turns the text keys into words
 * and marks the last row and the last group.
 */
import { MenuGroup, MenuRow, Screen, Tag } from '@/components'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { AccountHeader } from '../tab/AccountHeader'
import { selectMenu } from '../tab/menu'

/** The user, and everything that can be set. */
export default function MenuScreenComponent() {
  useLanguage()
  // Titles serve as React keys, and the last group is recognised by its title too, so no two
  // groups may share one.
  const groups = useRootSelector(selectMenu)
  return (
    <Screen isPaper banner={<AccountHeader />} isLaidOver>
      {groups.map(({ title, rows }) => (
        <MenuGroup key={title} title={I18n[title]} isLast={title === groups.at(-1)?.title}>
          {rows.map(({ title: name, icon, tag, open }, index) => (
            <MenuRow
              key={name}
              icon={icon}
              title={I18n[name]}
              end={tag && <Tag look="hint" title={I18n[tag]} />}
              isMarked={!!tag}
              isLast={index === rows.length - 1}
              onPress={() => void open()}
            />
          ))}
        </MenuGroup>
      ))}
    </Screen>
  )
}
