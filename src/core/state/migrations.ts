/**
 * Brings a state that a phone stored under an older version up to the shape of the latest one, by
 * running in order the changes that came after it. `migrate` cuts off the entries up to and
 * including `fromVersion` and reduces the rest through `apply`, so a change sees the result of the
 * one before it: from 64 only entry 65 runs, from -1 all 66 do. When no entry is left, the given
 * state itself comes back. The steps build new objects by spreading and leave their input as it
 * was. `fromVersion` must not go below -1, because `slice` counts a negative start from the end.
 */
type Fields = Readonly<Record<string, unknown>>
/**
 * Slices by name. The values are `unknown` because they come out of stored JSON; the code below
 * casts a slice to `Fields` when it opens it, which checks nothing at run time.
 */
type State = Readonly<Record<string, unknown>>
/** For each slice the fields it is given, or what becomes of the whole slice. */
type Migration = Readonly<Record<string, Fields | ((slice: Fields) => Fields)>>

/** A field without a value is left to the initial state of its slice. */
const absent = undefined
/**
 * One object shared by versions 2, 3, 7 and 9, and spread into version 20, which adds `subTitle`.
 * Several fields of a migrated state can point to this same object, so it must not be changed in
 * place. An edit here alters all of these steps at once.
 */
const closedMessage = { isShow: false, title: '' }
/**
 * Versions 18 and 19 both set this record, so a state stored at 18 has it reset once more. It
 * holds no `productId`; version 23 merges that in, so a state from any version up to 18 ends with
 * these values and an empty `productId`.
 */
const closedResumeClaim = {
  isShowPopupResumeClaim: false,
  memberInsuredId: -1,
  claimType: 'accidentClaim',
  policyId: -1,
  listMemberInsured: [],
  processId: '',
}

/**
 * Makes a change that adds to one record inside a slice. A plain object in the list would replace
 * that record whole, because `apply` merges only the slice's own fields. With
 * `extend('currentClaim', { productId: absent })`, a stored `{ planId: 'P1', memberId: 7 }` keeps
 * both members and gains `productId`. The given fields win over stored ones of the same name, and
 * where the record is missing, spreading undefined adds nothing, so the result holds just the
 * given fields.
 */
const extend = (name: string, fields: Fields) => (slice: Fields) => ({
  ...slice,
  [name]: { ...(slice[name] as Fields | undefined), ...fields },
})

