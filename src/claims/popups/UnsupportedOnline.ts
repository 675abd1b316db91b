/*
 * Tells that a policy can't be claimed on online and offers the hotline instead. Cancelling and
 * pressing outside do the same.
 */
import { notClaimOnlineIllustration } from '@/assets/image/claim'
import { messageDialog } from '@/components'
import { callHotline } from '@/core/links'

export default messageDialog({
  picture: notClaimOnlineIllustration,
  title: 'thisPolicyIsNotSupportMakingClaimOnline',
  text: 'youNeedToCallOurCustomerServiceToMakeYourClaim',
  answers: [
    { title: 'contactHotlineToClaim', does: () => void callHotline() },
    { title: 'cancel', does: 'onClose' },
  ],
  outside: 'onClose',
})
