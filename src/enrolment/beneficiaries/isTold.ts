/*
 * Decides whether each named beneficiary has an identity paper that suits their date of birth and,
 * where the form asks for it, a complete address. `areBeneficiariesTold` checks places from 0 up
 * to the count, so it relies on the first place being filled before the second. With nobody named
 * it is true.
 */
import { hasWards } from '@/components'
import { fieldIdOf } from '@/core/fieldId'
import { isEmpty, type Form } from '@/forms'

import { papersFor } from '../fields/beneficiaries'
import { countBeneficiaries } from './people'

/**
 * One of the papers accepted for the date of birth is enough. If `papersFor` lists none, nothing
 * is demanded.
 */
function hasPaper({ get }: Form, place: number) {
  const papers = papersFor(get(fieldIdOf('beneficiaryDateOfBirth', place)))
  return papers.length === 0 || papers.some((kind) => !isEmpty(get(fieldIdOf(kind, place))))
}

/** Where an address is asked for, it is needed whole. */
function hasAddress({ get, entry }: Form, place: number) {
  if (!entry(fieldIdOf('beneficiaryPermanentCurrentAddress', place))) return true
  const [city = '', district = '', ward = '', addressLine1 = ''] = (
    ['Province', 'District', 'Ward', 'Address'] as const
  ).map((part) => get(fieldIdOf(`beneficiaryPermanent${part}`, place)))
  const address = { city, district, ward, addressLine1 }
  // The ward may be left empty only where `hasWards` finds none for this address.
  return !!city && !!district && !!addressLine1 && (!!ward || !hasWards(address))
}

/** Whether everybody who receives the benefit can be known and found. */
export const areBeneficiariesTold = (form: Form) =>
  Array.from({ length: countBeneficiaries(form) }, (_, place) => place).every(
    (place) => hasPaper(form, place) && hasAddress(form, place),
  )
