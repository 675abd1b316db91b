/*
 * Lets a company fill in its contact and sends it to the backend. The form starts from blank
 * values plus the number of employees already answered elsewhere, and the table of fields decides
 * what is drawn and checked. Submit opens once the form is complete. A confirmed success leads to
 * the thank-you page, and any other answer shows the failure and leaves the form in place.
 */
import { employeeImageBanner } from '@/assets/image/number-employee'
import { answerIn } from '@/answers'
import { ask, showFailure } from '@/backend'
import { Button, Card, Header, Picture, Screen, SectionTitle, SupportPill } from '@/components'
import { resetNavigation, resetToAllProducts, ScreenEnum } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { SubCategoryNameEnum } from '@/core/products'
import { entriesOf, Field, FormContext, isComplete, useFormValue, useOwnForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { fields } from '../fields'
import { submitFormEmployeeCare } from '../service'

/**
 * The starting value of each field, whose keys must match those in the table of fields. The type
 * Lead is taken from it, so a new field has to be added here as well.
 */
const noLead = {
  companyName: '',
  contactPerson: '',
  contactPhone: '',
  employeeNumber: '',
  beneficiaryOption: '',
  description: '',
}
type Lead = typeof noLead

/**
 * Takes out the three values that need a change, while the rest goes as typed. "0912345678"
 * becomes "+84912345678" and "1200" becomes 1200. An empty benefit spreads to nothing, so its key
 * is left out of the request.
 */
async function send({ contactPhone, employeeNumber, beneficiaryOption, ...lead }: Lead) {
  const answer = await ask(() =>
    submitFormEmployeeCare({
      ...lead,
      contactPhone: fmtPhoneNumber(contactPhone),
      employeeNumber: Number(employeeNumber),
      ...(beneficiaryOption && { beneficiaryOption }),
    }),
  )
  // A reply without an error is not enough: success has to be told. Otherwise the page stays, so
  // the user can press Submit again without typing anew.
  if (answer.data?.success) resetNavigation(ScreenEnum.SubmitFormCompanySuccess)
  else showFailure(answer)
}

/** A company leaves its contact, and is called. */
export default function ContactHotLineEmployeeScreen() {
  useLanguage()
  // The number of employees stands after the blank values in order to replace the blank one. It is
  // turned into text, as the form holds its values as strings until they are sent.
  const form = useOwnForm(
    () =>
      entriesOf({
        ...noLead,
        employeeNumber: String(answerIn(SubCategoryNameEnum.Employee, 'employees').numberEmployee),
      }),
    fields,
  )
  // Follows the form as it is typed in, so the button opens and closes with its completeness.
  const isReady = useFormValue(isComplete, form)
  return (
    <FormContext value={form}>
      <Screen
        header={<Header end={<SupportPill />} />}
        banner={<Picture source={employeeImageBanner} width={390} height={117} contentFit="cover" />}
        foot={
          <>
            <Button title={I18n.submit} disabled={!isReady} onPress={() => send(form.values() as Lead)} />
            <Button look="plain" title={I18n.cancel} onPress={resetToAllProducts} />
          </>
        }
      >
        <SectionTitle isFirst title={I18n.letUsCallYou} note={I18n.letUsCallYouDesc} />
        <Card isForm>
          {Object.keys(fields).map((id) => (
            <Field key={id} id={id} />
          ))}
        </Card>
      </Screen>
    </FormContext>
  )
}