/** What each version of the stored state changed; the position is the version. Stored phones rely on every line. */
export const migrations: readonly Migration[] = [
  /* 0 */ {},
  /* 1 */ { authentication: { userId: null } },
  /* 2 */ { offlineSettingName: { showErrorMessage: closedMessage } },
  /* 3 */ { offlineSettingName: { showErrorContactHotline: closedMessage } },
  /* 4 */ { search: { isFirstRender: false } },
  /* 5 */ {
    generalInformation: {
      products: null,
      suggestionKeyword: { vi: [], en: [] },
      hotKeyword: { vi: [], en: [] },
    },
  },
  /* 6 */ { offlineSettingName: { appInboxMessage: { tabBarBadge: '0', messages: [] } } },
  /* 7 */ { offlineSettingName: { showPopupChangeNIDMessage: closedMessage } },
  /* 8 */ { offlineSettingName: { isUsePromotionOnFirstTime: false, isAtHomeScreenFirstTime: false } },
  /* 9 */ {
    offlineSettingName: {
      base64SocialNetworkImage: absent,
      showPopupFullyReceiveAmount: closedMessage,
      showPopupStopRegisterBeneficiary: closedMessage,
    },
  },
  /* 10 */ { generalInformation: { riders: [] } },
  /* 11 */ { offlineSettingName: { isShowWarningAccessCamera: false } },
  /* 12 */ { search: { recentSearch: [], userRecentSearch: [] } },
  /* 13 */ { plan: { wishListPlans: [], wishlistIds: [] } },
  /* 14 */ { offlineSettingName: { claimFlags: { isShowUnsupportedClaimOnline: false } } },
  /* 15 */ { generalInformation: { appFlyerUUID: '' } },
  /* 16 */ { offlineSettingName: { isFirstClickHomeScreenByGuestMode: false } },
  /* 17 */ {
    offlineSettingName: { isShowingKeyboard: false, journeyDiscardFlags: { isPopupDiscardWarning: false } },
    registerFlowState: { currentModal: absent },
  },
  /* 18 */ {
    offlineSettingName: { showPopupResumeClaim: closedResumeClaim },
    generalInformation: { promoCodes: { isApply: false, allPromoCodes: [] } },
  },
  /* 19 */ {
    claimName: {
      currentClaim: { planId: absent, memberId: -1, policyId: -1, type: 'accidentClaim', processId: '' },
      policiesToClaim: [],
    },
    offlineSettingName: { showPopupResumeClaim: closedResumeClaim },
  },
  /* 20 */ { offlineSettingName: { showPopupChangeNIDMessage: { ...closedMessage, subTitle: '' } } },
  /* 21 */ {
    offlineSettingName: { termLifeAssertion: { gender: absent, dob: absent, riderAssertion: absent } },
  },
  /* 22 */ { generalInformation: { relations: [] } },
  /* 23 */ {
    generalInformation: { claimTypeList: [], bankList: [] },
    claimName: extend('currentClaim', { productId: absent }),
    offlineSettingName: extend('showPopupResumeClaim', { productId: '' }),
  },
  /* 24 */ { offlineSettingName: { termLifeAssertion: { premium: absent } } },
  /* 25 */ { generalInformation: { relationsBeneficiary: [] } },
  /* 26 */ {
    offlineSettingName: {
      isShowHouseholdAddressConfirmation: false,
      debugBaseUrl: absent,
      debugSecret: absent,
    },
  },
  /* 27 */ { offlineSettingName: { isShowWarningHasPurchase: false, conversionData: absent } },
  /* 28 */ { generalInformation: { faqList: absent } },
  /* 29 */ {
    generalInformation: { carriersMaster: [] },
    offlineSettingName: { isWelcomeFromDravik: absent },
  },
  /* 30 */ { authentication: { isAuthenticated: false } },
  /* 31 */ {
    offlineSettingName: { warningKyc: { isShowWarningKyc: false, kycType: absent } },
    authentication: { typeLogin: 'LogOut' },
    generalInformation: { subCategoryConfig: [] },
  },
  /* 32 */ { search: { isLoadAgeBasedProductList: false } },
  /* 33 */ { offlineSettingName: { lastSessionState: absent } },
  /* 34 */ { generalInformation: { waitingPeriodGroupRelation: [] } },
  /* 35 */ { generalInformation: { lastPlanDetailParams: absent } },
  /* 36 */ {
    offlineSettingName: {
      showPopupNeedChangeLanguage: {
        isShowPopupNeedChangeLanguage: false,
        planId: '',
        CarrierProductId: '',
        ProdutSubCategory: '',
        CarrierId: '',
        type: absent,
        journeyStartFrom: absent,
        policy: absent,
      },
      isShowGetThisPolicyEmployee: false,
      isShowContactHotline: false,
      popupInputNumberEmployee: { isShowInputNumberEmployee: false, numberEmployee: 1 },
    },
  },
  /* 37 */ { offlineSettingName: { popupEmployeeCare: { isShowPopup: false, companyName: ' ' } } },
  /* 38 */ {
    offlineSettingName: {
      popupTravelEasy: {
        isShowPopup: false,
        travelType: '',
        numberOfPeople: '',
        tripType: '',
        numberAdults: '',
        numberChildren: '',
        returnOrOneWay: '',
        destinationCountrys: [],
        departureDate: '',
        arrivalDate: '',
        travelLocal: '1',
      },
    },
  },
  /* 39 */ { generalInformation: { destinationCountry: [] } },
  /* 40 */ { offlineSettingName: { isForceUserInputPolicyHolderFirst: false } },
  /* 41 */ {
    offlineSettingName: {
      lastRenewalPolicy: absent,
      renewalDiscardFlags: false,
      investInformation: {
        isShowPopup: false,
        periodicWave: '3',
        annualAmount: '6',
        dateOfBirth: '',
        gender: null,
        maritalStatus: '2',
        numberOfChildren: 0,
      },
    },
  },
  /* 42 */ { generalInformation: { nationality: [] } },
  /* 43 */ { offlineSettingName: { isShowInputManualKYC: false } },
  /* 44 */ { offlineSettingName: extend('popupTravelEasy', { showFromPlanDetail: false }) },
  /* 45 */ { offlineSettingName: { isVisibleModalEditTrip: false } },
  /* 46 */ { offlineSettingName: { isShowInvalidPromotionCode: false, promoCodeDraffTyping: '' } },
  /* 47 */ { offlineSettingName: { bottomSheetFamilyAccidentState: absent } },
  /* 48 */ { generalInformation: { documentName: [] } },
  /* 49 */ { generalInformation: { vehicleNotCoveredMaster: [] } },
  /* 50 */ {
    offlineSettingName: {
      popupCtplCarState: {
        isShowPopup: false,
        purposeOfUsingVehicle: 'K',
        seats: absent,
        pickupOrMinivan: absent,
      },
    },
  },
  /* 51 */ { registerFlowState: { resultPlanDetailEBT: absent } },
  /* 52 */ { generalInformation: { riderBenefitMapping: [], cars: [] } },
  /* 53 */ {
    authentication: { timeTokenExpire: null },
    offlineSettingName: {
      remoteConfig: absent,
      isInternalTester: false,
      showPopupDiscountFree: false,
      popupGiftScreen: {
        visible: false,
        listItemB1G1: [],
        isAllowShow: true,
        isHomeScreen: false,
        isShowRating: false,
      },
    },
    plan: { plansB1G1: [] },
  },
  /* 54 */ { offlineSettingName: { isShowPopupAlreadyRegistered: false } },
  /* 55 */ {
    offlineSettingName: {
      bottomSheetFilterReferralProgramState: absent,
      popupDiscountReferralProgramState: absent,
    },
  },
  /* 56 */ { authentication: { isShowEndSession: false } },
  /* 57 */ {
    offlineSettingName: { popupPromotionCodeExpired: false },
    plan: { promotionTag: [], promotionProductTag: [] },
  },
  /* 58 */ {
    offlineSettingName: {
      popupCrackedScreenState: absent,
      modalTakePhotoPDCar: { visible: false, listImage: [], currentStep: 0, isShowResult: false },
      isShowPopupPropertyIsVerifing: false,
      popupRetakePDCarState: { visible: false },
    },
  },
  /* 59 */ {
    // A function that ignores the stored slice, so nothing of it survives, not even fields that
    // are not named here. Written as a plain object, the change would leave such fields in place.
    // It runs for a state of version 58 or less; from 59 on the stored refunds are kept.
    refundFlowStateName: () => ({
      refunds: [],
      specificRefund: null,
      policy: null,
      isDisplayedPopupRefundGuide: false,
    }),
  },
  /* 60 */ {
    // This slice is replaced whole as well, and is created where the state had none.
    // `renewalLottery` is undefined, so it drops out when `takeOverEarlierState` turns the slice
    // into JSON.
    renewalFlowState: () => ({
      renewalLottery: absent,
      isDisplayedRenewalLottery: false,
      isDisplayedLotteryWinner: false,
    }),
  },
  /* 61 */ {
    generalInformation: { emiMaster: [], insuredPeriodBillingProtection: [] },
    offlineSettingName: {
      popupBillingProtectionState: {
        isShowPopup: false,
        emi: '',
        insuredPeriod: '',
        creditCompany: 'DIRIZIVE',
        isPlanDetail: false,
      },
      bottomSheetSelfEmployeesProtectionState: absent,
    },
  },
  /* 62 */ { offlineSettingName: { hPVTransactionId: [], popupAdditionalBenefitWarning: absent } },
  /* 63 */ { offlineSettingName: { isPopupDecreeConsent: false } },
  /* 64 */ {
    offlineSettingName: { isShowingBankTransfer: false, showingGlobalLoadingMoreAttribute: absent },
  },
  /* 65 */ {
    offlineSettingName: {
      popupInputSupervisorCodeData: { isShow: false, agentName: '', supName: '', supCode: '' },
      isShowPopupCancelInputSupervisorCode: false,
      isClearSupervisorCode: false,
      // The documents that come with the app are their initial values.
      phoneBrands: absent,
      appConfigOnS3: absent,
    },
  },
]

