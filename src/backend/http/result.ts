export const HttpServiceError = {
  ApiError: 'API_ERROR',
  NoResponse: 'NO_RESPONSE',
  RequestError: 'REQUEST_ERROR',
} as const
export type HttpErrorCode = (typeof HttpServiceError)[keyof typeof HttpServiceError]

export interface BackendReason {
  /** A member of `BackEndErrorEnum`. */
  reason: string
  message?: unknown
  data?: Record<string, unknown>
}
/** The backend's own form of a refusal. */
export interface BackendErrorBody {
  error?: { code?: number; status?: number; message?: string; errors?: BackendReason[] }
  /** The user has seen a dialog about it. */
  isTold?: boolean
}

interface Answer {
  status: number
  statusText: string
  headers: Record<string, string>
  /** The request as it was sent. */
  config: Record<string, unknown>
}
export interface HttpSuccess<Data> extends Answer {
  isSuccess: true
  data: Data
  error?: undefined
  errorCode?: undefined
}
export interface HttpFailure extends Answer {
  isSuccess: false
  data: null | undefined
  /** The body as it came; the transport's error when none came. */
  error: BackendErrorBody | undefined
  errorCode: HttpErrorCode
  /** The app itself has told the user. */
  isTold?: boolean
}
export type HttpResult<Data = unknown> = HttpSuccess<Data> | HttpFailure
