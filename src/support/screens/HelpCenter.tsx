/*
 * Offers two ways to help as cards: the list of questions within the app, and a call to the
 * hotline. Both are drawn from one table, whose entries carry what a press does, so another way
 * needs an entry and no new markup.
 */
import { StyleSheet, View } from 'react-native'

import { hotlineContactCenterBanner } from '@/assets/image/banner'
import { personHotlineCenterImg, questionHotlineCenterImg } from '@/assets/image/help-center'
import { Card, Header, PageTitle, Picture, Screen, Sign, splitArrows, Text } from '@/components'
import { TableBanner } from '@/components/banners'
import { callHotline } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

/**
 * Holds text keys, not texts, since the table is built once while the words are looked up at each
 * render. The const assertion keeps the keys literal, so they can index I18n.
 */
const entries = [
  {
    title: 'frequentlyAskedQuestions',
    text: 'findAnswersToMostFrequentlyAskedQuestionsAboutUs',
    picture: questionHotlineCenterImg,
    open: () => globalNavigate(ScreenEnum.FAQ),
  },
  {
    title: 'contactHotline',
    text: 'callOurHotlineForUrgentImportantCases',
    picture: personHotlineCenterImg,
    // The result is dropped; nothing here waits for the call.
    open: () => void callHotline(),
  },
] as const

/** The ways to an answer, for everybody and from everywhere. */
export default function HelpCenter() {
  useLanguage()
  return (
    <Screen header={<Header />} banner={<TableBanner picture={hotlineContactCenterBanner} />}>
      <PageTitle title={I18n.helpCenter} text={I18n.weAreAlwaysReadyToAssistYou} />
      <View style={styles.entries}>
        {entries.map(({ title, text, picture, open }) => (
          <Card key={title} onPress={open} style={styles.entry}>
            <View style={styles.words}>
              <Title>{I18n[title]}</Title>
              <Text look="note">{I18n[text]}</Text>
            </View>
            <Picture source={picture} size={56} />
          </Card>
        ))}
      </View>
    </Screen>
  )
}

function Title({ children }: { children: string }) {
  // A title may carry an arrow among its characters. It is split off and drawn as a sign beside
  // the words; a title without one shows the words alone.
  const { words, after } = splitArrows(children)
  return (
    <View style={styles.title}>
      <Text look="name">{words}</Text>
      {after && <Sign name={after} size={18} />}
    </View>
  )
}

const styles = StyleSheet.create({
  entries: { gap: fit(15) },
  entry: { minHeight: fit(94), flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  title: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Light },
  words: { flex: 1, gap: Sizes.ExtraLight },
})
