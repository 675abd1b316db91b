/*
 * Draws the pictures for taking out a policy: the banners of the stages, the people to be insured,
 * travel, members and the notices that stop or warn a buyer. The state of a person or button is
 * shown by calling the same maker again with another look, badge or colour, so the variants keep
 * one shape. Wide pictures get their layout from surfaces.mjs, and small ones from kinds.mjs.
 */
import { button, icon, scene, sign, signOnDisc, tile } from '../kinds.mjs'
import { bankCard, cardGround, pageBanner, slip, stageBanner, strip, tableBanner } from '../surfaces.mjs'

/**
 * A card ground of 360 by 92. The motif's size is min(92 * 0.62, 92) = 57.04 and its middle is at
 * x = 360 - 28.52 - 20 = 311.48, which leaves 20 free at the right edge. When look is left out,
 * undefined is passed on and cardGround falls back to the usual look of the name.
 */
const progress = (name, look) => cardGround(360, 92, name, look)

/**
 * Icons here take up to four arguments: a name, its look, a badge and the badge's look. Give 'off'
 * twice to grey both, as removePersonIcon does, because the two looks are passed separately. In
 * cardGround the motif stops growing at 92: for the height of 150, 150 * 0.62 = 93 is cut to 92,
 * while 122 still gives 75.64. The 312 by 125 strip is scaled by 125 / 150, about 0.83.
 */
export const folders = {
  'register-flow': {
    policyHolderBannerImg: stageBanner(slip('person')),
    identityVerificationBannerImg: stageBanner(slip('woman')),
    healthDeclarationBannerImg: stageBanner(slip('health')),
    reviewInformationBannerImg: stageBanner(slip('search')),
    paymentHolderBannerImg: stageBanner(bankCard()),
    coveredLocationsBannerImg: stageBanner(slip('pin')),
    propertyInformationImg: stageBanner(slip('shop')),
  },
  person: {
    personNonSelectIcon: icon('person', 'off'),
    personSelectIcon: icon('person'),
    personGrayIcon: icon('person', 'off'),
    personCompletedIcon: icon('person', 'leaf', 'tick'),
    claimPersonInfoImage: tile('person'),
    womanNonSelectIcon: icon('woman', 'off'),
    womanSelectIcon: icon('woman'),
    womanCompletedIcon: icon('woman', 'leaf', 'tick'),
    womanInfoImage: tile('woman'),
  },
  'remove-beneficiary': {
    removeBeneficiary: signOnDisc('minus', 'Mandy'),
    plusCircle: signOnDisc('plus'),
  },
  'remove-insured-icon': {
    removeInsuredIcon: scene('person', 'warm', ['minus', 'rose']),
    removePersonIcon: icon('person', 'off', 'minus', 'off'),
    removePersonEnableIcon: icon('person', 'rose', 'minus', 'rose'),
  },
  'add-person': {
    addedPersonIcon: icon('person', 'leaf', 'plus', 'leaf'),
    addedPersonDisableIcon: icon('person', 'off', 'plus', 'off'),
  },
  comprehensive: {
    effectiveDateLogo: scene('calendar'),
    premiumChangedLogo: scene('coins', 'sun', ['caution']),
  },
  'number-employee': {
    employeeMainImage: strip(312, 125, 'group', 'warm', ['briefcase', 'cup']),
    employeeHeaderImage: cardGround(390, 122, 'group'),
    employeeIcon: icon('group'),
  },
  'lady-first': {
    selfieImg: scene('woman', 'warm', ['camera']),
    faceNotMatch: scene('faceid', 'warm', ['cross', 'rose']),
    notEligible: scene('shield', 'quiet', ['cross', 'rose']),
  },
  travel: {
    domesticTravelImg: tile('bus', 'sky'),
    internationalTravelIcon: tile('globe', 'sky'),
    familyTravelIcon: tile('suitcase', 'sky'),
    childIcon: icon('child'),
    auditIcon: icon('group'),
    groupTripTypeIcon: tile('group'),
    individualTripTypeIcon: tile('person', 'sky'),
    familyTripTypeIcon: tile('family'),
    backgroundCardTripIcon: cardGround(360, 150, 'plane'),
    travelGroupIcon: tile('group', 'sky'),
    travelFamilyIcon: tile('family', 'sky'),
    adultRoundIcon: tile('person'),
    childRoundIcon: tile('child'),
    calenderImage: scene('calendar', 'sky', ['plane']),
  },
  members: {
    keyIcon: icon('key'),
    removeMemberIcon: sign('bin', 'RedDark'),
    circleButtonNextEnable: button('next', 48, { disc: 'Coral', colour: 'White' }),
    circleButtonNextDisble: button('next', 48, { disc: 'Gallery', colour: 'Silver' }),
    circleButtonPreEnable: button('previous', 48, { disc: 'Coral', colour: 'White' }),
    circleButtonPreDisble: button('previous', 48, { disc: 'Gallery', colour: 'Silver' }),
    backgroundButtonProcessInfo: progress('group', 'sky'),
    backgroundButtonProcessFamilyInfo: progress('family', 'sky'),
    familyAccidentInformationBG: progress('family'),
    familyAccidentInformationLogo: tile('family'),
    employeesInformationBG: progress('employee'),
    employeesInformationIcon: tile('employee'),
  },
}

/**
 * At height 126 the plate of the page banner starts at y = 126 - 124 = 2, so a lower banner would
 * push it over the top edge. The table banner of 150 has a scale of exactly 1: its side things are
 * 56 in size, with the office at (98, 55) and the call at (292, 101).
 */
export const singles = {
  journey: {
    requiredAgeImg: scene('calendar', 'warm', ['person']),
    requiredOverEightTeen: tableBanner(200, 'idcard', 'warm', ['child', 'person']),
    notEligibleImg: scene('policy', 'quiet', ['cross', 'rose']),
    docWarningIconImg: scene('file', 'warm', ['warning']),
    profileImg: scene('person', 'warm', ['stop']),
    familyImg: scene('family'),
    warningCancerImg: scene('ribbon', 'rose', ['warning']),
    warningKycImg: scene('idcard', 'warm', ['warning']),
    personalIcon: tile('person'),
    validateTermLifeIcon: scene('umbrella', 'leaf', ['warning']),
    purchaseProductLimitImg: scene('policy', 'warm', ['stop']),
    nidPhoneNotMatchedImg: scene('idcard', 'warm', ['phone']),
    thanksForSurveyImg: scene('heart', 'rose', ['tick']),
    sorryForSurveyImg: scene('heart', 'quiet'),
    locationPoint: scene('pin'),
    phdImage: tile('health'),
  },
  'number-employee': {
    employeeImageBanner: pageBanner('employee', 'warm', {
      height: 126,
      ground: 'Derby',
      line: 'SeashellOrangePeach',
    }),
    shieldCompany: scene('office', 'warm', ['shield', 'leaf']),
    contactHotlineCompanyBannerImage: tableBanner(150, 'headset', 'warm', ['office', 'call']),
  },
}
