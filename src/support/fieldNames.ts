/**
 * Merges the field name that keeps the gateway's answer into the shared FieldNames type; nothing
 * here runs.
 */
declare module '@/forms/names' {
  interface FieldNames {
    support: 'contactWithTel4Response'
  }
}

/**
 * Makes this file a module, without which the block above would declare '@/forms/names' anew
 * instead of extending it.
 */
export {}
