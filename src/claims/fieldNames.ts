/**
 * Adds the field names of claims to the shared FieldNames interface, under a key of their own;
 * these are types only, nothing runs.
 */
declare module '@/forms/names' {
  interface FieldNames {
    claims:
      | 'CD'
      | 'claimantGender'
      | 'claimPayoutMethod'
      | 'description'
      | 'insuredPersonGender'
      | 'isEsigned'
      | 'isRenderBankingPayoutSection'
      | 'isRenderCashPayoutSection'
      | 'otherDocumentName'
      | 'payoutBank'
      | 'payoutBankAccountName'
      | 'payoutBankAccountNumber'
      | 'payoutContactNumber'
      | 'question_AccidentDate'
      | 'question_AccidentType'
      | 'question_AccidentWitnesses'
      | 'question_ClaimAmount'
      | 'question_ClaimType'
      | 'question_HospitalDischargeDate'
      | 'question_HospitalizedDate'
      | 'question_PlaceOfTreatment'
      | 'question_TreatmentType'
      | 'uploadClaimDocument_otherDocument'
      | 'uploadDocumentWarning'
      | 'witness'
      | 'witnessName'
      | 'witnessPhone'
  }
}

/**
 * Makes the file a module, without which declare module would declare '@/forms/names' afresh
 * instead of adding to it.
 */
export {}
