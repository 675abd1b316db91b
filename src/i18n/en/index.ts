/*
 * Joins the English texts of all areas into one flat table, so that a text is found by its key
 * without naming its area.
 */
import { account } from './account'
import { auth } from './auth'
import { catalogue } from './catalogue'
import { claims } from './claims'
import { enrolment } from './enrolment'
import { further } from './further'
import { payment } from './payment'
import { plan } from './plan'
import { policies } from './policies'
import { prequote } from './prequote'
import { products } from './products'
import { referral } from './referral'
import { renewalRefund } from './renewalRefund'
import { search } from './search'
import { shared } from './shared'
import { support } from './support'
import { unused } from './unused'

/**
 * A later spread would silently win over an equal key. The i18n test demands that keys be unique
 * across the files, which makes the order irrelevant.
 */
export const en = {
  ...shared,
  ...auth,
  ...account,
  ...referral,
  ...support,
  ...catalogue,
  ...search,
  ...plan,
  ...prequote,
  ...enrolment,
  ...products,
  ...payment,
  ...policies,
  ...claims,
  ...renewalRefund,
  ...further,
  ...unused,
}
