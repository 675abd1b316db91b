import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors } from '@/backend'
import { DataRow, MessageDialog, ProgressBar } from '@/components'
import { insuredText } from '@/core/insuredText'
import { getFlowFieldTitle } from '@/core/journeyFields'
import type { QuestionProps } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { Sizes, Tone } from '@/theme'

import { application, useJourney } from '../journey/state'

/** What was begun earlier can be gone on with, or left for a new beginning. */
export default function PopupJourneyDiscardWarning({
  visible,
  input: { isNotShowStartOver },
  onAnswer,
}: QuestionProps<'PopupJourneyDiscardWarning'>) {
  useLanguage()
  const { stagePercent, relations = [] } = useJourney()
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const percent = Number.parseInt(String(stagePercent), 10) || 0
  const step = getFlowFieldTitle(application.entry('screenTitle'))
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
        {relations.length > 0 && (
          <DataRow
            label={`${I18n.insuredPerson}:`}
            value={insuredText(relations, relationships)}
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
