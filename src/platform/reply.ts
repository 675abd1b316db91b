/** What a partner's kit answered, or why it didn't. */
export interface Reply {
  isSuccess: boolean
  said?: unknown
}
