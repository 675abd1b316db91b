import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { accountRefundIcon, refundNoLogo } from '@/assets/image/refund'
import { showRefusal } from '@/backend'
import { Message, Missing, Screen, SupportPill, TabStrip } from '@/components'
import { PlateBanner } from '@/components/banners'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { Colors, Sizes } from '@/theme'

import { viewRefund } from '../record'
import { RefundCard } from '../RefundCard'
import { RefundFlowService } from '../service'
import { useRefunds } from '../state'

const tabs = ['inProgress', 'completed'] as const
const nothing = { inProgress: 'noRefundInProgressData', completed: 'noRefundCompletedData' } as const

const load = RefundFlowService.getCrmRefund
const reload = () => void load().then(showRefusal)

/** What the user gets back for cancelled policies. */
export default function RefundScreen() {
  useLanguage()
  const refunds = useRefunds()
  const [tab, setTab] = useState<(typeof tabs)[number]>('inProgress')
  const shown = refunds?.filter((refund) => viewRefund(refund).isPaid === (tab === 'completed'))
  return (
    <Screen
      isStill
      header={
        <>
          <PlateBanner
            icon={accountRefundIcon}
            title={I18n.refundBanner}
            text={I18n.refundBannerDesc.replace('\n', ' ')}
            onBack={globalGoBack}
            middle={<SupportPill />}
          />
          {!!refunds?.length && (
            <TabStrip
              titles={tabs.map((name) => I18n[name])}
              selected={tabs.indexOf(tab)}
              onSelect={(place) => setTab(tabs[place] ?? tab)}
            />
          )}
        </>
      }
    >
      <FlatList
        data={shown ?? []}
        keyExtractor={({ ebaoPolicyNo }, place) => ebaoPolicyNo ?? String(place)}
        renderItem={({ item }) => <RefundCard refund={item} />}
        refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={
          refunds ? (
            <Nothing words={refunds.length ? I18n[nothing[tab]] : undefined} />
          ) : (
            <Missing load={load} />
          )
        }
        contentContainerStyle={styles.page}
      />
    </Screen>
  )
}

const Nothing = ({ words }: { words?: string }) =>
  words ? (
    <Message picture={refundNoLogo} title={words} />
  ) : (
    <Message picture={refundNoLogo} title={I18n.noRefundDataTitle} text={I18n.noRefundDataDesc} />
  )

const styles = StyleSheet.create({
  page: { gap: Sizes.Regular, padding: Sizes.Medium, paddingBottom: Sizes.Large },
})
