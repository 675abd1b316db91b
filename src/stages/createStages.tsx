import { useRoute } from '@react-navigation/native'
import { useState, type ComponentType } from 'react'

import { Button, ProgressStrip, Screen } from '@/components'
import { StageBanner } from '@/components/banners'
import type { RouteName } from '@/core/navigation'
import { FormContext, useFormValue, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { Sections } from '@/sections'

import type { ContinueProps, StageOfProcess, StageRow, StageTable } from './table'

/** A process that the backend leads from stage to stage. */
interface ProcessKind<Journey> {
  /** What is entered on the stage that is shown. */
  form: Form
  useJourney: () => Journey
  /** What the banner says. */
  useTitles: () => { product?: string; stage: string }
  Header: ComponentType<{ isHiddenBack?: boolean; onBackPress?: () => void }>
  /** Sends the form; its answer leads on. */
  submit: () => Promise<unknown>
  /** For a screen without a row. */
  plain: StageRow<Journey>
}

/** The button that ends most stages. */
export const ContinueButton = ({ title, isReady, onContinue }: ContinueProps) => (
  <Button title={title} disabled={!isReady} onPress={onContinue} />
)

const always = () => true

/** The stages of one kind of process: a table to which features add theirs, and the screen that shows them. */
export function createStages<Journey extends StageOfProcess>(kind: ProcessKind<Journey>) {
  const { form, useJourney, useTitles, Header, submit, plain } = kind
  const rows: StageTable<Journey> = {}

  function Stage({ row }: { row: StageRow<Journey> }) {
    useLanguage()
    const journey = useJourney()
    const titles = useTitles()
    const [Opening, setOpening] = useState(() => row.opensWith?.(journey, form))
    const { isReady = always, floats = always, first = [], Foot = ContinueButton, Content = Sections } = row
    const next: ContinueProps = {
      title: useFormValue((held) => row.continueTitle?.(journey, held), form) ?? I18n.continue,
      isReady: useFormValue((held) => isReady(journey, held), form),
      async onContinue() {
        for (const step of first) if (!(await step(journey))) return
        await (row.submit ?? submit)(journey)
      },
    }
    const isFloating = useFormValue((held) => !!row.Floating && floats(journey, held), form)

    const hasBanner = useFormValue((held) => !row.hidesBanner?.(journey, held), form)
    const goBack = useFormValue((held) => row.goesBack?.(journey, held), form)

    if (Opening) return <Opening onContinue={() => setOpening(undefined)} />
    const [total, stageNo] = row.place ?? [0, 0]
    const steps = journey.total || total
    return (
      <FormContext value={form}>
        <Screen
          header={
            <>
              <Header isHiddenBack={row.hidesBack?.(journey)} onBackPress={goBack} />
              {steps > 0 && !row.hidesProgress?.(journey) && (
                <ProgressStrip steps={steps} current={journey.stageNo || stageNo} />
              )}
            </>
          }
          banner={hasBanner && <StageBanner picture={row.picture} {...titles} />}
          foot={Foot && <Foot {...next} />}
          bar={isFloating && row.Floating && <row.Floating {...next} />}
          barLeavesAt={row.floatsUntil ?? 150}
          isBarKept={row.isFloatingKept}
        >
          <Content />
        </Screen>
      </FormContext>
    )
  }

  return {
    /** Adds kinds of stages by the name of their screen. */
    addStages: (more: Partial<Record<RouteName, StageRow<Journey>>>) => void Object.assign(rows, more),

    /** Any stage. Each begins anew, so that nothing of the one before remains. */
    StageScreen() {
      const { processId, currentStage } = useJourney()
      return <Stage key={`${processId}/${currentStage}`} row={rows[useRoute().name] ?? plain} />
    },
  }
}
