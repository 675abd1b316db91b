/*
 * Turns a filled-in form into a gateway request and says whether it may be closed: true when it
 * went through, false when the user has to stay.
 */
import { showRefusal, type Answer } from '@/backend'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import type { Form } from '@/forms'
import { I18n } from '@/i18n'
import { PlanSelectors, type QuoteGroup } from '@/plan'

import type { Place, PreQuoteForm } from './form'

const categoryOf = (subCategoryId: string) =>
  findBy(PlanSelectors.rawPlansSelector(RootStore.getState()), 'subCategoryId', subCategoryId)?.categoryId ??
  ''

/** Asks the gateway for the prices; the answers are kept with them. */
export async function quote(row: PreQuoteForm, form: Form, { subCategoryId }: Place): Promise<boolean> {
  const given = row.read(form.values())
  // The form's own keys are spread last and win over the two common ones.
  const request = {
    ProductCategory: categoryOf(subCategoryId),
    ProductSubCategory: subCategoryId,
    ...row.request(given),
  }
  let groups: QuoteGroup[] | undefined
  try {
    groups = await row.load(request, { [row.name]: given })
  } catch (error) {
    showRefusal({ error } as Answer)
    return false
  }
  // No prices is a refusal only for forms that name a field to blame; the others count as done.
  if (row.refusal && !groups?.length) {
    form.refuse(row.refusal.field, I18n[row.refusal.text])
    return false
  }
  return true
}
