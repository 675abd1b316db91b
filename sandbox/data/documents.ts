/** The documents of every product: what the gateway calls them, and what the app does. */
export const documentNames = [
  {
    id: 'TermsAndConditions',
    lang: { en: 'Terms and conditions', vi: 'Quy tắc và điều khoản' },
    localFileAvailable: true,
  },
  {
    id: 'ClaimGuide',
    lang: { en: 'How to claim', vi: 'Hướng dẫn bồi thường' },
    localFileAvailable: false,
  },
  {
    id: 'Hospitals',
    lang: { en: 'Hospitals that bill the insurer', vi: 'Danh sách bệnh viện bảo lãnh' },
    localFileAvailable: false,
  },
]
