/*
 * Shows one page at a time above a strip of tabs. The table of pages gives both the tab titles
 * and, through the selected index, the component to draw.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors } from '@/theme'

import { TabStrip } from '../TabStrip'
import { Pieces } from './Pieces'
import { Account } from './scenes/Account'
import { Claim } from './scenes/Claim'
import { Payment } from './scenes/Payment'
import { Plan } from './scenes/Plan'
import { Policies } from './scenes/Policies'
import { Review } from './scenes/Review'
import { Wallet } from './scenes/Wallet'

const pages: Record<string, () => ReactNode> = {
  Pieces,
  Plan,
  Review,
  Payment,
  Policies,
  Claim,
  Wallet,
  Account,
}

/** The kit at a glance: each piece in its states, then whole pages made of them, and what others have to show. */
export function Showcase({ more }: { more?: typeof pages }) {
  const [selected, setSelected] = useState(0)
  // A name in more that pages already has replaces that page in its place; new names follow, the
  // first at index 8.
  const all = { ...pages, ...more }
  const names = Object.keys(all)
  // An index without a name, as when more shrinks, falls back to Pieces.
  const Page = all[names[selected] ?? ''] ?? Pieces
  return (
    <View style={styles.showcase}>
      <View style={styles.page}>
        <Page />
      </View>
      <TabStrip titles={names} selected={selected} onSelect={setSelected} />
    </View>
  )
}

const styles = StyleSheet.create({
  showcase: { flex: 1, backgroundColor: Colors.White },
  page: { flex: 1 },
})
