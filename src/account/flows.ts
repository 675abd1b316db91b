/** What a page of the account is opened for. */
export const AccountInfoFlowEnum = {
  phoneNumberUpdateNotice: 'PhoneNumberUpdateNotice',
  informationUpdateNotice: 'InformationUpdateNotice',
  changeAccountPhoneNumber: 'changeAccountPhoneNumber',
  changeAccountMPin: 'changeAccountMPin',
} as const

export type AccountFlow = (typeof AccountInfoFlowEnum)[keyof typeof AccountInfoFlowEnum]
