/*
 * Shows the health questions of a policy with their answers, in two ways. `HealthQuestions` folds
 * them into a card on the page itself. `Declarations` puts a card there that opens a full-screen
 * list, with the owner of the business first and the employees after. Both build their rows with
 * `questionRows` and their titles with `countIn`, so numbering and counts agree.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { declareHealthCheckList, declareHealthCheckListInfo } from '@/assets/image/health'
import { Card, FullScreenModal, HtmlText, Picture, Rows, SectionTitle, Sign, Text } from '@/components'
import { CardHead, CardPart, Fact, FoldedCard } from '@/components/cards'
import { formatDay } from '@/core/day'
import { getMatchingLanguage, getMatchingLanguageTerms } from '@/core/language'
import { fill, I18n } from '@/i18n'
import { tellValue } from '@/review'
import { Sizes, Tone } from '@/theme'

import type { AnsweredQuestion, PolicyMember, PolicyRecord } from '../records'

/**
 * Maps the stored letter to the key of its text. Any other letter, or no answer, finds nothing
 * here and is shown as "--".
 */
const answers: Partial<Record<string, 'y' | 'n'>> = { Y: 'y', N: 'n' }

/**
 * `place` counts from 0 and is shown from 1. Question and terms are rendered as HTML, so markup in
 * their texts takes effect. The answer's label loses a colon at its end, with any spaces after it:
 * "Answer: " becomes "Answer".
 */
function Question({ question, answer, place }: AnsweredQuestion & { place: number }) {
  const { vi, en } = question?.lang ?? {}
  const key = answers[answer ?? '']
  return (
    <CardPart>
      <HtmlText look="body" html={`<b>${place + 1}.</b> ${getMatchingLanguage(vi?.text, en?.text)}`} />
      {getMatchingLanguageTerms(vi?.terms, en?.terms).map((term, index) => (
        <HtmlText key={index} look="note" html={term} style={styles.term} />
      ))}
      <Fact label={I18n.answer.replace(/:\s*$/, '')} value={key ? I18n[key] : '--'} />
    </CardPart>
  )
}

/**
 * The index can serve as key because the rows hold no state and keep the order of the policy.
 */
const questionRows = (questions: readonly AnsweredQuestion[]) =>
  questions.map((entry, index) => <Question key={index} {...entry} place={index} />)

const countIn = (title: string, questions: readonly AnsweredQuestion[]) =>
  fill(title, { '{%s%}': questions.length })

/** What was declared about the health of those insured. */
export const HealthQuestions = ({ questions }: { questions: readonly AnsweredQuestion[] }) => (
  <>
    <SectionTitle title={countIn(I18n.healthDeclarationTitle, questions)} />
    <FoldedCard titles={{ more: I18n.showAllHealthQuestion, less: I18n.hideAllHealthQuestion }}>
      {questionRows(questions)}
    </FoldedCard>
  </>
)

/** The way to what everybody in a shop has declared. */
export function Declarations({ policy }: { policy: PolicyRecord }) {
  const [isOpen, setOpen] = useState(false)
  // A policy without questions still gets its card, with 0 in the title of the list.
  const questions = policy.questionList ?? []
  const title = countIn(I18n.healthDeclarationNQuestions, questions)
  const close = () => setOpen(false)
  // Relies on the order of the members: the first is taken for the owner, the rest for employees.
  // With no members `owner` is undefined and its card is left out, though both section titles
  // stay.
  const [owner, ...employees] = policy.insuredMembers ?? []
  // The policy has one list of questions, not one per person, so the same rows are repeated under
  // everybody. Five questions and three members make fifteen rows, while the title says five.
  return (
    <View style={styles.declarations}>
      <Card onPress={() => setOpen(true)}>
        <CardHead
          start={<Picture source={declareHealthCheckList} width={94} height={74} />}
          title={I18n.listOfDeclarationsHealthInPolicyDetail.replaceAll('\n', ' ')}
          end={<Sign name="next" />}
        />
      </Card>
      <FullScreenModal visible={isOpen} title={title} onClose={close}>
        <ScrollView contentContainerStyle={styles.list}>
          <Picture source={declareHealthCheckListInfo} width={358} height={168} />
          <SectionTitle title={I18n.businessOwner} />
          {owner && <Declarant member={owner} />}
          <Rows>{questionRows(questions)}</Rows>
          <SectionTitle title={I18n.employeesList} />
          {employees.map((member, index) => (
            <View key={index}>
              <Declarant member={member} place={index + 1} />
              <Rows>{questionRows(questions)}</Rows>
            </View>
          ))}
        </ScrollView>
      </FullScreenModal>
    </View>
  )
}

/**
 * The owner comes without a `place` and so has no number; employees start at #1. The line for the
 * identity number disappears when there is none, whereas a missing name or birthday shows "--".
 */
function Declarant({ member, place }: { member: PolicyMember; place?: number }) {
  const { customerName, name, dob, gender, nid } = member
  return (
    <View style={styles.declarant}>
      <CardHead
        title={customerName || name || '--'}
        note={`${formatDay(dob) || '--'} - ${tellValue('insuredGender', gender)}`}
        end={place ? <Text look="note">{`#${place}`}</Text> : undefined}
      >
        {nid ? <Text look="note">{`${I18n.nidCitizenCardSelfEmployeeProtection} ${nid}`}</Text> : null}
      </CardHead>
    </View>
  )
}

const styles = StyleSheet.create({
  term: { paddingLeft: Sizes.Medium },
  declarations: { marginTop: Sizes.Large },
  list: { padding: Sizes.Medium, paddingBottom: Sizes.Wide },
  declarant: { padding: Sizes.RegularNext, borderRadius: Sizes.Medium, backgroundColor: Tone.tile },
})
