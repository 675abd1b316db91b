import { createElement } from 'react'

import { emptyProductIllustration } from '@/assets/image/claim'
import { noticePage } from '@/components'
import { globalGoBack, resetToHome } from '@/core/navigation'

import { ClaimHeader } from '../ClaimHeader'

/** Nothing can be claimed without a policy. */
export default noticePage({
  header: createElement(ClaimHeader, { onBackPress: globalGoBack, onCancelPress: resetToHome }),
  picture: emptyProductIllustration,
  title: 'youDontHaveAnyPolicyYet',
  text: 'youDontHaveAnyProductYetDesc',
  answers: [{ title: 'exploreOurProducts', does: resetToHome }],
})
