/*
 * Shows begun applications as a strip of cards, each with its product, sum insured, insured
 * persons and progress. An application holds no product name itself, so each card looks up its
 * plan in the store and combines the two. A press passes both to resume.
 */
import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors, type OpenApplication } from '@/backend'
import { Card, ProgressBar, Text } from '@/components'
import { Fact, LogoBox } from '@/components/cards'
import { fmtCurrencyByComma } from '@/core/amount'
import { textsOf } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, isSamePlan, PlanSelectors } from '@/plan'
import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { insuredText } from '@/core/insuredText'
import { resume } from '../resume'
import { Strip } from './Strip'

/**
 * Given to Strip and to the card style alike, because Strip places cards by this number without
 * measuring them.
 */
const WIDTH = SCREEN_WIDTH - fit(80)

/** The applications that the user has begun, each with the way back into it. */
export const HomeRecentlyViewed = ({ policies }: { policies: OpenApplication[] }) => (
  <Strip
    width={WIDTH}
    data={policies}
    keyExtractor={({ processId }, index) => String(processId ?? index)}
    renderItem={({ item }) => <Application application={item} />}
  />
)

function Application({ application }: { application: OpenApplication }) {
  useLanguage()
  const plans = useRootSelector(PlanSelectors.rawPlansSelector)
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  // Undefined while no plan in the store matches. The card is still drawn then, and name, logo and
  // resume are given the missing plan.
  const plan = plans.find((one) => isSamePlan(one, application))
  const { sumInsured, isRenewPolicy } = application
  const insured = textsOf(application.insuredRelations)
  // A missing percentage counts as 0. The bar takes a share, so 45 is passed as 0.45 and written
  // as 45%.
  const percent = application.percent ?? 0
  // The brackets are needed, as + binds more tightly than the choice after it.
  const name = getProductName(plan) + (isRenewPolicy ? ` (${I18n.renewable})` : '')
  // A sum of 0 or none reads as pending. The inner brackets keep the currency on both outcomes:
  // without them a formatted sum would lose it, and just the '0' would carry it.
  const sum = sumInsured ? (fmtCurrencyByComma(sumInsured) || '0') + I18n.vnd : I18n.pendingPolicy
  return (
    <Card edge={Colors.PearlLusta} onPress={() => resume(application, plan)} style={styles.card}>
      <LogoBox insurer={plan?.insurerKey} productId={plan?.productId} shape="medium" />
      <View style={styles.words}>
        <Text look="name" numberOfLines={3}>
          {name}
        </Text>
        <Fact label={I18n.sumInsuredVi} value={sum} />
        {insured.length > 0 && (
          <Fact label={I18n.insuredPerson} value={insuredText(insured, relationships)} />
        )}
        <View style={styles.progress}>
          <View style={styles.bar}>
            <ProgressBar isWarm share={percent / 100} name={name} />
          </View>
          <Text look="label">{percent}%</Text>
        </View>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    flexDirection: 'row',
    gap: fit(12),
    borderRadius: Sizes.Regular,
  },
  words: { flex: 1 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, marginTop: Sizes.Regular },
  bar: { width: '70%' },
})
