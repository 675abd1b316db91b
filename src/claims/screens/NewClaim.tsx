/*
 * Lists the policies that a new claim can be made on. The request fills one piece of state, which
 * decides between the placeholder that loads, the cards, and a separate page for someone without a
 * policy.
 */
import { useCallback, useState } from 'react'

import { selectPolicyToClaimBanner } from '@/assets/image/claim'
import { Header, Missing, Screen, Stack, Text } from '@/components'
import { StageBanner } from '@/components/banners'
import { I18n, useLanguage } from '@/i18n'

import { PolicyToClaimCard } from '../PolicyToClaimCard'
import type { ClaimablePolicy } from '../records'
import { getClaimablePolicies } from '../requests'
import NoPolicy from './NoPolicy'

/** The policies that can be claimed on. */
export default function NewClaim() {
  useLanguage()
  // Undefined means not loaded yet, an empty list means there are none; mixing them up would show
  // the no-policy page during loading.
  const [policies, setPolicies] = useState<readonly ClaimablePolicy[]>()
  const load = useCallback(async () => {
    const { data } = await getClaimablePolicies()
    // An answer without data leaves the placeholder in place, while data without policies counts
    // as an empty list.
    if (data) setPolicies(data.policies ?? [])
  }, [])
  if (policies?.length === 0) return <NoPolicy />
  return (
    <Screen
      header={<Header />}
      banner={
        <StageBanner
          picture={selectPolicyToClaimBanner}
          product={I18n.justNewClaim}
          stage={I18n.selectPolicyToClaim}
        />
      }
    >
      <Stack isFirst>
        <Text look="body">{I18n.generalNewClaimDesc}</Text>
        {policies ? (
          policies.map((policy, index) => <PolicyToClaimCard key={index} policy={policy} />)
        ) : (
          <Missing load={load} />
        )}
      </Stack>
    </Screen>
  )
}
