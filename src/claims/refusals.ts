import {
  BackEndErrorEnum,
  reasonOf,
  showRefusal,
  showSystemError,
  showUIBackendError,
  type Answer,
} from '@/backend'

/** Shows what a refusal asks for, by its reason. Answers whether there was anything to show. */
export function showReason(...refusal: Parameters<typeof showUIBackendError>) {
  if (refusal[0] !== BackEndErrorEnum.INVALID_PROCESS_ID) return showUIBackendError(...refusal)
  // The claim was ended elsewhere. What the app says otherwise is about a policy that is being issued.
  showSystemError()
  return true
}

/** Tells why something was refused. */
export function told<Data>(answer: Answer<Data>) {
  if (answer.error && !showReason(reasonOf(answer))) showRefusal(answer)
  return answer
}
