import { StyleSheet, View } from 'react-native'

import { askUser } from '@/core/questions'
import { useFormValue } from '@/forms'
import { FinancialPlanComponent } from '@/planPage'
import { Sizes } from '@/theme'

import { illustrationFile } from '../documents/files'
import { pricedPlan, useApplicationQuote } from '../quote'
import { PlanToCome } from '../quote/PlanToCome'

function openIllustration(link: string | undefined) {
  void askUser('PopupDocument', { ...illustrationFile(link), isInPreparation: true })
}

/** What the investment that is applied for may grow to, with the insurer's own document. */
export default function Illustration() {
  const quote = useApplicationQuote()
  const link = useFormValue((form) => form.get<string>('illustrationLink'))
  return (
    <View style={styles.section}>
      <FinancialPlanComponent
        rows={pricedPlan(quote)?.IllustrationInfo}
        // A plan without an illustration is one that can't be had, too.
        missing={<PlanToCome {...quote} state={quote.state === 'asking' ? 'asking' : 'failed'} />}
        onOpenDocument={() => openIllustration(link)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ section: { marginTop: Sizes.Large } })
