/*
 * Draws the page of a submitted claim from sample data: its progress, the two people involved, the
 * questions with their answers, and the documents. The component holds no state, and its press
 * handlers are all the shared one that does nothing. Its texts are read from samples, inLanguage
 * and I18n during the render, so a new render picks up whatever language they then give.
 */
import { planDetailsB00355Icon } from '@/assets/image/icon/plan-details'
import { sampleInvoiceImg } from '@/assets/image/phone-screen'
import { blackDocIconImg } from '@/assets/image/icon'
import { fmtDong } from '@/core/amount'
import { inLanguage } from '@/core/language'
import { I18n } from '@/i18n'

import { HandleDocsButton } from '../../buttons'
import { Card } from '../../Card'
import { Answered, CardHead, CardPart, Fact, Thumbnail, Tracker } from '../../cards'
import { Flow } from '../../Flow'
import { Header, SupportPill } from '../../Header'
import { Picture } from '../../Picture'
import { getPersonImage } from '../../pictures/people'
import { DataRow, Rows } from '../../rows'
import { Screen } from '../../Screen'
import { SectionTitle } from '../../SectionTitle'
import { Stack } from '../../Stack'
import { nothing, samples } from '../samples'

/** A claim that was handed in, and how far it has come. */
export function Claim() {
  // person and self fill the claimant's card, husband and relation that of the insured person.
  const { person, husband, product, number, self, relation } = samples()
  // Order matters here, because the answers below are picked by index: 0 is the date, 1 the place
  // and 2 the amount. Both language lists have to keep the same three questions in the same order;
  // a fourth would get undefined as its answer. The question text is also the React key, so no two
  // may be alike.
  const questions = inLanguage(
    ['Tai nạn xảy ra khi nào?', 'Tai nạn xảy ra ở đâu?', 'Bạn muốn yêu cầu bồi thường bao nhiêu?'],
    ['When did the accident happen?', 'Where did it happen?', 'How much would you like to claim?'],
  )
  // Each person becomes an array of a title and a card, which is why both elements carry a key.
  // The keys need to differ only within their own pair, as every pair is a nested array of its
  // own. For the questions, index + 1 gives the visible number, so index 2 reads "3." and is the
  // one marked as an amount.
  return (
    <Screen header={<Header end={<SupportPill onPress={nothing} />} />}>
      <CardHead isPage start={<Picture source={planDetailsB00355Icon} size={56} />} title={product}>
        <Fact isLabelBold label={I18n.claimID} value="CLM-250618-0042" />
        <Fact isLabelBold label={I18n.submitTime} value="18/06/2025 14:32" />
      </CardHead>
      <SectionTitle title={I18n.claimProgress} />
      <Card>
        <Tracker
          steps={[
            { title: I18n.sentDocumentsToTheInsurer, state: 'done' },
            { title: I18n.insurerReviewing, state: 'now' },
            { title: I18n.done, state: 'ahead' },
          ]}
        />
      </Card>
      {[
        { title: I18n.claimantInfo, name: person, role: self, gender: 'F' },
        { title: I18n.insuredPersonInfo, name: husband, role: relation, gender: 'M' },
      ].map(({ title, name, role, gender }) => [
        <SectionTitle key={title} title={title} />,
        <Card key={name} isList>
          <Rows>
            <CardPart>
              <CardHead
                start={<Picture source={getPersonImage(gender)} size={40} />}
                title={name}
                note={role}
              />
            </CardPart>
            <DataRow isLabelBold label={I18n.nid} value={number} />
            <DataRow isLabelBold label={I18n.dateOfIssue} value="15/04/2021" />
            <DataRow isLabelBold label={I18n.dateOfBirth} value="12/03/1990" />
          </Rows>
        </Card>,
      ])}
      <SectionTitle title={I18n.claimQuestions} />
      <Card isList>
        {questions.map((question, index) => (
          <Answered
            key={question}
            question={`${index + 1}. ${question}`}
            answer={
              ['12/06/2025', 'Nguyễn Văn Cừ, Phường Chợ Quán, TP. Hồ Chí Minh', fmtDong(18500000)][index]
            }
            isAmount={index === 2}
          />
        ))}
      </Card>
      <SectionTitle title={I18n.claimDocuments} />
      <Card isList>
        <Answered question={`1. ${I18n.claimDocuments}`}>
          <Flow>
            <Thumbnail photo={sampleInvoiceImg} name="1" onPress={nothing} />
            <Thumbnail photo={sampleInvoiceImg} name="2" onPress={nothing} />
          </Flow>
        </Answered>
      </Card>
      <SectionTitle title={I18n.downloadDocuments} />
      <Stack>
        <HandleDocsButton
          icon={blackDocIconImg}
          title={I18n.downloadApplicationForm}
          sign="download"
          action={nothing}
        />
        <HandleDocsButton
          icon={blackDocIconImg}
          title={I18n.downloadIllustration}
          sign="download"
          action={nothing}
        />
      </Stack>
    </Screen>
  )
}
