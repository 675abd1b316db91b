/*
 * Lets the claimant choose how to be paid and keeps the form in step with that choice. `choose`
 * writes the method together with the flags for the bank and cash sections, and `isPayoutReady`
 * judges the fields that belong to the method.
 */
import { ChoiceTiles, Stack, Text } from '@/components'
import { labelText, parseLabel } from '@/core/label'
import { askUser } from '@/core/questions'
import { useForm, useFormValue, type Form } from '@/forms'
import { useLanguage } from '@/i18n'

import { AskingSections } from './AskingSections'

const METHOD = 'claimPayoutMethod'
const BANKING = 'banking'
const CONTACT = 'payoutContactNumber'

/** Whether the details of the chosen way to be paid are there. */
export function isPayoutReady(_: unknown, { get, state }: Form) {
  const method = get(METHOD)
  // Without a method the step isn't ready; any method but banking needs only a contact number
  // without an error.
  if (method !== BANKING) return !!method && !state(CONTACT).error
  const account = ['payoutBank', 'payoutBankAccountNumber', 'payoutBankAccountName']
  return account.every((id) => get(id)) && !state('payoutBankAccountName').error
}

/** The number that the backend knows, as its field tells it. */
function knownNumber({ entry, row }: Form) {
  const came = entry(CONTACT)
  // The field's own `read` converts the backend's value; the raw value stands in when there is no
  // `read` or it yields nothing.
  return came && (row(CONTACT)?.read?.(came) ?? came.value)
}

/** Takes another way to be paid, after a warning where something entered goes. */
async function choose(form: Form, method: string) {
  const held = form.get(METHOD)
  if (method === held) return
  const isToBank = method === BANKING
  // A first choice never asks. Leaving banking asks only if a bank or account number was entered,
  // so with both empty it goes straight through. Moving to banking from another method always
  // asks, since the contact number is set back.
  const losesNothing = !held || (!isToBank && !form.get('payoutBank') && !form.get('payoutBankAccountNumber'))
  if (!losesNothing && !(await askUser('InformationCanLostWarning'))) return
  // One `put` carries everything, so the method and its section flags arrive together. The flags
  // are the strings `true` and `false`, not booleans.
  form.put({
    [CONTACT]: knownNumber(form),
    isRenderBankingPayoutSection: String(isToBank),
    isRenderCashPayoutSection: String(!isToBank),
    ...(isToBank && { payoutBank: '', payoutBankAccountNumber: '' }),
    [METHOD]: method,
  })
}

/** How the insurer pays. */
export function Payout() {
  useLanguage()
  const form = useForm()
  const words = useFormValue(({ entry }) => entry('description')?.params)
  const method = useFormValue(({ get }) => get(METHOD))
  const ways = useFormValue(({ entry }) => entry(METHOD)?.options) ?? []
  return (
    <>
      <Stack isFirst>
        <Text look="name">{labelText(words)}</Text>
        <Text look="note">{labelText(words, 'subText')}</Text>
        <ChoiceTiles
          asksFirst
          value={method}
          onChange={(next) => void choose(form, next)}
          options={ways
            .filter(({ id }) => !id.includes('|'))
            .map(({ id, name }) => ({ id, name: labelText(parseLabel(name)) }))}
        />
      </Stack>
      <AskingSections />
    </>
  )
}
