/*
 * Shows one submitted claim for reading: its progress, the people, the answers, the documents, the
 * payout and the PDFs. The claim arrives whole in the screen's params and is later replaced by a
 * fresh copy. describeClaim turns it into answers, documents and payout rows, and the parts below
 * only lay these out. People are the exception, as their facts are put into words here.
 */
import { useState } from 'react'

import { GeneralInformationSelectors, OfflineSettingSelector } from '@/backend'
import {
  ButtonDownloadPDF,
  Card,
  DataRow,
  Header,
  Picture,
  Rows,
  Screen,
  SectionTitle,
  Stack,
  SupportPill,
  useFreshLater,
} from '@/components'
import { Answered, CardHead, CardPart, Fact, LogoBox } from '@/components/cards'
import { getPersonImage } from '@/components/pictures/people'
import { masterText } from '@/core/label'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import type { ClaimMember } from '@/core/steps'
import { convertStringDateToClaimDateAndTime } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'
import { tellValue } from '@/review'

import { describeClaim } from '../detail/describe'
import { Progress } from '../detail/Progress'
import { PhotoList } from '../photos'
import { getClaim } from '../requests'

/** The claim as it was opened, and as the insurer has decided when somebody looks at it again. */
function useClaim() {
  const { claimData } = useParams<'ClaimDetailComponent'>()
  // The params only give the first value; from then on the state is what is shown, so a reload
  // does not alter the params.
  const [claim, setClaim] = useState(claimData)

  async function load() {
    // If no data comes back, the claim on the screen stays as it is.
    const { data } = await getClaim(claim.processId)
    if (data) setClaim(data)
  }
  // The claim was fetched just before this screen opened, so the first drawing needs no request of
  // its own.
  useFreshLater(load)
  return claim
}

/** A submitted claim, to be read. */
export default function Detail() {
  useLanguage()
  const claim = useClaim()
  // The bank list is passed in because describeClaim is a plain function and cannot use the
  // selector hook itself. The asked and named documents it returns are numbered together on the
  // card: with 3 asked, the named ones stand under "4.".
  const { answers, documents, payout } = describeClaim(
    claim,
    useRootSelector(OfflineSettingSelector.bankListSelector),
  )
  const { product, claimDocuments } = claim
  // Either step may be missing: no documents, or none under this key. The report's button is drawn
  // only if there is one, whereas the claim form's button is there in any case and may get no uri.
  const report = claimDocuments?.CL002?.[0]
  // A claim without an id or a submit time shows a pending text in its place. These use || and not
  // ??, so an empty string counts as missing too. Payout rows without a value show "--".
  return (
    <Screen header={<Header end={<SupportPill />} />}>
      <CardHead
        isPage
        start={
          <LogoBox
            shape="square"
            insurer={claim.insurerKey ?? product?.insurerKey}
            productId={claim.productId}
          />
        }
        title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}
      >
        <Fact isLabelBold label={I18n.claimID} value={claim.claimId || I18n.pendingPolicy} />
        <Fact
          isLabelBold
          label={I18n.submitTime}
          value={convertStringDateToClaimDateAndTime(claim.submitTime) || I18n.pending}
        />
      </CardHead>
      <SectionTitle title={I18n.claimProgress} />
      <Progress claim={claim} />
      <SectionTitle title={I18n.claimantInfo} />
      <Person person={claim.claimant} />
      <SectionTitle title={I18n.insuredPersonInfo} />
      <Person person={claim.insuredPerson} />
      <Answers title={I18n.accidentInformation} list={answers.accident} />
      <Answers title={I18n.claimQuestions} list={answers.general} />
      <SectionTitle title={I18n.claimDocuments} />
      <Documents {...documents} />
      <SectionTitle title={I18n.moneyReceiveInformation} />
      <Card isList>
        <Rows>
          {payout.map((row) => (
            <DataRow key={row.label} isLabelBold {...row} value={row.value || '--'} />
          ))}
        </Rows>
      </Card>
      <SectionTitle title={I18n.downloadDocuments} />
      <Stack>
        <ButtonDownloadPDF
          title={I18n.downloadInsuranceClaimForm}
          uri={claimDocuments?.CL001?.[0]?.fileName}
        />
        {report && <ButtonDownloadPDF title={I18n.downloadAccidentReport} uri={report.fileName} />}
      </Stack>
    </Screen>
  )
}

/**
 * Taken from the function's result, so the parts below follow its shape without types of their
 * own.
 */
type Described = ReturnType<typeof describeClaim>

/**
 * An empty list gives false, which React does not draw, so the title goes along with the card. The
 * question serves as key and has to be unique within a list.
 */
const Answers = ({ title, list }: { title: string; list: Described['answers']['general'] }) =>
  list.length > 0 && (
    <>
      <SectionTitle title={title} />
      <Card isList>
        {list.map((told) => (
          <Answered key={told.question} {...told} />
        ))}
      </Card>
    </>
  )

/** The documents that were asked for, and those that the claimant has named. */
const Documents = ({ asked, named }: Described['documents']) => (
  <Card isList>
    {asked.length + named.length === 0 && <Answered question="--" />}
    {asked.map(({ title, photos }) => (
      <Answered key={title} question={title}>
        <PhotoList title={title} photos={photos} />
      </Answered>
    ))}
    {named.length > 0 && (
      <Answered question={`${asked.length + 1}. ${I18n.otherDocument}`}>
        {named.map(({ title, photos }, place) => (
          <Answered key={place} question={title}>
            <PhotoList title={title} photos={photos} />
          </Answered>
        ))}
      </Answered>
    )}
  </Card>
)

/**
 * Serves the claimant and the insured person alike, and also a claim that has neither.
 */
function Person({ person }: { person: ClaimMember | null | undefined }) {
  const relations = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  // A null person becomes an empty object. The defaults step in for undefined only, which is why
  // the name is checked once more with || when it is drawn.
  const { name = '', relation = '', nid, nidIssuedDate, dob, gender } = person ?? {}
  // Values are told by the rules of review fields, named by id. The date of issue borrows the id
  // of a date of birth to be written the same way.
  const facts = [
    { label: I18n.nid, value: nid },
    { label: I18n.dateOfIssue, value: tellValue('insuredDateOfBirth', nidIssuedDate) },
    { label: I18n.dateOfBirth, value: tellValue('insuredDateOfBirth', dob) },
    { label: I18n.justGender, value: tellValue('insuredGender', gender) },
  ]
  // A fact that is empty or told as "--" gets no row. Someone with only a gender thus has the head
  // and one row below it.
  return (
    <Card isList>
      <Rows>
        <CardPart>
          <CardHead
            start={<Picture source={getPersonImage(gender)} size={40} />}
            title={name || '--'}
            note={masterText(findBy(relations, 'Id', relation))}
          />
        </CardPart>
        {facts.flatMap(({ label, value }) =>
          value && value !== '--' ? [<DataRow key={label} isLabelBold label={label} value={value} />] : [],
        )}
      </Rows>
    </Card>
  )
}
