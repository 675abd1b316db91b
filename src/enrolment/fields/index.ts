import { addFields } from '@/forms'

import { addresses } from './addresses'
import { consents } from './consents'
import { contacts } from './contacts'
import { days } from './days'
import { family } from './family'
import { genders } from './genders'
import { names } from './names'
import { nationalIds } from './nationalIds'
import { notices } from './notices'
import { relations } from './relations'
import { signatures } from './signatures'

addFields({
  ...names,
  ...nationalIds,
  ...days,
  ...genders,
  ...relations,
  ...family,
  ...addresses,
  ...contacts,
  ...signatures,
  ...consents,
  ...notices,
})
