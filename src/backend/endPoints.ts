// Every path of the backend and the product gateway. The texts are part of the agreement with them.

export const EndPointEnum = {
  ValidateMPin: '/auth/validate-mpin',
  SetMPin: '/auth/set-mpin',
  ValidateOTP: '/auth/validate-otp',
  ValidateOTP_NID: '/auth/validate-nid',
  GenerateOTP: '/auth/generate-otp',
  ValidateMPinPhone: '/auth/validate-mpin-phone',
  RecoverMpin: '/auth/recover-mpin',
  SetUseBiometric: '/auth/set-biometric',
  LoginSocialNetwork: '/auth/social-login',
  RefreshToken: '/auth/refresh-token',
  ValidateNewPhoneAndGenerate: '/auth/update-phone/generate-otp',
  ValidateOTPUpdatePhone: '/auth/update-phone/validate-otp',
  QuickSurvey: '/auth/submit-feedback',
} as const

/**
 * Its reply carries `userApp`, the token that requests to the product gateway go with, so those
 * depend on this path.
 */
export const WorkflowEndPointEnum = { CommonAll: '/workflow/common-all' } as const

/**
 * The plan and product paths lie below `/master/products`, but `Buy1Get1` does not: a rule that
 * goes by the prefix would miss it.
 */
export const MasterEndPointEnum = {
  Plan: '/master/products/plan',
  SearchProduct: '/master/products/search',
  GetSubCategories: '/master/products/sub-cat-level-flatten',
  GetAllSubCategories: '/master/products/plan-level-flatten',
  SearchHistory: '/master/products/search-history',
  Buy1Get1: '/customer-promotion/buy-one-get-one',
} as const

/**
 * `UserProfile` is also the beginning of the two upload paths and the update path below it. Code
 * that looks for `/user/profile` within an address meets those as well, so compare the whole path
 * where only the profile is meant.
 */
export const UserEndPointEnum = {
  Wishlist: '/user/wish-list',
  UserProfile: '/user/profile',
  CardPolicies: '/user/card-policies',
  UpdateMPin: '/user/update-mpin',
  UploadAvatar: '/user/profile/upload-avatar',
  UploadInformation: '/user/profile/update',
  UploadNid: '/user/profile/upload-nid',
  GetAllPolicy: '/user/policies',
  DeleteAccount: '/user/delete-account',
  UpdateLanguage: '/user/update-language',
  UserDevice: '/user/device',
} as const

/**
 * Not every mail is sent from here: `SendEmail`, also below `/email`, is kept with the renewal
 * paths.
 */
export const EmailEndPointEnum = {
  SendCode: '/email/verify-email',
  Verify: '/email/verify-code',
  SendPolicyDocument: '/email/policy-document',
} as const

/**
 * The prefix `/journey/` sets these apart from renewals: after a refusal for age, `endForAge`
 * looks for `/renew/` in the address and takes `/journey/submit-field` for no renewal. `Discard`
 * exists in `RenewalFlowEnum` too, with another path, so take it from the group of the process
 * that is to end.
 */
export const RegisterFlowEnum = {
  journeyStart: '/journey/start',
  submitFormField: '/journey/submit-field',
  moveStage: '/journey/move-stage',
  journeyUploadNid: '/journey/upload-nid',
  journeyUploadImageSelfie: '/journey/upload-selfie',
  agentCheck: '/journey/agent-check',
  supervisorCheck: '/journey/supervisor-check',
  journeyUploadMRC: '/journey/upload-moto',
  journeyUpload: '/journey/upload',
  SendCodeOTP: '/journey/generate-otp',
  VerifyOTP: '/journey/validate-otp',
  Discard: '/journey/cancel',
  IssuePolicyCheck: '/journey/issue-policy-check',
  getMemberFamilyHealth: '/journey/get-member-family-health',
  journeyPromotionApplyCode: '/journey/promotion/validate-codes',
  journeySaveExploreFinance: '/journey/save-explore-finance',
  getIllustrationByCode: '/journey/render-illustration-by-code',
  callCheck: '/journey/call-check',
  journeyUploadCSP: '/journey/upload-crack-screen',
} as const

