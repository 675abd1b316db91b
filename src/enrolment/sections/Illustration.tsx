import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RegisterFlowEnum, storedFile } from '@/backend'
import { Failed, Skeleton } from '@/components'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import type { DayLike } from '@/core/day'
import { findBy } from '@/core/lists'
import { askUser } from '@/core/questions'
import { getFileName } from '@/core/text'
import { usePlanQuote, type QuoteRequest } from '@/plan'
import { FinancialPlanComponent } from '@/planPage'
import { Sizes } from '@/theme'

import { useJourney, useJourneyFields } from '../journey/state'
import type { JourneyField, JourneyInfo } from '../journey/types'
import { quoteRequestOf } from '../review/quoteRequest'

const valueOf = (fields: readonly JourneyField[], id: string) => findBy(fields, 'id', id)?.value

/** The insured person may stand outside a section of their own. */
function requestOf(journey: JourneyInfo, fields: readonly JourneyField[]): QuoteRequest {
  const birth = valueOf(fields, 'insuredDateOfBirth') as DayLike
  const gender = valueOf(fields, 'insuredGender')
  return {
    ...(birth ? { DOB: convertDateToStringEBaoFormat(birth) } : {}),
    ...(gender ? { Gender: gender } : {}),
    ...quoteRequestOf(journey, fields),
  }
}

/** What the investment that is applied for may grow to, with the insurer's own document. */
export default function Illustration() {
  const journey = useJourney()
  const fields = useJourneyFields()
  const [request] = useState(() => requestOf(journey, fields))
  const { plan, state, retry } = usePlanQuote(request)

  const code = getFileName(valueOf(fields, 'illustrationLink') as string | undefined)
  const file = `${RegisterFlowEnum.getIllustrationByCode}?code=${encodeURIComponent(code)}`
  return (
    <View style={styles.section}>
      <FinancialPlanComponent
        rows={plan?.IllustrationInfo}
        missing={state === 'asking' ? <Skeleton rows={2} /> : <Failed onRetry={retry} />}
        onOpenDocument={() => void askUser('PopupDocument', { ...storedFile(file), isInPreparation: true })}
      />
    </View>
  )
}

const styles = StyleSheet.create({ section: { marginTop: Sizes.Large } })
