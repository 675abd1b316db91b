import { createElement } from 'react'

import { createFormConsent } from '@/assets/image/claim'
import { noticePage } from '@/components'
import { resetToHome } from '@/core/navigation'

import { ClaimHeader } from '../ClaimHeader'

/** Whoever claims for others leaves it at that here: every way leads home. */
export default noticePage({
  header: createElement(ClaimHeader, { onBackPress: resetToHome, onCancelPress: resetToHome }),
  picture: createFormConsent,
  title: 'creatingAClaim',
  text: 'creatingAClaimDesc',
  answers: [{ title: 'okIGotIt', does: resetToHome }],
})