/** The product gateway's. Some hold their query already. */
export const EBaoPublicEndPointEnum = {
  CompareProduct: '/v1/compareProduct',
  PlanDetail: '/v1/loadProductPlan',
  LoadProductPlanDocument: '/v1/loadProductPlanDocument',
  LoadGroupProductPlanDocument: '/v1/loadGroupProductPlanDocument',
  GetDocument: '/v1/downloadDocument?DocumentId=',
  ValidateDateOfBirthInsured: '/v1/triggerRuleEvent?eventCode=InsuredAge_Validation_Event',
  LoadRiderDetail: '/v1/datatable/loadRecordList?DataTableName=RiderMaster',
  LoadProductBaseOnValidateAge: '/v1/loadAgeBasedProductList',
  LoadProductList: '/v1/loadProductList',
  LoadRelationshipList: '/v1/datatable/loadRecordList?DataTableName=SubRelationship&LangId=en_US',
  LoadRelationshipBeneficiaryList:
    '/v1/datatable/loadRecordList?DataTableName=RelationshipWithInsured&LangId=en_US',
  LoadCarrierMasterDetail: '/v1/datatable/loadRecordList?DataTableName=CarrierMaster',
  LoadWaitingPeriodGroupRelation:
    '/v1/datatable/loadRecordList?DataTableName=WaitingPeriodGroupRelation&LangId=en_US',
  LoadProductBaseOnEmployeeNo: '/v1/loadGroupProductList',
  LoadUVLProductList: '/v1/loadUVLProductList',
  LoadAnnualAmount: '/v1/datatable/loadRecordList?DataTableName=AnnualAmount&LangId=en_US',
  LoadUVLProductPlanDocument: '/v1/loadUVLProductPlanDocument',
  LoadTravelProductPlanDocument: '/v1/loadTravelProductPlanDocument',
  LoadTravelProductsList: '/v1/loadTravelProductsList',
  LoadEMIMaster: '/v1/datatable/loadRecordList?DataTableName=EMIOption&LangId=en_US',
  LoadInsuredPeriodBillingProtection: '/v1/datatable/loadRecordList?DataTableName=Duration&LangId=en_US',
} as const

/** The values of `LangId`. */
export const EbaoLanguageEnum = { English: 'en_US', Vietnamese: 'vi_VN' } as const

/**
 * There are OTP paths here, under `/auth`, under `/journey` and under `/e-sign`, so the group has
 * to be chosen along with the step.
 */
export const PaymentEndPointEnum = {
  BillGeneration: '/payment/bill-generation',
  PaymentCheck: '/payment/check',
  GenerateAgentOtp: '/payment/generate-agent-otp',
  ValidateAgentOtp: '/payment/validate-agent-otp',
} as const

/**
 * `Claim` is the beginning of the other `/claim/` paths, so a search for it within an address
 * finds them too. `UploadAdditionalDocument` is a pattern: `{id}` has to be replaced before
 * sending, so that id 12 gives `/claim/details/12/documents`.
 */
export const ClaimEndPointEnum = {
  ClaimPolicies: '/claim/policies',
  ClaimStart: '/claim/start',
  ClaimMoveStage: '/claim/move-stage',
  ClaimSubmitForm: '/claim/submit-form',
  ClaimUploadDeleteDocument: '/claim/documents',
  ClaimValidate: '/claim/validate',
  Claim: '/claim',
  ESignCertify: '/e-sign/certify',
  ESignValidateOtp: '/e-sign/validate-otp',
  ClaimCancel: '/claim/cancel',
  ClaimDetailsProcessId: '/claim/details',
  UploadAdditionalDocument: '/claim/details/{id}/documents',
} as const

export const ContactEndPointEnum = { SubmitContactEmployee: '/contact/employee-care/submit' } as const

/**
 * `CheckRenewAbility` writes its placeholder as `{:id}`, with a colon, unlike the `{id}` in
 * `ClaimEndPointEnum`; a replacement has to look for exactly this text. `endForAge` knows a
 * renewal by `/renew/` in the address: `/renew/submit-form` counts as one,
 * `/user/renewal-campaign` does not.
 */
export const RenewalFlowEnum = {
  CheckRenewAbility: '/renew/renewability-check/{:id}',
  StartRenew: '/renew/start',
  RenewSubmitForm: '/renew/submit-form',
  RenewMoveStage: '/renew/move-stage',
  Discard: '/renew/cancel',
  UserRenewalCampain: '/user/renewal-campaign',
  SendEmail: '/email/send-lottery-code',
} as const

/**
 * The first path is the beginning of the second, so matching an address by its parts needs the
 * longer one first.
 */
export const RefundEnum = { CrmRefund: '/crm-refund', UpdateCrmRefund: '/crm-refund/update' } as const

/**
 * `ReferralProgram` begins each of the other paths here. Two of those differ in one word:
 * `Notification` lies under `referral`, `ReferralCode` under `referrer`.
 */
export const MGMFlowEnum = {
  ReferralProgram: '/referral-program',
  CampaignOfReferralProgram: '/referral-program/campaign',
  ReferralCode: '/referral-program/referrer',
  Notification: '/referral-program/referral/notify',
} as const

/**
 * These are searches for tags; codes are validated within a journey, at
 * `journeyPromotionApplyCode`.
 */
export const PromotionEndPointEnum = {
  AllPromotionTags: '/back-office/promotion-tag/search',
  AllProductTags: '/back-office/promotion-product/search',
} as const

/**
 * Ends in a slash because the file's name follows directly: `policy.pdf` makes it
 * `/dms/download/file/policy.pdf`.
 */
export const ApiPathEnum = { DmsDownloadFile: '/dms/download/file/' } as const
