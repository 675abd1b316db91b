/*
 * Shows the submitted claims under four tabs, with a button for a new claim above them. The tab
 * comes from the screen's params until the user picks another, and each tab loads its own list
 * from the backend. Opening a card fetches the claim in full before the detail screen is shown.
 */
import { useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'

import { emptyClaimImg, policyClaimBannerImg } from '@/assets/image/policy-claim'
import { showRefusal } from '@/backend'
import {
  Button,
  List,
  Message,
  Missing,
  Screen,
  Stack,
  TabStrip,
  Text,
  useFresh,
  useLastLine,
} from '@/components'
import { PageBanner } from '@/components/banners'
import { globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { Colors, Sizes } from '@/theme'

import { ClaimCard } from '../ClaimCard'
import type { ClaimSummary } from '../records'
import { askForClaim, getClaims } from '../requests'

/** Which claims are seen; the backend sorts them. */
const filters = ['all', 'reviewing', 'done', 'rejected'] as const
/**
 * Derived from the list, so a filter added there joins the type as well. Each one must also be a
 * key of I18n, which names the tabs.
 */
export type ClaimFilter = (typeof filters)[number]

/**
 * A stage that is missing or unknown falls back to 'all' rather than leaving no tab selected.
 */
const filterOf = ({ stage }: { stage?: string }): ClaimFilter =>
  filters.find((filter) => filter === stage) ?? 'all'

/** The claims that were submitted, and the way to a new one. */
export default function ClaimsScreen() {
  useLanguage()
  const params = useParams<'ClaimScreen'>()
  // The choice is kept with the params it was made under. If the user picks 'done' and is later
  // led here with new params of stage 'all', the objects differ and 'all' wins, with no effect
  // needed to reset the state.
  const [chosen, choose] = useState({ params, filter: filterOf(params) })
  // What leads here anew says what is to be seen.
  const filter = chosen.params === params ? chosen.filter : filterOf(params)
  return (
    <Screen
      isStill
      header={
        <>
          <PageBanner
            picture={policyClaimBannerImg}
            height={150}
            title={I18n.claimRequest}
            text={I18n.allYouNeedForClaims}
          />
          <TabStrip
            titles={filters.map((key) => I18n[key])}
            selected={filters.indexOf(filter)}
            onSelect={(index) => choose({ params, filter: filters[index] ?? filter })}
          />
        </>
      }
    >
      <ClaimList key={filter} filter={filter} />
    </Screen>
  )
}

/**
 * Its parent keys it by filter, so a change of tab mounts it anew and the claims of one tab are
 * not seen under another.
 */
function ClaimList({ filter }: { filter: ClaimFilter }) {
  const paddingBottom = useLastLine()
  // Undefined means not loaded yet, an empty list that there are none; the empty view depends on
  // the difference.
  const [claims, setClaims] = useState<readonly ClaimSummary[]>()
  // A failed answer leaves the claims alone but is still returned, so that the caller can show the
  // refusal.
  const load = useCallback(async () => {
    const answer = await getClaims(filter)
    if (answer.data) setClaims(answer.data.claimList)
    return answer
  }, [filter])
  useFresh(!!claims, load)
  // What was loaded before stays.
  const reload = () => void load().then(showRefusal, () => {})
  // A claim with an empty processId is keyed by its place in the list, since several such claims
  // would otherwise share one key.
  return (
    <List
      data={claims ?? []}
      keyExtractor={({ processId }, index) => processId || String(index)}
      renderItem={({ item }) => <ClaimCard claim={item} onOpen={openClaim} />}
      ListHeaderComponent={<NewClaim />}
      ListEmptyComponent={claims ? <NoClaim /> : <Missing load={load} />}
      refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
      initialNumToRender={4}
      // Drawn ahead, a few at a time, so that nothing is left to do while the user scrolls.
      maxToRenderPerBatch={2}
      windowSize={101}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  )
}

/**
 * The detail screen takes the whole claim as its param, so without data there is nothing to open
 * and the user stays on the list.
 */
async function openClaim({ processId }: ClaimSummary) {
  const { data } = await askForClaim(processId)
  if (data) globalNavigate(ScreenEnum.ClaimDetailComponent, { claimData: data })
}

const NewClaim = () => (
  <Stack>
    <Text look="body" center>
      {I18n.followingOurClaimProcessToGetYourBenefitsRightOnYourMobileDevice}
    </Text>
    <Button title={I18n.newClaim} onPress={() => globalNavigate(ScreenEnum.GeneralNewClaimRequestScreen)} />
  </Stack>
)

const NoClaim = () => <Message picture={emptyClaimImg} title={I18n.youDonNotHaveAnyClaimForNow} />

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: Sizes.Regular, padding: Sizes.Medium },
})
