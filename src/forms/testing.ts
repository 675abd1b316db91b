/** Fields that only tests have. */
declare module './names' {
  interface FieldNames {
    testing:
      | 'agrees'
      | 'birthday'
      | 'brand'
      | 'cc'
      | 'city'
      | 'first'
      | 'model'
      | 'name'
      | 'nid'
      | 'phone_esign'
      | 'relation'
      | 'third'
  }
}

/**
 * Makes this file a module; without it the block above couldn't add to './names'.
 */
export {}
