/*
 * Asks about financial needs in a modal that opens as soon as it is mounted. A table of fields
 * describes the questions, a second object holds their first values, and both share their keys
 * with the body sent to the backend. The form collects texts and lists, which are turned into
 * booleans and numbers only on sending. The modal closes when the backend reports success or when
 * the user skips.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import {
  eduIcon,
  financialProtectionFundIcon,
  fundIncreasesAssetsIcon,
  healthInsuranceIcon,
  retirementIcon,
} from '@/assets/image/fund'
import { answerOf, ask, RegisterFlowEnum, http, showFailure, type Answer } from '@/backend'
import { Button, FullScreenModal, ModalHead, Text } from '@/components'
import { getSession } from '@/core/session'
import {
  entriesOf,
  Field,
  FormContext,
  isComplete,
  useFormValue,
  useOwnForm,
  type FieldRow,
  type FieldTable,
  type OwnInputProps,
} from '@/forms'
import { I18n, useLanguage, type TextKey } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { TickTiles } from './TickTiles'

/**
 * A function, so that the names are read from I18n at each call and not once when the module
 * loads.
 */
const funds = () => [
  { id: '1', name: I18n.financialProtectionFund, picture: financialProtectionFundIcon },
  { id: '2', name: I18n.healthCareFund, picture: healthInsuranceIcon },
  { id: '3', name: I18n.educationFoundation, picture: eduIcon },
  { id: '4', name: I18n.fundIncreasesAssets, picture: fundIncreasesAssetsIcon },
  { id: '5', name: I18n.retirement, picture: retirementIcon },
]

/**
 * The ids matter beyond the screen: submitExploreFinance compares the answer with 'y' and takes
 * anything else as no.
 */
const yesOrNo = (label: TextKey): FieldRow => ({
  kind: 'choice',
  as: 'tiles',
  label,
  options: () => [
    { id: 'n', name: I18n.n },
    { id: 'y', name: I18n.y },
  ],
})

/**
 * The value stays a text in the form and becomes a number on sending.
 */
const amount = (label: TextKey, isNeeded: boolean): FieldRow => ({
  kind: 'text',
  as: 'money',
  label,
  hint: 'amount',
  unit: 'đ',
  isSilentWhenEmpty: true,
  isRequired: isNeeded,
})

/**
 * The order of the keys is the order of the questions on the screen. A new key needs a first value
 * below and a line in the body of submitExploreFinance too.
 */
const fields: FieldTable = {
  needFinancialPrevention: yesOrNo('accordingToYouTheFinancialPreventionForNeedsSuchAs'),
  financialPlans: {
    kind: 'own',
    label: 'forLongTermFinancialPlans',
    isRequired: false,
    Input: (field: OwnInputProps) => (
      <TickTiles {...field} value={field.value as readonly string[]} options={funds()} />
    ),
  },
  isHealthRisk: yesOrNo('whenHavingHealthRisksOrAccidents'),
  healthRisk: amount('ifUnfortunatelyHaveHealthRisksOrAccidents', true),
  isBackup: yesOrNo('withTheNeedsChosenDoYouHaveAnyBackup'),
  isInsuranceContract: yesOrNo('isTheInsuredWhoIsInvolved'),
  totalOutStanding: amount('theTotalOutstandingLoansThatYouNeedToPayAbout', false),
  averageMothlyIncome: amount('whatIsYourAverageMonthlyIncomeInThePast2Years', true),
}

/**
 * The amounts start at '0', which is complete but not above zero, so the button stays disabled
 * until both required amounts are raised.
 */
const first = {
  needFinancialPrevention: 'y',
  financialPlans: [],
  isHealthRisk: 'y',
  healthRisk: '0',
  isBackup: 'y',
  isInsuranceContract: 'y',
  totalOutStanding: '0',
  averageMothlyIncome: '0',
}

type Answers = { [Name in keyof typeof first]: string } & { financialPlans: readonly string[] }

/** The backend keeps the answers; the app doesn't. */
async function submitExploreFinance(given: Answers) {
  // The plans are sorted into a copy, so the order of ticking doesn't show and the form's own list
  // stays untouched: ['3', '1'] is sent as ['1', '3']. An empty total of loans is sent as null,
  // meaning no answer, while '0' is sent as the number 0.
  const body = {
    needFinancialPrevention: given.needFinancialPrevention === 'y',
    financialPlans: given.financialPlans.toSorted(),
    isHealthRisk: given.isHealthRisk === 'y',
    healthRisk: Number(given.healthRisk),
    isBackup: given.isBackup === 'y',
    isInsuranceContract: given.isInsuranceContract === 'y',
    totalOutStanding: given.totalOutStanding ? Number(given.totalOutStanding) : null,
    averageMothlyIncome: Number(given.averageMothlyIncome),
  }
  // Guests may answer as well; the session decides which of the two clients carries the request.
  const send = getSession() === 'signedIn' ? http.user : http.guest
  const path = RegisterFlowEnum.journeySaveExploreFinance
  return answerOf(await send.post<Answer<{ success?: boolean }>>(path, body))
}

/** Eight questions on people's needs, which lead to the form for an investment or are skipped. */
export function ExploreFinanceRequirementsComponent() {
  useLanguage()
  const [isOpen, setOpen] = useState(true)
  const form = useOwnForm(() => entriesOf(first), fields)
  // Being complete isn't enough: '0' is a filled field, yet health risk and income must be above
  // zero. The outstanding loans are left out of this check, since they may be empty or zero.
  const isReady = useFormValue(
    (form) =>
      isComplete(form) && Number(form.get('healthRisk')) > 0 && Number(form.get('averageMothlyIncome')) > 0,
    form,
  )
  // Skipping uses this too, and sends nothing.
  const close = () => setOpen(false)

  async function submit() {
    const answer = await ask(() => submitExploreFinance(form.values() as Answers))
    // Anything but a reported success keeps the modal open with the answers in place, so that the
    // user can try again.
    if (answer.data?.success) close()
    else showFailure(answer)
  }

  return (
    <FullScreenModal
      isForm
      visible={isOpen}
      title={I18n.investmentInformation}
      onClose={close}
      head={<ModalHead title={I18n.investmentInformation} closeTitle={I18n.skip} onClose={close} />}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <Text look="sectionTitle">{I18n.exploreFinanceRequirements}</Text>
        <Text look="body">{I18n.theRestRemainsAccountsToEarnFurtherInterest}</Text>
        <FormContext value={form}>
          {Object.keys(fields).map((id) => (
            <Field key={id} id={id} />
          ))}
        </FormContext>
        <Button title={I18n.continue} disabled={!isReady} onPress={submit} />
      </ScrollView>
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  page: {
    gap: Sizes.SemiLarge,
    paddingTop: Sizes.SemiLarge,
    paddingHorizontal: Sizes.Medium,
    paddingBottom: fit(64),
  },
})
