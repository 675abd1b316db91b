/*
 * Heads the document step with a warning and a reminder of earlier answers, and lets the shared
 * sections follow. Everything is read from the form, so the head changes along with the answers,
 * and parts without words are left out.
 */
import { Card, HtmlText, ItemHeading, Notice, Stack, Text } from '@/components'
import { getNameJsonById } from '@/core/choices'
import { labelText } from '@/core/label'
import { useFormValue, type Form } from '@/forms'
import { useLanguage } from '@/i18n'

import { fitsType } from '../questions/answers'
import { AskingSections } from './AskingSections'
import { Words } from './Words'

/** The answer to an earlier question, in words. */
function answerTo(form: Form, id: string) {
  // Options are narrowed to those that fit the form's present answers before the chosen id is
  // looked up among them.
  const options = form.entry(id)?.options?.filter((option) => fitsType(option, form))
  return labelText(getNameJsonById(options, form.get(id)))
}

/** The documents that the claim calls for. */
export function Documents() {
  useLanguage()
  const warning = useFormValue((form) => labelText(form.entry('uploadDocumentWarning')?.params))
  // The accident question wins as soon as the form has it, answered or not; otherwise the claim
  // type names the cause.
  const cause = useFormValue((form) =>
    answerTo(form, form.entry('question_AccidentType') ? 'question_AccidentType' : 'question_ClaimType'),
  )
  const treatment = useFormValue((form) => answerTo(form, 'question_TreatmentType'))
  return (
    <>
      <Stack isFirst>
        <Words id="description" />
        {warning ? (
          <Notice>
            <HtmlText html={warning} />
          </Notice>
        ) : null}
        <Card>
          {cause ? <ItemHeading title={cause} /> : null}
          {treatment ? <Text look="note">{treatment}</Text> : null}
          <Words id="uploadDescription" />
        </Card>
      </Stack>
      <AskingSections />
    </>
  )
}
