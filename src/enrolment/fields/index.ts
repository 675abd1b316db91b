/*
 * Gathers the tables of all these groups into one and registers it with the forms when this module
 * is loaded. Importing it for that effect is enough, and has to happen before a field is rendered
 * by its id.
 */
import { addFields } from '@/forms'

import { addresses } from './addresses'
import { beneficiaries } from './beneficiaries'
import { cars } from './cars'
import { consents } from './consents'
import { contacts } from './contacts'
import { days } from './days'
import { family } from './family'
import { genders } from './genders'
import { health } from './health'
import { memberCount } from './memberCount'
import { names } from './names'
import { nationalIds } from './nationalIds'
import { notices } from './notices'
import { papers } from './papers'
import { payments } from './payments'
import { relations } from './relations'
import { signatures } from './signatures'
import { work } from './work'
import { business } from '../property/business'
import { phone } from '../property/phone'
import { photos } from '../photos/fields'
import { vehicles } from '../vehicles/fields'

// With spreading, a later table replaces an entry of the same name from an earlier one without a
// warning. Names therefore have to be unique across the tables, or the order decides.
addFields({
  ...names,
  ...nationalIds,
  ...days,
  ...genders,
  ...relations,
  ...family,
  ...addresses,
  ...beneficiaries,
  ...papers,
  ...work,
  ...health,
  ...memberCount,
  ...cars,
  ...vehicles,
  ...photos,
  ...phone,
  ...business,
  ...payments,
  ...contacts,
  ...signatures,
  ...consents,
  ...notices,
})
