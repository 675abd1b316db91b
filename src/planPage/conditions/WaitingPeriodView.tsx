/*
 * Shows the waiting periods of a plan under a heading that depends on the product. The periods
 * come sorted and grouped from groupPeriods; each group gets a title looked up in the general
 * information, and each period a row with its name, its text and, where there is one, an
 * explanation to open. Parts of a period follow it as indented rows. The short form swaps the
 * heading's note and leaves out the section's description, while temporary insurance is listed in
 * both forms.
 */
import { StyleSheet, View } from 'react-native'

import { periodTimeIconImg } from '@/assets/image/icon'
import { checkGeneralSetting, GeneralInformationSelectors } from '@/backend'
import { FieldInfo, HtmlText, Notice, Picture, Text } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import type { TemporaryInsurance, WaitingPeriod, WaitingPeriodSection } from '@/plan'
import { Colors, fit, Sizes } from '@/theme'

import { groupPeriods, readPeriod } from './periods'

interface WaitingPeriodViewProps {
  waitingPeriods?: WaitingPeriodSection
  temporaryInsurance?: TemporaryInsurance[]
  productId?: string
  /** One plain line for each period. */
  isShort?: boolean
}

/**
 * The setting is asked first, so a product that it names gets one of the two upper texts even if
 * its id is also compared further down. An unknown product falls through to the general sentence.
 */
function introductionFor(productId: string | undefined) {
  if (checkGeneralSetting(Setting.ProductIgnoreWaitingPeriod, productId)) {
    return productId === ProductIdEnum.MSIG_CTPL
      ? I18n.customersWillBeProtectedAsSoonAsTheInsurancePolicyTakesEffect
      : I18n.notApplicable
  }
  if (productId === ProductIdEnum.BILLING_PROTECTION) {
    return I18n.isTheTimeAppliedFromTheEffectiveDateOfThePolicyOrTheLatest
  }
  if (productId === ProductIdEnum.OPES) {
    return I18n.propertyWillBeProtectedAsSoonAsTheInsurancePolicyTakesEffect
  }
  return I18n.timeYouMustWaitBeforeSomeOrAllOfTheCoverageComesIntoEffect
}

/** How long the buyer waits until which cover begins. */
export function WaitingPeriodView({
  waitingPeriods,
  temporaryInsurance,
  productId,
  isShort,
}: WaitingPeriodViewProps) {
  useLanguage()
  const description = waitingPeriods?.SectionDescription
  // For these products the section's own description is left out even in the full form; the note
  // in the heading stays.
  const isTrip = checkGeneralSetting(Setting.ProductShowInforCardTrip, productId)
  return (
    <CardPart>
      <CardHead
        start={<Picture source={periodTimeIconImg} size={32} />}
        title={I18n.waitingPeriod}
        note={isShort ? I18n.waitingPeriodIsTheTimeYouMustWaitFrom : introductionFor(productId)}
      />
      {description && !isShort && !isTrip ? (
        <Notice>
          <HtmlText html={description} />
        </Notice>
      ) : null}
      {groupPeriods(waitingPeriods?.ItemList, isShort).map((periods, index) => (
        <PeriodGroup key={index} periods={periods} productId={productId} />
      ))}
      {temporaryInsurance && temporaryInsurance.length > 0 && (
        <View>
          <Text look="name">{I18n.temporaryInsurance}</Text>
          {temporaryInsurance.map(({ Description }, index) => (
            <Text key={index} look="note">{`• ${Description ?? ''}`}</Text>
          ))}
        </View>
      )}
    </CardPart>
  )
}

function PeriodGroup({ periods, productId }: { periods: readonly WaitingPeriod[]; productId?: string }) {
  // In the full form neighbours of one group come together, so the first period speaks for all.
  // Periods without a group get neither title nor bullets.
  const group = periods[0]?.Group
  return (
    <View style={styles.group}>
      {group ? <GroupTitle group={group} productId={productId} /> : null}
      {periods.map((period, index) => (
        <View key={index} style={styles.group}>
          <PeriodRow period={period} isListed={!!group} />
          {period.SubItemList?.map((part, place) => (
            <PeriodRow key={place} period={part} isPart />
          ))}
        </View>
      ))}
    </View>
  )
}

function GroupTitle({ group, productId }: { group: string; productId?: string }) {
  const groups = useRootSelector(GeneralInformationSelectors.waitingPeriodGroupRelationSelector)
  const title = masterText(findBy(groups, 'GroupId', group))
  // A group that the general information doesn't know goes without a title, though its rows keep
  // their bullets, since those depend on the group id alone.
  if (!title) return null
  return checkGeneralSetting(Setting.ProductShowGroupTitleStandAlone, productId) ? (
    <HtmlText look="label" tone="link" html={title} style={styles.band} />
  ) : (
    <HtmlText look="label" html={title} style={styles.title} />
  )
}

interface PeriodRowProps {
  period: WaitingPeriod
  /** One of several under a title. */
  isListed?: boolean
  /** Belongs to the period above it. */
  isPart?: boolean
}

function PeriodRow({ period, isListed, isPart }: PeriodRowProps) {
  // The first line of the description is the text, and the note or else the remaining lines
  // explain it: "Special illnesses\n(Diabetes)" shows "Special illnesses" and explains it with
  // "Diabetes".
  const { text, explanation } = readPeriod(period)
  const name = period.Name ?? ''
  // A part has its bullet before the name, a listed period before the text. The explanation is
  // headed by the name where the text is empty.
  return (
    <View style={[styles.row, isPart && styles.part]}>
      <Text look="label" style={styles.name}>
        {isPart ? `• ${name}` : name}
      </Text>
      <Text look="note" onion style={styles.text}>
        {isListed ? `• ${text}` : text}
      </Text>
      {explanation ? <FieldInfo label={text || name} info={explanation} /> : null}
    </View>
  )
}

/**
 * The title's left margin equals the width of the name column, and its padding equals the gap of a
 * row, so that it stands above the texts. Change them together.
 */
const styles = StyleSheet.create({
  group: { gap: Sizes.Light },
  row: { flexDirection: 'row', gap: Sizes.Light },
  part: { paddingLeft: fit(10) },
  name: { width: '25%' },
  text: { flex: 1 },
  title: { marginLeft: '25%', paddingLeft: Sizes.Light },
  band: {
    paddingVertical: Sizes.ExtraLight,
    paddingHorizontal: Sizes.Light,
    borderRadius: Sizes.ExtraLight,
    backgroundColor: Colors.SerenadeLight,
  },
})
