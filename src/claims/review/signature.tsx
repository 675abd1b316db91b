import { MenuTabEnum, resetNavigationToScreen, ScreenEnum } from '@/core/navigation'
import { SignByCode } from '@/enrolment'
import { useFormValue, type FieldTable, type OwnInputProps } from '@/forms'

import { claimJourney } from '../journey/state'

const leave = () =>
  resetNavigationToScreen([
    { name: ScreenEnum.Main, params: { screen: MenuTabEnum.Claim, params: { stage: 'all' } } },
  ])

function ClaimSignature(field: OwnInputProps<string>) {
  const isSigned = useFormValue(({ get }) => get('isEsigned') === 'true')
  return (
    <SignByCode
      {...field}
      signed={() => ({ processId: claimJourney().processId, type: 'claim' })}
      isSigned={isSigned}
      onNoTriesLeft={leave}
    />
  )
}

export const signature: FieldTable = { claimantEsignMobileNumber: { kind: 'text', Input: ClaimSignature } }