/**
 * One step of the reduction in `migrate`: takes the state so far and returns the next one. An
 * empty migration, such as version 0, gives a shallow copy with the same slices.
 */
function apply(state: State, migration: Migration): State {
  // Each change reads its slice from `state` as it was before this migration, so the slices named
  // in one entry can't see each other's new values, and their order within the entry doesn't
  // matter.
  const changed = Object.entries(migration).map(([name, change]) => {
    // A slice that was not stored counts as empty. That is how a state without `authentication`
    // gets one from version 1, and why a function in the list can spread its argument without a
    // check.
    const slice = (state[name] ?? {}) as Fields
    // The merge is one level deep and the change wins over what was stored. A nested record is
    // replaced whole: version 20 discards a stored `title` of `showPopupChangeNIDMessage` in
    // favour of the empty one. An undefined value wins too, so version 65 turns a stored
    // `phoneBrands` of `['old']` into undefined.
    return [name, typeof change === 'function' ? change(slice) : { ...slice, ...change }]
  })
  // Slices that the migration doesn't name are carried over as the same objects; only the named
  // ones are replaced or added.
  return { ...state, ...Object.fromEntries(changed) }
}

/** Brings a state stored as `fromVersion` up to date; -1 stands for one without a version. */
export const migrate = (state: State, fromVersion: number) =>
  migrations.slice(fromVersion + 1).reduce(apply, state)
