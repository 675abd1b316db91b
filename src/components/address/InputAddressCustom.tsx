import { useState } from 'react'

import type { FieldBinding, FrameOptions } from '../fields'
import { noAddress, type Address } from './address'
import { AddressField } from './AddressField'

interface InputAddressCustomProps extends Omit<FieldBinding<Address>, 'value'>, FrameOptions {
  /**
   * The address of the user's profile, which may arrive or change while the field is shown. The backend writes null
   * for what it doesn't know.
   */
  profileAddress?: { [Part in keyof Address]?: Address[Part] | null } | null
  onCBLenOfWards?: (count: number) => void
}

/** Shows the address of the profile until the user changes it; from then on only what the user has chosen. */
export function InputAddressCustom({ profileAddress, onChange, ...field }: InputAddressCustomProps) {
  const [own, setOwn] = useState<Address>()

  function change(address: Address) {
    setOwn(address)
    onChange(address)
  }

  return <AddressField {...field} value={own ?? fromProfile(profileAddress)} onChange={change} />
}

/** A profile that lacks one of the units tells nothing about the address. */
function fromProfile(address: InputAddressCustomProps['profileAddress']): Address {
  const { city, district, ward, addressLine1 } = address ?? {}
  if (city === undefined || district === undefined || ward === undefined) return noAddress
  return { city: city ?? '', district: district ?? '', ward: ward ?? '', addressLine1: addressLine1 ?? '' }
}
