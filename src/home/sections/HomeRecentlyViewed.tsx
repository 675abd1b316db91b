import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors, type OpenApplication } from '@/backend'
import { Card, Picture, ProgressBar, Text } from '@/components'
import { getPartnerLogoImage } from '@/components/pictures/insurers'
import { fmtCurrencyByComma } from '@/core/amount'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, isSamePlan, PlanSelectors } from '@/plan'
import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { insuredText } from '../insuredText'
import { resume } from '../resume'
import { Strip } from './Strip'

/** The applications that the user has begun, each with the way back into it. */
export const HomeRecentlyViewed = ({ policies }: { policies: OpenApplication[] }) => (
  <Strip
    data={policies}
    keyExtractor={({ processId }, index) => String(processId ?? index)}
    renderItem={({ item }) => <Application application={item} />}
  />
)

function Application({ application }: { application: OpenApplication }) {
  useLanguage()
  const plans = useRootSelector(PlanSelectors.rawPlansSelector)
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const plan = plans.find((one) => isSamePlan(one, application))
  const { sumInsured, insuredRelations, percent = 0, isRenewPolicy } = application
  const name = getProductName(plan) + (isRenewPolicy ? ` (${I18n.renewable})` : '')
  const sum = sumInsured ? (fmtCurrencyByComma(sumInsured) || '0') + I18n.vnd : I18n.pendingPolicy
  return (
    <Card onPress={() => resume(application, plan)} style={styles.card}>
      <View style={styles.logo}>
        <Picture source={getPartnerLogoImage(plan?.insurerKey, plan?.productId)} size={43} />
      </View>
      <View style={styles.words}>
        <Text look="name" numberOfLines={3}>
          {name}
        </Text>
        <Fact label={I18n.sumInsuredVi} value={sum} />
        {!!insuredRelations?.length && (
          <Fact label={I18n.insuredPerson} value={insuredText(insuredRelations, relationships)} />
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

const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text look="note">
    {label}: <Text look="label">{value}</Text>
  </Text>
)

const LOGO = fit(45)

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH - fit(80),
    flexDirection: 'row',
    gap: fit(12),
    borderWidth: 1,
    borderRadius: Sizes.Regular,
    borderColor: Colors.AlbescentWhite,
  },
  logo: {
    width: LOGO,
    height: LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Sizes.Regular,
    borderColor: Colors.AlbescentWhite,
  },
  words: { flex: 1 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, marginTop: Sizes.Regular },
  bar: { width: '70%' },
})
