import {
  BackEndErrorEnum,
  OfflineSettingService,
  reasonOf,
  showRefusal,
  showSystemError,
  showUIBackendError,
  type Answer,
} from '@/backend'

/** Shows what a refusal asks for, by its reason. Answers whether there was anything to show. */
export function showReason(...refusal: Parameters<typeof showUIBackendError>) {
  const [reason] = refusal
  const own = reactions[reason]
  if (!own) return showUIBackendError(...refusal)
  own(reason)
  return true
}

const askForIdentity = (kycType: string) =>
  OfflineSettingService.setWarningKyc({ isShowWarningKyc: true, kycType, isForClaim: true })

/** Where the app speaks of purchases otherwise. */
const reactions: Partial<Record<string, (reason: string) => void>> = {
  // The claim was ended elsewhere.
  [BackEndErrorEnum.INVALID_PROCESS_ID]: () => showSystemError(),
  [BackEndErrorEnum.KYC_NOT_COMPLETE]: askForIdentity,
  [BackEndErrorEnum.INVALID_JOURNEY_START_CONDITION]: askForIdentity,
}

/** Tells why something was refused. */
export function told<Data>(answer: Answer<Data>) {
  if (answer.error && !showReason(reasonOf(answer))) showRefusal(answer)
  return answer
}
