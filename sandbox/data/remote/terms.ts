/**
 * Builds the resource paths of the terms for each language: "vi" gives terms/vi for tnc and acTnc,
 * and terms/vi/detail.
 */
const pages = (language: string) => ({
  tnc: `terms/${language}`,
  acTnc: `terms/${language}`,
  tncDetail: `terms/${language}/detail`,
})

export default { decreeConsentUrls: { en: pages('en'), vi: pages('vi') } }
