/*
 * Draws the page of one policy from whatever record the navigation hands over. A record that is
 * too thin is looked up in the stored list and can be replaced by the server's answer; as long as
 * there is none to draw, a view with the loader stands in its place. The policy found is turned
 * into a page object, which the head, sections, documents and hotlines share. The language is
 * subscribed to at the top, the rest flows downwards.
 */
import { useCallback, useDeferredValue, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Header, Missing, Screen, SectionTitle, SupportPill, useEdges, useFresh } from '@/components'
import { Boundary } from '@/core/Boundary'
import { useParams } from '@/core/navigation'
import { RootStore, useRootSelector } from '@/core/state'
import { createTurns } from '@/core/turns'
import { I18n, useLanguage, type TextKey } from '@/i18n'
import { PlanSelectors } from '@/plan'
import { Sizes } from '@/theme'

import { usePolicyPage, type PolicyPage } from '../page/context'
import { Documents } from '../page/Documents'
import { Foot } from '../page/Foot'
import { Head } from '../page/Head'
import { Hotlines } from '../page/Hotlines'
import { InsurerAtWork } from '../page/InsurerAtWork'
import { sections, type Section } from '../page/sections'
import type { PolicyRecord } from '../records'
import { PolicyService } from '../service'
import { PolicySelectors } from '../state'
import { numberOf } from '../view'

/** One policy in full, with all that can be done with it. */
export default function PolicyDetail() {
  useLanguage()
  const { policy } = useParams<'PolicyDetail'>()
  // Nothing of one policy is left when another opens.
  return (
    <Screen isStill header={<Header end={<SupportPill />} />}>
      <Opened key={numberOf(policy)} given={policy} />
    </Screen>
  )
}

/** A caller that knows only the number of a policy gets the rest from the user's list. */
function known(policy: PolicyRecord) {
  // A carrierProductId is taken as the sign of a full record; a list without a match gives
  // undefined.
  if (policy.carrierProductId) return policy
  const all = PolicySelectors.policyDataSelector(RootStore.getState())?.all
  // Without the check for a number, two records that both lack one would match, as undefined
  // equals undefined.
  return all?.find((one) => !!numberOf(policy) && numberOf(one) === numberOf(policy))
}

function Opened({ given }: { given: PolicyRecord }) {
  // Kept in state so that all loads of this component draw their turns from the same counter.
  const [takeTurn] = useState(createTurns)
  // The record it was loaded for is kept beside the answer, so an answer is ignored as soon as
  // another record is given.
  const [loaded, setLoaded] = useState<{ since: PolicyRecord; policy: PolicyRecord }>()
  const policy = loaded?.since === given ? loaded.policy : known(given)

  const load = useCallback(async () => {
    // With neither number no request is made, and data stays undefined.
    const number = given.policyNumber || given.carrierPolicyNumber
    const isNewest = takeTurn()
    const { data } = number ? await PolicyService.getPolicyByPolicyNumber(number) : {}
    // The turn was taken before the request, so a slow earlier answer can't overwrite a newer one.
    // Without data, what is shown stays.
    if (data && isNewest()) setLoaded({ since: given, policy: data })
  }, [given, takeTurn])
  useFresh(!!policy, load)

  if (policy) return <Whole policy={policy} />
  return (
    <View style={styles.missing}>
      <Missing load={load} />
    </View>
  )
}

function Whole({ policy }: { policy: PolicyRecord }) {
  useRootSelector(PlanSelectors.planFinderSelector)
  const page = usePolicyPage(policy)
  const { bottom } = useEdges()
  // The head stands there at once; the rest is a lot to draw, and follows without keeping the user waiting.
  const isWhole = useDeferredValue(true, false)
  // The hotlines lie outside the ScrollView and so don't scroll away with the page.
  const content = (
    <View style={styles.fill}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottom + Sizes.ExtraWide }]}
      >
        <Head page={page} />
        {isWhole && <Rest page={page} />}
      </ScrollView>
      <Hotlines page={page} />
    </View>
  )
  return policy.isPendingInsurer ? <InsurerAtWork>{content}</InsurerAtWork> : content
}

/** Each stands for itself: what can't be drawn is left out. */
const Rest = ({ page }: { page: PolicyPage }) => (
  <>
    {sections.map((section, index) => (
      <Boundary key={index}>
        <Part section={section} page={page} />
      </Boundary>
    ))}
    <Boundary>
      <Documents page={page} />
    </Boundary>
    <Foot policy={page.policy} />
  </>
)

/**
 * A component of its own, so that an error in isShown, a title or draw arises below the Boundary;
 * called directly in Rest, it would escape it.
 */
function Part({ section: { isShown, title, note, draw }, page }: { section: Section; page: PolicyPage }) {
  // A section without isShown is drawn: undefined is not false.
  if (isShown?.(page) === false) return null
  return (
    <View>
      {title && <SectionTitle title={wordsOf(title, page)} note={note && wordsOf(note, page)} />}
      {draw(page)}
    </View>
  )
}

const wordsOf = (words: TextKey | ((page: PolicyPage) => string), page: PolicyPage) =>
  typeof words === 'function' ? words(page) : I18n[words]

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { paddingHorizontal: Sizes.Medium },
  missing: { padding: Sizes.Medium },
})
