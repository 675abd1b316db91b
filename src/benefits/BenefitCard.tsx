import { useMemo, type ReactNode } from 'react'

import { Card, Rows } from '@/components'
import { FootBar } from '@/components/cards'
import { I18n, useLanguage } from '@/i18n'
import type { PlanBenefit } from '@/plan'

import { benefitRows } from './benefitRows'
import { listBenefits } from './lists'
import { useRoom } from './useRoom'
import { variants, type BenefitVariant, type VariantName } from './variants'

interface BenefitCardProps {
  /** All that the plan pays for, in one list. */
  benefits: readonly PlanBenefit[] | null | undefined
  variant: VariantName
  /** Types of benefits that stay away: one of the lists of `hidden.ts`. */
  hidden?: readonly string[]
  /** Hides parts of these types, too. */
  hidesParts?: boolean
  /** Heads the benefits inside the card. */
  title?: string
  /** All benefits, or the first ones. */
  isWhole: boolean
  /** Asked for the rest, or to put it away. Without it the card has no bar for that. */
  onToggle?: () => void
  /** Rows above the benefits. */
  children?: ReactNode
}

const NONE: readonly string[] = []

/** What a plan pays for. */
export function BenefitCard({
  benefits,
  variant: variantName,
  hidden = NONE,
  hidesParts = false,
  title,
  isWhole,
  onToggle,
  children,
}: BenefitCardProps) {
  useLanguage()
  const variant: BenefitVariant = variants[variantName]
  const { all, first, isShort } = useMemo(
    () => listBenefits(benefits, variant, { types: hidden, hidesParts: hidesParts && !variant.keepsParts }),
    [benefits, variant, hidden, hidesParts],
  )
  const rows = benefitRows(isWhole ? all : first, variant, title)
  const room = useRoom(rows.length)
  const { more, less } = variant.bar ?? { more: 'showAllBenefit', less: 'hideAllBenefit' }
  return (
    <Card
      isList
      foot={
        isShort &&
        onToggle && <FootBar title={I18n[isWhole ? less : more]} isOpen={isWhole} onPress={onToggle} />
      }
    >
      <Rows>
        {children}
        {rows.slice(0, room)}
      </Rows>
    </Card>
  )
}
