import type { ComponentProps } from 'react'

import { EnrolmentHeader } from '@/enrolment'

import { goBackInClaim } from './journey/ways'

/** The header of everything that belongs to the making of a claim. */
export const ClaimHeader = ({
  onBackPress = goBackInClaim,
  ...header
}: ComponentProps<typeof EnrolmentHeader>) => <EnrolmentHeader {...header} onBackPress={onBackPress} />
