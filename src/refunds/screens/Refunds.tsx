/*
 * Lists the user's refunds under two tabs, one for those still open and one for those paid. The
 * list comes from the shared refund state, which a pull loads again. An undefined list and an
 * empty one mean different things: the first offers to load, the second shows a general message
 * and no tabs.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { refundBanner, refundNoLogo } from '@/assets/image/refund'
import { showRefusal } from '@/backend'
import {
  Header,
  inFlow,
  List,
  Message,
  Missing,
  PageTitle,
  Screen,
  SupportPill,
  TabStrip,
  useFresh,
} from '@/components'
import { TableBanner } from '@/components/banners'
import { I18n, useLanguage } from '@/i18n'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { Colors, Sizes } from '@/theme'

import { viewRefund } from '../record'
import { RefundCard } from '../RefundCard'
import { RefundFlowService } from '../service'
import { useRefunds } from '../state'

/**
 * The order is that of the tab strip, which works with places: indexOf turns the open tab into a
 * place, and a selected place is turned back into a name. The names are also keys of the titles in
 * I18n.
 */
const tabs = ['inProgress', 'completed'] as const
/**
 * Text keys for an empty tab, used only while the user has refunds under the other one.
 */
const nothing = { inProgress: 'noRefundInProgressData', completed: 'noRefundCompletedData' } as const

const load = RefundFlowService.getCrmRefund
/**
 * Unlike the load on opening, a pull passes its answer to showRefusal, so that the user can be
 * told why it failed.
 */
const reload = () => void load().then(showRefusal)

/** What the user gets back for cancelled policies. */
export default function RefundScreen() {
  useLanguage()
  const refunds = useRefunds()
  // An empty list counts as held, since only undefined turns into false here.
  useFresh(!!refunds, RefundFlowService.loadRefunds)
  const [tab, setTab] = useState<(typeof tabs)[number]>('inProgress')
  // Stays undefined until the refunds are loaded. An unpaid refund passes under 'inProgress'
  // because false === false, and a paid one under 'completed' because true === true, so no refund
  // stands under both tabs.
  const shown = refunds?.filter((refund) => viewRefund(refund).isPaid === (tab === 'completed'))
  return (
    <Screen isStill header={<Header end={<SupportPill />} />}>
      <List
        data={shown ?? []}
        keyExtractor={({ ebaoPolicyNo }, place) => ebaoPolicyNo ?? String(place)}
        renderItem={({ item }) => <RefundCard refund={item} />}
        refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
        ListHeaderComponent={
          <>
            <TableBanner picture={refundBanner} />
            <View style={styles.title}>
              <PageTitle title={I18n.refundBanner} text={inFlow(I18n.refundBannerDesc)} />
            </View>
            {!!refunds?.length && (
              <TabStrip
                titles={tabs.map((name) => I18n[name])}
                selected={tabs.indexOf(tab)}
                onSelect={(place) => setTab(tabs[place] ?? tab)}
              />
            )}
          </>
        }
        ListHeaderComponentStyle={styles.head}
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

/**
 * Words are passed when only the open tab is empty; without them the user has no refunds at all
 * and gets the general title and text. Standing below its use is fine, as it is read only when the
 * screen renders.
 */
const Nothing = ({ words }: { words?: string }) =>
  words ? (
    <Message picture={refundNoLogo} title={words} />
  ) : (
    <Message picture={refundNoLogo} title={I18n.noRefundDataTitle} text={I18n.noRefundDataDesc} />
  )

const styles = StyleSheet.create({
  page: { gap: Sizes.Regular, paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Large },
  // As wide as the screen.
  head: { marginHorizontal: -Sizes.Medium, marginBottom: Sizes.ExtraLight },
  title: { paddingHorizontal: Sizes.Medium },
})
