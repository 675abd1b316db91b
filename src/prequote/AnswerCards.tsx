import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'

import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { answerIn, selectTold } from '@/answers'
import { Card, Chip, Notice, Picture, Stack, Text } from '@/components'
import { CardHead } from '@/components/cards'
import { globalGoBack, ScreenEnum, type ParamsOf } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { openPlansBeside, subCategoryOf } from '@/plan'
import { Sizes } from '@/theme'

import { changeAnswers } from './changeAnswers'
import type { Place, PreQuoteForm } from './form'
import { formsAbove, formsOf } from './table'

interface AnswerCardProps {
  form: PreQuoteForm
  place: Place
  onChange: () => void
}

/** What the prices depend on, and the way to change it, or to tell it for the first time. */
function AnswerCard({ form, place, onChange }: AnswerCardProps) {
  useLanguage()
  const isTold = !!useRootSelector(selectTold(place.subCategoryId))[form.name]
  const answer = answerIn(place.subCategoryId, form.name)
  const words = form.card(answer, place)
  return (
    <Card style={styles.card}>
      <CardHead
        start={<Picture source={form.cardPicture(answer)} size={40} />}
        title={words.title}
        note={words.text?.replace('\n', ' ')}
        end={
          <Chip
            title={form.name === 'employees' ? I18n.edit : I18n.changeDob}
            sign="filter"
            onPress={onChange}
          />
        }
      />
      {isTold && (
        <View style={styles.rows}>
          {words.rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <Text look="note" style={styles.label}>
                {label.replace('\n', ' ')}
              </Text>
              <Text look="label" right style={styles.value}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      )}
      {words.note && <Text look="note">{words.note}</Text>}
      {isTold && words.warning && (
        <Notice icon={<Picture source={alertOctagonIcon} size={18} />}>
          {words.warning.replace('\n', ' ')}
        </Notice>
      )}
    </Card>
  )
}

/** Sums up above a product list for whom or what its prices are. */
export const ListAnswerCards = ({ subCategoryId }: { subCategoryId: string }) =>
  formsAbove(subCategoryId).map((form) => (
    <AnswerCard
      key={form.name}
      form={form}
      place={{ subCategoryId }}
      onChange={() => void changeAnswers(form.name, { subCategoryId })}
    />
  ))

/** The same on the page of a plan. */
export function AnswerCards({ plan }: { plan: PlanReference }) {
  const place = { subCategoryId: subCategoryOf(plan), isFromPlan: true }
  const navigation = useNavigation()
  const forms = formsOf(plan.productId).filter(({ hasNoCard }) => !hasNoCard)
  if (!forms.length) return null

  /** Shows the other plans: where this one was chosen, as that was left, or else in a list that is opened for it. */
  function leave() {
    const beneath = navigation.getState()?.routes.at(-2)
    const isInList =
      beneath?.name === ScreenEnum.SearchExtendedScreen &&
      (beneath.params as ParamsOf<'SearchExtendedScreen'>).subCategoryId === place.subCategoryId
    if (isInList || beneath?.name === ScreenEnum.ComparatorProducts) globalGoBack()
    else openPlansBeside(plan)
  }

  async function change({ name, leavesPlan }: PreQuoteForm) {
    if (name === 'investment') {
      // What is to be invested may lead to another plan: the list of them is shown again, whatever is answered.
      leave()
      await changeAnswers(name, place)
    } else if ((await changeAnswers(name, place)) && leavesPlan) leave()
  }
  return (
    <Stack>
      {forms.map((form) => (
        <AnswerCard key={form.name} form={form} place={place} onChange={() => void change(form)} />
      ))}
    </Stack>
  )
}

const styles = StyleSheet.create({
  card: { gap: Sizes.RegularNext },
  rows: { gap: Sizes.ExtraLight },
  row: { flexDirection: 'row', gap: Sizes.Regular },
  label: { flexShrink: 0, maxWidth: '50%' },
  value: { flex: 1 },
})
