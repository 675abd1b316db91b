/*
 * Draws the top of the account tab: photo, name, completeness and the two figures by which a user
 * is known. Everything about the profile comes from the store, and a small hook fetches it when it
 * is absent there. Only when that has failed does a retry take the place of the name and the edit
 * button. Each change of the profile is also reported to tracking.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { profileDefaultImg, womanDefaultImg } from '@/assets/image/account'
import { GeneralInformationSelectors, GeneralInformationService } from '@/backend'
import { Button, Columns, Failed, InfoBubble, Text } from '@/components'
import { ClothBand, PhotoPlate } from '@/components/banners'
import { Figure } from '@/components/cards'
import { isWoman } from '@/components/pictures/people'
import { getS3ResourceLink } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { changeAvatar } from './avatar'
import { completenessOf, PARTS } from './completeness'
import { reportCompleteness, reportFirstAccess } from './reports'

/**
 * May report at each press, because the report itself lets only the first one through.
 */
function openInformation() {
  reportFirstAccess()
  globalNavigate(ScreenEnum.ReviewYourInformation)
}

/** Answers whether it can't be had. */
const loadProfile = async () => {
  // A rejected request becomes `undefined`, so a failed call and an answer without data both give
  // true. The data are not handed on, since the header reads the profile from the store.
  const answer = await GeneralInformationService.needUserData().catch(() => undefined)
  return !answer?.data
}

/** Loads the profile that is missing since the sign-in. Answers how to try again, once that has failed. */
function useMissingProfile(isMissing: boolean) {
  // Focus is part of the condition, so nothing is fetched while another screen is in front, and
  // coming back to the tab with the profile still missing tries again.
  const isFocused = useIsFocused()
  const [hasFailed, setFailed] = useState(false)
  useEffect(() => {
    if (isFocused && isMissing) void loadProfile().then(setFailed)
  }, [isFocused, isMissing])
  // The flag keeps its value until another load has ended, so the failure stays visible during a
  // retry. Testing `isMissing` too takes the retry away as soon as a profile is there, whoever
  // loaded it.
  return isMissing && hasFailed ? () => void loadProfile().then(setFailed) : undefined
}

/** Who the user is, and how much of that the app knows. */
export function AccountHeader() {
  useLanguage()
  const profile = useRootSelector(GeneralInformationSelectors.userProfileSelector)
  const userId = useRootSelector(AuthenticationSelectors.userIdSelector)
  // A whole number from 0 to 100, which the photo's plate gets as a share: 70 for the information
  // and 10 for the picture make 80, passed on as 0.8.
  const completeness = completenessOf(profile)
  // Runs at the first showing and whenever the store holds another profile object, also while
  // there is none; the total is then 0.
  useEffect(() => reportCompleteness(profile), [profile])
  const loadAgain = useMissingProfile(!profile)
  const photo = profile?.profileImage
  // Stands in only where the profile has no photo of its own.
  const portrait = isWoman(profile?.gender) ? womanDefaultImg : profileDefaultImg

  // During the first load nothing has failed yet, so the usual layout appears with an empty name
  // and 0%. The photo and the figures stay in place even after a failure.
  return (
    <ClothBand isCentred>
      <PhotoPlate
        photo={photo ? { uri: getS3ResourceLink(photo) } : portrait}
        share={completeness / 100}
        name={I18n.profileImage}
        onPress={() => void changeAvatar()}
      />
      {loadAgain ? (
        <Failed onRetry={loadAgain} />
      ) : (
        <>
          <View>
            <Text look="pageTitle" center>
              {profile?.name}
            </Text>
            <View style={styles.completeness}>
              <Text look="stage" bold coral>
                {`${I18n.profileCompleteness}: ${completeness}%`}
              </Text>
              <WhatCounts />
            </View>
          </View>
          <Button look="small" sign="edit" title={I18n.updateYourInformation} onPress={openInformation} />
        </>
      )}
      <Columns isParted>
        <Figure isCentred label={I18n.myTavId} value={userId ?? ''} />
        <Figure isCentred label={I18n.phoneNumber} value={fmtPhoneNumberNot84(profile?.mobileNumber) ?? ''} />
      </Columns>
    </ClothBand>
  )
}

/** Explains what each part of the profile is worth. */
const WhatCounts = () => (
  <InfoBubble name={I18n.completeYourProfile} height={fit(94)}>
    <Text look="label">{I18n.completeYourProfile}:</Text>
    {(Object.keys(PARTS) as (keyof typeof PARTS)[]).map((part, index) => (
      <View key={part} style={styles.part}>
        <Text look="note">{`${index + 1}. ${I18n[part]}`}</Text>
        <Text look="label" tone="link">{`${PARTS[part]}%`}</Text>
      </View>
    ))}
  </InfoBubble>
)

const styles = StyleSheet.create({
  completeness: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Sizes.Light },
  part: { flexDirection: 'row', justifyContent: 'space-between' },
})
