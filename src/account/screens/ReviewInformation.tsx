/*
 * Shows the stored profile as a list of labelled facts, with the pictures of the identity card
 * above them if the profile has links to them. The profile comes from the store, factsOf turns it
 * into values ready to read, and each becomes a DataRow. Nothing is edited here: the button leads
 * on to the update. The isRenewFromJourney parameter changes the header, the note and where that
 * button leads.
 */
import { StyleSheet } from 'react-native'

import { identityVerificationBannerImg } from '@/assets/image/register-flow'
import { GeneralInformationSelectors, ID_OTHER_OPTION_OCCUPATION, type UserProfile } from '@/backend'
import {
  addressInWords,
  Button,
  Card,
  Columns,
  DataRow,
  Header,
  noAddress,
  Rows,
  Screen,
  SectionTitle,
  SupportPill,
  UploadIDImageButton,
  useUnits,
} from '@/components'
import { StageBanner } from '@/components/banners'
import { globalGoBack, globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { EnrolmentHeader } from '@/enrolment'
import { I18n, useLanguage, type TextKey } from '@/i18n'
import { tellValue } from '@/review'
import { Sizes } from '@/theme'

import { AccountInfoFlowEnum } from '../flows'
import { linksIn } from '../information/profile'

/**
 * One row of the list. The label is a text key, translated only when drawn, and also the React key
 * of its row, so it may occur only once.
 */
interface Fact {
  label: TextKey
  value: string
  isIdentity?: boolean
}

/**
 * The profile's own parts are spread last and win over those of noAddress. Without a customerModel
 * or an address nothing is spread over it, and noAddress remains.
 */
const addressOf = ({ customerModel }: Partial<UserProfile>) => ({ ...noAddress, ...customerModel?.address })

/**
 * The order of the array is the order on the screen. It accepts an empty profile, so the rows are
 * drawn even before there is one.
 */
function factsOf(profile: Partial<UserProfile>): Fact[] {
  const { nationalId, dateOfIssue, occupation, otherOccupation, jobTitle } = profile.customerModel ?? {}
  // Shown in words where addressInWords can do so; when that yields nothing, addressLine1 is shown
  // alone.
  const whole = addressOf(profile)
  // The user's own wording counts only while the "other" option is chosen. Wording left beside a
  // listed occupation is ignored, and the listed one is shown.
  const isWordedByUser = occupation === ID_OTHER_OPTION_OCCUPATION && !!otherOccupation
  // The profile holds a word but tellValue is given a letter: 'Male' becomes 'M'. A missing gender
  // stays missing instead of turning into 'F'.
  const gender = profile.gender && (profile.gender === 'Male' ? 'M' : 'F')
  return [
    { label: 'nidCitizenCard', value: tellValue('policyHolderNationalId', nationalId), isIdentity: true },
    { label: 'dateOfIssue', value: tellValue('policyHolderNidDateOfIssue', dateOfIssue) },
    { label: 'justFullName', value: tellValue('policyHolderFullName', profile.name), isIdentity: true },
    { label: 'dateOfBirth', value: tellValue('policyHolderDateOfBirth', profile.dateOfBirth) },
    { label: 'gender', value: tellValue('policyHolderGender', gender) },
    {
      label: 'currentAddress',
      value: tellValue('policyHolderCurrentAddress', addressInWords(whole) || whole.addressLine1),
    },
    {
      label: 'occupation',
      value: isWordedByUser ? otherOccupation : tellValue('policyHolderOccupation', occupation),
    },
    { label: 'jobTitle', value: tellValue('policyHolderJobTitle', jobTitle) },
    { label: 'email', value: tellValue('policyHolderEmail', profile.email) },
  ]
}

/** What the app knows of its user. */
export default function ReviewInformation() {
  useLanguage()
  const { isRenewFromJourney = false } = useParams<'ReviewYourInformation'>()
  const profile = useRootSelector(GeneralInformationSelectors.userProfileSelector)
  const pictures = linksIn(profile)
  // A hook has to run on every render, so a missing profile is replaced by an empty one rather
  // than skipped.
  useUnits(addressOf(profile ?? {}))

  // A renewal goes straight to the form and takes its flag along, so that the form follows the
  // renewal too. Otherwise the notice comes first, told by its type which flow it introduces.
  const update = () =>
    isRenewFromJourney
      ? globalNavigate(ScreenEnum.AccountUpdateInformation, { isRenewFromJourney })
      : globalNavigate(ScreenEnum.AccountUpdateNotice, { type: AccountInfoFlowEnum.informationUpdateNotice })

  return (
    <Screen
      header={
        isRenewFromJourney ? <EnrolmentHeader onBackPress={globalGoBack} /> : <Header end={<SupportPill />} />
      }
      banner={<StageBanner picture={identityVerificationBannerImg} stage={I18n.personalInformation} />}
      foot={<Button title={I18n.updateYourInformation} onPress={update} />}
    >
      <SectionTitle
        isFirst
        title={I18n.yourInformation}
        note={isRenewFromJourney ? I18n.updateInformationRenewal : I18n.updateInformation}
      />
      <Card isList>
        {pictures && (
          <Columns>
            <UploadIDImageButton assetData={pictures.front} tick="centre" style={styles.picture} />
            <UploadIDImageButton assetData={pictures.back} tick="centre" style={styles.picture} />
          </Columns>
        )}
        <Rows>
          {factsOf(profile ?? {}).map(({ label, value, isIdentity }) => (
            <DataRow key={label} label={I18n[label]} value={value} kind={isIdentity ? 'identity' : 'plain'} />
          ))}
        </Rows>
      </Card>
    </Screen>
  )
}

const styles = StyleSheet.create({ picture: { marginTop: Sizes.RegularNext } })
