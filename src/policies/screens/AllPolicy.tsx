/*
 * Shows the user's policies by stage, under a banner with one tab for each stage. The lists are
 * read from the store and not from what a load returns; `policiesOf` picks those of the selected
 * stage and `PolicyList` draws them as cards. The route may name a stage, which `useStage` weighs
 * against the user's own choice, and a policy, which `useOpening` opens once it turns up.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'

import { allPolicyBannerImg, emptyPolicyImg } from '@/assets/image/policy'
import { showRefusal } from '@/backend'
import { List, Message, Missing, Screen, TabStrip, useFresh, useKeptPlace, useLastLine } from '@/components'
import { PageBanner } from '@/components/banners'
import { resetToAllProducts, useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { Colors, Sizes } from '@/theme'

import { openPolicy } from '../actions'
import { PolicyCard } from '../PolicyCard'
import type { PolicyRecord } from '../records'
import { PolicyService } from '../service'
import { policiesOf, policyStages, PolicyStageEnum } from '../stages'
import { PolicySelectors } from '../state'

const load = () => PolicyService.getAllPolicy()
const reload = () => void load().then(showRefusal)

/** What the user holds, has begun and has let go. */
export default function AllPolicy() {
  useLanguage()
  const data = useRootSelector(PolicySelectors.policyDataSelector)
  const [stage, setStage] = useStage()
  // Memoized because the effect in `useOpening` runs whenever this array is a new one.
  const policies = useMemo(() => (data ? policiesOf(data, stage) : []), [data, stage])
  const forget = useOpening(policies)
  useFresh(!!data, load)
  return (
    <Screen
      isStill
      header={
        <>
          <PageBanner
            picture={allPolicyBannerImg}
            height={150}
            title={I18n.myPolicies}
            text={I18n.manageAllYourPolicies}
          />
          {!!data?.all?.length && (
            <TabStrip
              titles={policyStages.map((key) => I18n[key])}
              selected={policyStages.findIndex((one) => one === stage)}
              onSelect={(index) => {
                // The wait has to end before the stage changes: the next list may hold the awaited
                // policy, which would then open over a user who only wanted another tab.
                forget()
                setStage(policyStages[index] ?? stage)
              }}
            />
          )}
        </>
      }
    >
      {data ? (
        <PolicyList key={stage} hasAny={!!data.all?.length} policies={policies} />
      ) : (
        <Missing load={load} />
      )}
    </Screen>
  )
}

/**
 * `hasAny` tells two kinds of empty list apart: with policies in other stages it only says that
 * none is here, without any it offers the products. The page gives it the stage as its key, so
 * another tab mounts a new list.
 */
function PolicyList({ hasAny, policies }: { hasAny: boolean; policies: PolicyRecord[] }) {
  const paddingBottom = useLastLine()
  return (
    <List
      ref={useKeptPlace<PolicyRecord>()}
      data={hasAny ? policies : []}
      keyExtractor={keyOf}
      renderItem={({ item }) => <PolicyCard policy={item} />}
      ListEmptyComponent={hasAny ? <NoneHere /> : <NoPolicy />}
      refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      windowSize={5}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  )
}

/**
 * An application without a `policyNumber` goes by its `proposalNumber`, and a record with neither
 * by its place, so the third one gets "2". Empty texts count as missing.
 */
const keyOf = ({ policyNumber, proposalNumber }: PolicyRecord, index: number) =>
  policyNumber || proposalNumber || String(index)

const NoneHere = () => <Message picture={emptyPolicyImg} title={I18n.noPolicy} />

const NoPolicy = () => (
  <Message
    picture={emptyPolicyImg}
    title={I18n.youDontHaveAnyPolicyYet}
    text={I18n.letUsProtectYourLovedOneInASnap}
    answers={[{ title: I18n.getProtectionNow, onPress: resetToAllProducts }]}
  />
)

/** The tab that the user chose last, or that the way here named. */
function useStage() {
  const params = useParams<'AllPolicy'>()
  const [chosen, choose] = useState({ params, stage: params.stage || PolicyStageEnum.Active })
  // A choice holds while the route names the stage under which it was made. If the user chose
  // "pending" under "active" and the route then names "expired", the two differ and "expired"
  // shows in that same render.
  const stage = chosen.params.stage === params.stage ? chosen.stage : params.stage || PolicyStageEnum.Active
  return [stage, (next: string) => choose({ params, stage: next })] as const
}

/** Opens the policy that the route names, once it is in the list; not any more when the user has gone on. */
function useOpening(policies: PolicyRecord[]) {
  const { policyNumber } = useParams<'AllPolicy'>()
  const navigation = useNavigation()
  // Undefined means that nothing is awaited. As a ref it can be cleared without drawing the page
  // again.
  const awaited = useRef(policyNumber)
  const forget = () => {
    awaited.current = undefined
  }
  useEffect(() => {
    const policy = awaited.current
      ? policies.find(({ carrierPolicyNumber }) => carrierPolicyNumber === awaited.current)
      : undefined
    if (!policy) return
    // Cleared before the policy opens, so that a later list with the same policy finds nothing
    // awaited.
    awaited.current = undefined
    void openPolicy(policy)
  }, [policies])
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        // Leaving the page ends the wait too, or a load that finishes late would open the policy
        // over another page.
        awaited.current = undefined
      }),
    [navigation],
  )
  return forget
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: Sizes.Regular, padding: Sizes.Medium },
})
