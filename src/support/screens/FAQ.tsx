/*
 * Lists all questions under the names of their topics, with further help at the end. What looks
 * like a search box is a button: it takes no text itself but opens the search screen, where the
 * typing is done. The topics and their questions come from useFaq and are drawn in the order it
 * gives.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'

import { Header, PageTitle, Press, Screen, SectionTitle, Sign, Text } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n } from '@/i18n'
import { Colors, fit, Sizes, Tone } from '@/theme'

import { useFaq } from '../faq/faq'
import { MoreHelp } from '../faq/MoreHelp'
import { QuestionCard } from '../faq/QuestionCard'

/**
 * useFaq is called within the markup but under no condition, as a hook must be. The fragments are
 * written out because the short form cannot carry a key.
 */
export default function FAQ() {
  return (
    <Screen header={<Header />}>
      <PageTitle title={I18n.helpCenter} text={I18n.findYourAnswer} />
      <Press onPress={() => globalNavigate(ScreenEnum.FAQSearch)} style={styles.search}>
        <Sign name="search" size={20} strip={2.5} />
        <Text look="body" color={Tone.quiet}>
          {I18n.searchYourQuestion}
        </Text>
      </Press>
      <SectionTitle title={I18n.allQuestionsByCategory} />
      {useFaq().map(({ id, name, questions }) => (
        <Fragment key={id}>
          <Text look="label" style={styles.topic}>
            {name}
          </Text>
          {questions.map((question) => (
            <QuestionCard key={question.questionId} question={question} />
          ))}
        </Fragment>
      ))}
      <MoreHelp />
    </Screen>
  )
}

const styles = StyleSheet.create({
  search: {
    height: fit(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.RegularNext,
    borderWidth: 1,
    borderColor: Colors.Coral,
    borderRadius: Sizes.Regular,
    backgroundColor: Tone.surface,
  },
  topic: { marginTop: Sizes.Medium, marginBottom: Sizes.Regular },
})
