export { getCampaignByReferralCode, getReferralCode } from './codes'
