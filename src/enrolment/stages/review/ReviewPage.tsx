/*
 * Shows the application for a last look, with the terms to be known below the button. A missing
 * agent is pointed out once on arrival, which by itself stops nobody: hasAgent asks again when the
 * user goes on. The call centre is asked about only where the form has a consult button.
 */
import { StyleSheet, View } from 'react-native'

import { warnInfoIcon } from '@/assets/image/icon'
import { HtmlText, Notice, Picture } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { labelText } from '@/core/label'
import { getMatchingLanguageTerms } from '@/core/language'
import { askUser } from '@/core/questions'
import { useForm } from '@/forms'
import { Sections } from '@/sections'
import { ContinueButton, type ContinueProps } from '@/stages'
import { Sizes } from '@/theme'

import { currentJourney } from '../../journey/state'
import { CallCheck } from './CallCheck'
import { isAgentMissing } from './checkOut'

export function ReviewPage() {
  const form = useForm()
  useEffectOnce(() => {
    if (isAgentMissing(currentJourney())) void askUser('PopupWarningInputZUZIvuro')
  })
  return (
    <>
      <Sections />
      {form.entry('consultButton') && <CallCheck />}
    </>
  )
}

/** What is to be known before anybody checks out stands below the button. */
export function ReviewFoot(next: ContinueProps) {
  // Without that entry params is undefined: the empty object keeps the destructuring from failing,
  // and the notice is left out.
  const params = useForm().entry('noticeInformation')?.params
  const { vi, en } = (params?.lang ?? {}) as Record<'vi' | 'en', { terms?: string[] } | undefined>
  // Each term is also the key of its row, so no two in the list may be the same.
  const terms = getMatchingLanguageTerms(vi?.terms, en?.terms)
  return (
    <>
      <ContinueButton {...next} />
      {params && (
        <Notice icon={<Picture source={warnInfoIcon} size={24} />}>
          <HtmlText look="name" html={labelText(params)} />
          <View style={styles.terms}>
            {terms.map((term) => (
              <HtmlText key={term} look="body" html={term} />
            ))}
          </View>
        </Notice>
      )}
    </>
  )
}

const styles = StyleSheet.create({ terms: { gap: Sizes.Light, marginTop: Sizes.Light } })
