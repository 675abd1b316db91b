import { EnrolmentHeader } from '@/enrolment'

import { goBackInClaim, leaveClaim } from './journey/ways'

interface ClaimHeaderProps {
  isHiddenBack?: boolean
  /** In place of going back through the steps. */
  onBackPress?: () => void
  /** In place of leaving for the home screen, about which the user is asked. */
  onCancelPress?: () => void
}

/** The header of everything that belongs to the making of a claim. */
export const ClaimHeader = ({
  isHiddenBack,
  onBackPress = goBackInClaim,
  onCancelPress = () => void leaveClaim(),
}: ClaimHeaderProps) => (
  <EnrolmentHeader isHiddenBack={isHiddenBack} onBackPress={onBackPress} onCancelPress={onCancelPress} />
)
