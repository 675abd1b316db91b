/** The published configuration as an operator starts with it: nothing maintained, nothing switched on. */
export default {
  lastRemoteConfigVersion: '1',

  isMaintained: false,
  isEnableForceUpdate: true,
  isEnableDecreeConsent: false,
  isDisplayedFChat: true,
  isDisplayedReferralProgram: true,
  isDisplayedRefundModule: true,
  isVoIPBackupSolution: false,
  isEnableAKAResponsys: false,
  isEnableSmartPay: true,
  isEnableVPBank: true,
  isDisableQCForSales: false,

  /** Where tele-consultants are reached. */
  hotlineConfigs: {
    tel4VNHotLine: '19002424',
    hotlineVovirRide: '19002525',
    hotlineVovirRideBackup: '0901002525',
  },
  renewalLotteryConfigs: {},
  blacklistHospital: {
    'CN.6,BMI-CA': {
      title: { en: 'Hospitals that are not covered', vi: 'Danh sách bệnh viện không được bảo hiểm' },
      links: ['hospitals/excluded'],
    },
  },
  blacklistHospitalURL: '',

  carriersJson: [],
  riderBenefitMappingJson: [],
  annualAmountJson: [],
  relationsBeneficiaryJson: [],
  faqQuestionListJson: [],
  waitingPeriodGroupRelationJson: [],
  claimTypeListJson: [],
  bankListJson: [],
  relationsJson: [],
  riderJson: [],
  motorbikeJson: [],
  placesJson: [],
  occupationsJson: [],
  excludeProductsForBrowse: [],
  listCitiesNotSupportVovirRide: [
    { cityVi: 'Hà Giang', cityEn: 'Hà Giang' },
    {
      cityVi: 'Kiên Giang: [arg1] Rạch Giá, Hà Tiên',
      cityEn: 'Kiên Giang: [arg1] Rạch Giá, Hà Tiên',
    },
    { cityVi: 'Điện Biên: [arg1] TP. Điện Biên Phủ', cityEn: 'Điện Biên: [arg1] Điện Biên Phủ City' },
  ],
  productsConsentUrls: [{ productId: 'AAA-PA', url: '/consents/aaa-pa.pdf' }],
}
