/*
 * Puts the page of a plan together and connects its price with the purchase. The state of the page
 * and the draft of the customer come from usePlanPageState and reach the blocks through two
 * contexts. From the quote and the chosen riders it works out one premium, which goes to the bar
 * and into the purchase, while the summary at the foot does the same sum for itself. Both buttons
 * share one start function, so a press on either is ignored while a purchase is already beginning.
 */
import { useRoute } from '@react-navigation/native'

import { selectTold } from '@/answers'
import { OfflineSettingSelector, preloadImageService } from '@/backend'
import { Button, PageTitle, Picture, Screen, Stack } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { matchingText } from '@/core/language'
import { getS3ResourceLink } from '@/core/links'
import { findBy, recordsOf } from '@/core/lists'
import { ScreenEnum, useParams } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { getProductName } from '@/plan'

import { useReferralCampaign } from '../campaign'
import { Blocks } from '../page/blocks'
import { PlanDetailHeader } from '../page/PlanHeader'
import { DraftContext, PlanPageContext } from '../page/PlanPage'
import { usePlanPageState } from '../page/usePlanPageState'
import { useBackAtTop } from '../page/useBackAtTop'
import { FloatBottomDetailComponent } from '../price/FloatBottomDetailComponent'
import { shownPremium } from '../price/price'
import { PriceSummary } from '../price/PriceSummary'
import { FROM_PLAN_PAGE, useStartPurchase } from '../purchase'

/** The page of a plan, in the form that its product has. */
export default function PlanDetailScreen() {
  const plan = useParams<'PlanDetail'>()
  // The same component serves both routes, and only the name tells them apart. The older form has
  // no price summary and no bar.
  const isFirstGeneration = useRoute().name === ScreenEnum.PlanDetail
  // With the ids as its key the page is built anew for another plan, so riders chosen for one
  // can't remain in the draft of the next.
  return <PlanPage key={`${plan.productId} ${plan.planId}`} {...{ plan, isFirstGeneration }} />
}

interface PlanPageProps {
  plan: PlanReference
  isFirstGeneration: boolean
}

function PlanPage({ plan, isFirstGeneration }: PlanPageProps) {
  useLanguage()
  const { page, draft } = usePlanPageState(plan, isFirstGeneration)
  const { planId, productId, subCategoryId, reference, listed, configuration, quote, setWhole } = page
  // Held by sub-category, so the answers given for one list of plans apply to each plan opened
  // with the same subCategoryId.
  const told = useRootSelector(selectTold(subCategoryId))
  const { chosen, employees } = draft
  const onScroll = useBackAtTop(() => setWhole(false))
  const findCampaign = useReferralCampaign({ plan: reference, from: FROM_PLAN_PAGE })
  // Runs once for each plan, because the key above mounts a new page. Nothing waits for the
  // images.
  useEffectOnce(() => void preloadImageService.preloadTncImages(productId))

  // Stays undefined until there is a priced quote, since 0 would be shown as a real price. A total
  // of 1,000,000 with a rider of 200,000 gives 1,200,000 here without asking the gateway.
  const premium = quote.plan && quote.state === 'priced' ? shownPremium(quote.plan, chosen) : undefined
  // Made anew at each render, so a press takes the choices as they are at that moment. A purchase
  // that has begun keeps those it started with.
  const purchase = { plan: reference, isFirstGeneration, chosen, employees, premium }
  const start = useStartPurchase(purchase, findCampaign)

  const about = configuration?.description
  // The newer form prefers this configured name to the listed one; the older form uses it only if
  // the list has none.
  const ownName = matchingText(configuration?.name)
  return (
    <PlanPageContext value={page}>
      <DraftContext value={draft}>
        <Screen
          header={<PlanDetailHeader />}
          banner={<Banner productId={productId} />}
          isLaidOver
          onScroll={onScroll}
          barLeavesAt={150}
          foot={
            !page.isRefused && (
              <>
                {!isFirstGeneration && <PriceSummary {...{ planId, productId, told, quote, chosen }} />}
                <Button title={I18n.getThisPolicy} onPress={start} />
              </>
            )
          }
          bar={
            !isFirstGeneration &&
            !page.isRefused && (
              <FloatBottomDetailComponent
                planId={planId}
                productId={productId}
                told={told}
                premium={premium}
                isAsking={quote.state === 'asking'}
                onRetry={quote.state === 'failed' ? quote.retry : undefined}
                riderCount={chosen.length}
                onStartJourney={start}
              />
            )
          }
        >
          <PageTitle
            title={(!isFirstGeneration && ownName) || getProductName(listed) || ownName}
            text={matchingText(about)}
          />
          <Stack>
            <Blocks />
          </Stack>
        </Screen>
      </DraftContext>
    </PlanPageContext>
  )
}

/**
 * The banners come from the remote settings, whose shape is only assumed by the type given here. A
 * product without an entry or a link hands Picture no source instead of a broken address.
 */
function Banner({ productId }: { productId: string }) {
  const { imageBanner } = useRootSelector(OfflineSettingSelector.bannerListSelector)
  const banners = recordsOf<{ productId: string; imageLinkVN: string }>(imageBanner)
  const link = findBy(banners, 'productId', productId)?.imageLinkVN
  return (
    <Picture
      source={link ? { uri: getS3ResourceLink(link) } : undefined}
      width={390}
      height={219}
      contentFit="cover"
    />
  )
}
