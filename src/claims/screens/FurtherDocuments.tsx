/*
 * Lets the user add photos that an insurer wants for a claim already submitted, and sends them. It
 * is one stage built by createStages on updateForm, a form separate from that of a new claim. The
 * claim comes from the screen's params; the form's entries decide which sections appear, how many
 * documents are counted and whether sending is possible. The two bare imports are there for what
 * they register.
 */
import { uploadDocumentBanner } from '@/assets/image/banner-claim'
import { getPartnerPhone, getPartnerText } from '@/backend'
import { Button, Card, ItemHeading, Stack, Text } from '@/components'
import { CardHead, Fact, LogoBox } from '@/components/cards'
import { getMatchingLanguage } from '@/core/language'
import { callNumber } from '@/core/links'
import { globalGoBack, useParams } from '@/core/navigation'
import { convertStringDateToClaimDateAndTime } from '@/core/timestamps'
import { useFormValue, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { divideForm, Section } from '@/sections'
import { createStages } from '@/stages'

import '../questions'
import '../steps/documentSections'
import { ClaimHeader } from '../ClaimHeader'
import { checkDocuments, ClaimOfPhotos, photosIn } from '../photos'
import type { ClaimDetail } from '../records'
import { entriesIn } from '../steps/AskingSections'
import { sendUpdate, updateForm } from '../update/form'

/**
 * Can be used only within this screen, whose params must hold the claim.
 */
const useClaim = () => useParams<'UploadAdditionalDocumentScreen'>().claim

/**
 * The documents that are wanted. If there are none, `every` in isReady passes by itself, and its
 * second condition then still demands a photo in some row of kind 'own'.
 */
const wantedIn = (form: Form) => form.ids('CD')

function useCount() {
  // Names updateForm outright, so the count does not hang on a form context around the caller; the
  // titles use it as well as the content.
  const { length } = useFormValue(wantedIn, updateForm)
  // Begins with a space so that it can be put straight behind a title: three wanted documents give
  // " (3)".
  return ` (${length})`
}

/** Everything that is wanted has a photo, and there is something to send. */
const isReady = (_: unknown, form: Form) =>
  wantedIn(form).every((id) => photosIn(form, id).length > 0) &&
  form.ids().some((id) => form.row(id)?.kind === 'own' && photosIn(form, id).length > 0)

function Content() {
  useLanguage()
  const claim = useClaim()
  const { product, policyNumber = '', submitTime, processId = '' } = claim
  const count = useCount()
  const wanted = useFormValue(wantedIn)
  // Entries are divided anew whenever the form changes, so the sections follow what it holds.
  const { groups } = divideForm(useFormValue(entriesIn))
  const free = useFormValue((form) => form.ids('uploadClaimDocument_otherDocument').length)
  // Only the section of other documents gets an index and a limit: after 3 wanted documents its
  // index is 3, and the limit is the number of entries set aside for them. The remark is drawn
  // only if the claim has one.
  return (
    <ClaimOfPhotos value={() => processId}>
      <Stack isFirst>
        <Text look="body">{I18n.pleaseUploadAdditionalDocumentsToCompleteTheClaim}</Text>
        <CardHead isPage title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}>
          <Fact isLabelBold label={I18n.policyNumber} value={policyNumber} />
          <Fact isLabelBold label={I18n.claimDate} value={convertStringDateToClaimDateAndTime(submitTime)} />
        </CardHead>
        <Text look="sectionTitle">{I18n.uploadAdditionalDocuments + count}</Text>
      </Stack>
      {groups.map((group) => (
        <Section
          key={group.headline.id}
          group={group}
          {...(group.headline.id === 'updateClaimOtherDocuments' && { index: wanted.length, limit: free })}
        />
      ))}
      {claim.claimRemark ? <Remark claim={claim} /> : null}
    </ClaimOfPhotos>
  )
}

/** What the insurer wants to have in another way. */
function Remark({ claim: { claimRemark, product, insurerKey } }: { claim: ClaimDetail }) {
  // The product's insurer goes before the claim's own, and the logo, the name and the phone number
  // all go by this one key.
  const insurer = product?.insurerKey ?? insurerKey
  return (
    <Stack isFirst>
      <Card isForm>
        <ItemHeading title={I18n.otherDocuments} />
        <Text look="body">{I18n.pleaseContactTheInsurerToSubmitAdditionalDocumentsBelow}</Text>
        <Text look="name">{`● ${claimRemark}`}</Text>
        <Text look="note">{I18n.inCaseYouWantToFindDocumentsListAgainPleaseCheckyourNotification}</Text>
        <CardHead
          start={<LogoBox shape="small" insurer={insurer} />}
          title={getPartnerText(insurer) ?? ''}
          end={
            <Button
              look="small"
              title={I18n.contactInsurer}
              onPress={() => callNumber(getPartnerPhone(insurer))}
            />
          }
        />
      </Card>
    </Stack>
  )
}

/** What an insurer wants besides, for a claim that was submitted. */
export default createStages({
  form: updateForm,
  useJourney() {
    const { processId = '' } = useClaim()
    // The processId is all that the journey needs here; a claim without one gives an empty string.
    return { processId }
  },
  // A hook by its name and its use, as the title's count has to follow the form.
  useTitles: () => ({ product: I18n.submitNewClaim, stage: I18n.uploadDocument + useCount() }),
  Header: () => <ClaimHeader onBackPress={globalGoBack} />,
  // Resolves without sending anything; the photos go out through the submit of the plain stage
  // below, once checkDocuments has run.
  submit: () => Promise.resolve(),
  plain: {
    picture: uploadDocumentBanner,
    Content,
    isReady,
    first: [() => checkDocuments(updateForm)],
    submit: sendUpdate,
  },
}).StageScreen
