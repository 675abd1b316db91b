/*
 * Puts a way to skip below the continue button, which gets its props unchanged. Skipping goes
 * through `skipBeneficiaries`, which asks for confirmation first, and the product decides the
 * button's wording.
 */
import { Button } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { ContinueButton, type ContinueProps } from '@/stages'

import { useJourney } from '../journey/state'
import { skipBeneficiaries, wantsBeneficiaries } from './ways'

/** Nobody has to be named. */
export function BeneficiariesFoot(next: ContinueProps) {
  useLanguage()
  const { carrierProductId } = useJourney()
  return (
    <>
      <ContinueButton {...next} />
      <Button
        look="plain"
        title={wantsBeneficiaries(carrierProductId) ? I18n.skipVi : I18n.skip}
        onPress={skipBeneficiaries}
      />
    </>
  )
}
