import { recordsOf } from '@/core/lists'

interface ErrorEntry {
  reason?: string
  data?: { processId?: unknown } | null
}
type ErrorList = readonly ErrorEntry[] | null | undefined

/** Only the first reason decides what the app does. */
export const getReasonErrorMessage = (errors: ErrorList) => errors?.[0]?.reason ?? ''

/** The process id reported with a refusal, which the journey goes on with; the last of several. */
export const getErrorData = (errors: ErrorList) =>
  recordsOf<ErrorEntry>(errors).findLast(({ data }) => data?.processId)?.data?.processId as string | undefined
