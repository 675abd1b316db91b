/*
 * Shows how far one refund has come, together with its account and the facts of its policy. The
 * screen prefers the stored copy of the refund to the one in the route, and a refresh of the list
 * reaches it through that same store. For the progress, the refund is reduced to a step and two
 * flags, from which the tracker's entries are built.
 */
import { carrierName, checkGeneralSetting } from '@/backend'
import {
  Card,
  DataRow,
  Header,
  Rows,
  Screen,
  SectionTitle,
  Stack,
  SupportPill,
  Text,
  useFreshLater,
} from '@/components'
import { CardHead, CardPart, LogoBox, Tracker, type TrackedStep } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { getMatchingLanguage } from '@/core/language'
import { useParams } from '@/core/navigation'
import { convertInsuredPeriod } from '@/core/periods'
import { fmtStringDateTimeToDate } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'

import { viewRefund, type RefundRecord } from '../record'
import { RefundComplete, RefundInformation } from '../RefundInformation'
import { RefundStatus } from '../RefundStatus'
import { RefundFlowService } from '../service'
import { useRefund } from '../state'

const note = (text: string) => <Text look="note">{text}</Text>
const dayOf = (timestamp: string | null | undefined) => note(fmtStringDateTimeToDate(timestamp))

/**
 * Gives three entries: the request, the bank details and the transfer. The last two change their
 * words with the flags. Their markers come from comparing their place with the step, except that
 * submitted details are marked 'done' whatever the step.
 */
function stepsOf(refund: RefundRecord): TrackedStep[] {
  const { step, isPaid, asksForAccount } = viewRefund(refund)
  // Compares a place in the tracker with the current step. At step 2, place 1 is 'done', place 2
  // is 'now' and place 3 is 'ahead'; a step of 4 is past all three places, so each is 'done'.
  const state = (place: number) => {
    if (step === place) return 'now'
    return step > place ? 'done' : 'ahead'
  }
  // Beyond step 2 an unpaid transfer is described as being processed, with a word on how long it
  // takes; up to step 2 it is only named, with '--' in place of a note.
  const isOnItsWay = step > 2
  return [
    { title: I18n.refundRequestCreated, state: state(1), content: dayOf(refund.refundCreatedAt) },
    asksForAccount
      ? {
          title: I18n.paymentInformationRequesting,
          state: state(2),
          content: note(I18n.pleaseSubmitYourInformation),
        }
      : { title: I18n.paymentInformationSubmitted, state: 'done', content: dayOf(refund.refundSubmittedAt) },
    isPaid
      ? { title: I18n.moneyTransferred, state: state(3), content: <RefundComplete refund={refund} /> }
      : {
          title: isOnItsWay ? I18n.paymentProcessing : I18n.moneyTransfer,
          state: state(3),
          content: note(isOnItsWay ? I18n.itWouldTakeAFewWorkingDays : '--'),
        },
  ]
}

/**
 * Draws the policy from the product details that the refund itself carries, so nothing is fetched
 * here. Any of them may be missing: a sum insured that is missing or 0 shows as '--', while such a
 * premium leaves its value empty.
 */
function PolicyFacts({ refund }: { refund: RefundRecord }) {
  const { product, issueDate, expiringDate, productId } = refund
  // The setting is looked up for this product, and its outcome is handed to the formatter of the
  // insured period below.
  const isYearShown = checkGeneralSetting(GeneralSettingPropertyEnum.ListProductLifeDifferentUI, productId)
  return (
    <Card isList>
      <Rows>
        <CardPart>
          <CardHead
            start={<LogoBox insurer={product?.insurerKey} />}
            title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}
            note={getMatchingLanguage(product?.planNameVi, product?.planNameEn)}
          />
        </CardPart>
        <DataRow
          label={I18n.sumInsuredVi}
          value={product?.sumInsured ? fmtDong(product.sumInsured) : '--'}
          kind="amount"
        />
        <DataRow label={I18n.insurer} value={carrierName(product?.insurerKey)} />
        <DataRow
          label={I18n.insuredPeriod}
          value={convertInsuredPeriod(issueDate ?? '', expiringDate ?? '', isYearShown).trim()}
        />
        <DataRow
          label={I18n.premium}
          value={product?.premium ? fmtDong(product.premium) : ''}
          kind="amount"
          note={I18n.afterDiscountRefund}
        />
      </Rows>
    </Card>
  )
}

/** How far a refund is. */
export default function RefundDetailScreen() {
  useLanguage()
  const { refund: given, policy } = useParams<'RefundDetailScreen'>()
  // Matched by ebaoPolicyNo; the refund from the route is used as long as the store holds none
  // with that number.
  const refund = useRefund(given)
  // The loader writes what it gets into the store that useRefund reads, so its result needn't be
  // taken up here.
  useFreshLater(RefundFlowService.loadRefunds)
  const { product, policyNo } = refund
  return (
    <Screen header={<Header end={<SupportPill />} />}>
      <Stack isFirst>
        <RefundStatus refund={refund} />
        <CardHead
          title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}
          note={`${I18n.policyNumberVi}: ${policyNo ?? ''}`}
        />
      </Stack>
      <SectionTitle title={I18n.refundProgress} />
      <Card>
        <Tracker steps={stepsOf(refund)} />
      </Card>
      <RefundInformation refund={refund} policy={policy} />
      <SectionTitle title={I18n.policyInformation} />
      <PolicyFacts refund={refund} />
    </Screen>
  )
}
