/*
 * Asks whether to go on with an application begun earlier or to start over, and sums up what it
 * holds. The figures come from the open journey and its form, while the riders wanted last come
 * from the latest start. Rows for plan, riders, premium and insured persons appear only if there
 * is something to tell; step and progress are always there. The dialog handles no closing of its
 * own and ends with one of its buttons.
 */
import { StyleSheet, View } from 'react-native'

import { checkGeneralSetting, GeneralInformationSelectors } from '@/backend'
import { DataRow, MessageDialog, ProgressBar } from '@/components'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { insuredText } from '@/core/insuredText'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { masterText } from '@/core/label'
import { textsOf } from '@/core/lists'
import type { QuestionProps } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { getPlanName, PlanService } from '@/plan'
import { moneyOf } from '@/review'
import { Sizes, Tone } from '@/theme'

import { application, lastStart, useJourney } from '../journey/state'
import { RIDERS, ridersBegun, ridersNamedIn } from '../riders'

/**
 * What was begun earlier can be gone on with, or left for a new beginning. It may be for other riders and at another
 * price than what was just looked at.
 */
export default function PopupJourneyDiscardWarning({
  visible,
  input: { isNotShowStartOver },
  onAnswer,
}: QuestionProps<'PopupJourneyDiscardWarning'>) {
  useLanguage()
  const { stagePercent, relations, carrierPlanId, carrierProductId } = useJourney()
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const insured = textsOf(relations)
  // Takes a number or a text: '45%' and 45.7 both become 45, and a missing or unreadable value
  // becomes 0. The bar below then gets 0.45 or 0.
  const percent = Number.parseInt(String(stagePercent), 10) || 0
  const step = getFlowFieldTitle(application.entry('screenTitle'))
  // For products in this setting the plan's name stays empty, which also drops its row.
  const hasNoName = checkGeneralSetting(Setting.IgnorePlanNameProducts, carrierProductId)
  const plan = hasNoName ? '' : getPlanName(PlanService.getPlanById(carrierPlanId, carrierProductId))
  const riders = ridersBegun().map(masterText)
  // Riders asked for at the latest start make the row appear even if the earlier application has
  // none. It then says so, and the user sees the difference before going on.
  const areRidersWanted = ridersNamedIn(lastStart()?.request[RIDERS]).length > 0
  const premium = moneyOf(application.get('premium'))
  // Prepared here because it is left out when isNotShowStartOver is set; 'continue' is then the
  // only button. The const assertion keeps 'second' a literal, where a plain object would widen it
  // to string.
  const startOver = { title: I18n.startOver, onPress: () => onAnswer('startOver'), look: 'second' } as const
  return (
    <MessageDialog
      visible={visible}
      title={I18n.youAreCurrentlyApplyingForThisInsuranceProductBeforeDoYouWantToContinue}
      isInRow
      answers={[
        ...(isNotShowStartOver ? [] : [startOver]),
        { title: I18n.continue, onPress: () => onAnswer('continue'), look: 'main' },
      ]}
    >
      <View style={styles.progress}>
        <DataRow label={I18n.currentStep} value={step} kind="identity" />
        <DataRow label={I18n.yourProgress} value={`${percent}%`} kind="identity" />
        <ProgressBar isWarm share={percent / 100} name={I18n.yourProgress} />
        {plan ? <DataRow label={I18n.planBegun} value={plan} kind="identity" /> : null}
        {(riders.length > 0 || areRidersWanted) && (
          <DataRow label={`${I18n.riders}:`} value={riders.join(', ') || I18n.none} kind="identity" />
        )}
        {premium ? <DataRow label={`${I18n.premium}:`} value={premium} kind="identity" /> : null}
        {insured.length > 0 && (
          <DataRow
            label={`${I18n.insuredPerson}:`}
            value={insuredText(insured, relationships)}
            kind="identity"
          />
        )}
      </View>
    </MessageDialog>
  )
}

const styles = StyleSheet.create({
  progress: {
    alignSelf: 'stretch',
    paddingVertical: Sizes.Light,
    paddingHorizontal: Sizes.Medium,
    borderRadius: Sizes.Regular,
    backgroundColor: Tone.ground,
  },
})
