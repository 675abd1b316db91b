export { http, HttpServiceError, type BackendErrorBody, type HttpResult, type RequestOptions } from './http'
export { refreshToken } from './http/refreshToken'
export * from './productRules'
export * from './settings'
