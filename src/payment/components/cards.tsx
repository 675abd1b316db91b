/*
 * Draws the cards that payment pages share: a code to pass on, an amount with the date it is due,
 * and the agent in charge. The cards keep no state and load nothing; all they show comes in as
 * props or fixed texts. Missing values turn into dashes, so a page can draw them before it has its
 * data.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Card, DataRow, Rows, SectionTitle, TearLine, Text } from '@/components'
import { fmtCurrencyByComma, fmtDong } from '@/core/amount'
import { convertEffectedDateToReadableDate } from '@/core/dates'
import { copyToClipboard } from '@/core/links'
import { shareText } from '@/backend'
import { I18n } from '@/i18n'
import { Colors, Sizes } from '@/theme'

/** What a cashier or a wallet wants to know. */
export const PaymentCode = ({ code = '', copyTitle }: { code?: string; copyTitle: string }) => (
  <Card style={styles.card}>
    <Text look="label" center>
      {I18n.yourPaymentCode}
    </Text>
    <Text look="pageTitle" center style={styles.code}>
      {code || '--'}
    </Text>
    <View style={styles.row}>
      <Button
        look="smallSecond"
        title={I18n.share}
        onPress={() => void shareText(code)}
        style={styles.half}
      />
      <Button
        look="smallSecond"
        title={copyTitle}
        onPress={() => void copyToClipboard(code)}
        style={styles.half}
      />
    </View>
  </Card>
)

interface Due {
  /**
   * The warning hangs on this alone: a date without it isn't shown.
   */
  isRenewJourney?: boolean
  /**
   * Where a renewal has none, the warning still appears, with "-" for the date.
   */
  paymentDueDate?: string
}

/** A renewal that isn't paid in time is lost. */
const WarningRenewalDate = ({ date }: { date?: string }) => (
  <View>
    <TearLine />
    <DataRow
      label={I18n.paymentDueRenewalDate}
      value={convertEffectedDateToReadableDate(date) || '-'}
      kind="identity"
    />
    <Text look="error">{I18n.paymentDueRenewalDateWarning1}</Text>
    <Text look="error" semibold>
      {I18n.paymentDueRenewalDateWarning2}
    </Text>
  </View>
)

interface PaymentInformationProps {
  title: string
  /**
   * Null and undefined read "--", while 0 is an amount like others and gets formatted. A check for
   * truthiness would lose that difference.
   */
  amount?: number | null
  /** The number alone, as a counter wants it. */
  isBare?: boolean
  /**
   * Left out where there is no renewal to warn about.
   */
  extraData?: Due
}

/** How much it is and, for a renewal, until when. */
export const PaymentInformation = ({ title, amount, isBare, extraData }: PaymentInformationProps) => (
  <Card isList style={styles.card}>
    <DataRow
      label={title}
      value={amount == null ? '--' : (isBare ? fmtCurrencyByComma : fmtDong)(amount)}
      kind="amount"
    />
    {extraData?.isRenewJourney && <WarningRenewalDate date={extraData.paymentDueDate} />}
  </Card>
)

/**
 * An empty name or code reads "--" just as a missing one does.
 */
export const AgentIsCharge = ({ name, code }: { name?: string; code?: string }) => (
  <View style={styles.card}>
    <SectionTitle title={I18n.agentInCharge} />
    <Card isList>
      <Rows>
        <DataRow label={I18n.agentName} value={name || '--'} kind="identity" />
        <DataRow label={I18n.agentCode} value={code || '--'} />
      </Rows>
    </Card>
  </View>
)

/**
 * Cards stretch themselves, so they fill the width even in a parent that centres its children.
 * Both halves have the same flex and share their row equally.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch' },
  code: {
    marginVertical: Sizes.Regular,
    padding: Sizes.Regular,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.SeashellOrangePeach,
  },
  row: { flexDirection: 'row', gap: Sizes.Regular },
  half: { flex: 1 },
})
