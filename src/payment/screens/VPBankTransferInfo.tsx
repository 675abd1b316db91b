/*
 * Shows what a buyer needs to pay a bill by bank transfer: product, amount, account and, if the
 * bill has one, a QR code. Everything is drawn from the bill in the route's parameters. The QR
 * code becomes a data address once, which the picture, the share button and the download button
 * all use. Going back runs leaveBill for this bill instead of a plain step back.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { bankTransferBG } from '@/assets/image/bank-transfer'
import { vpbankLogo } from '@/assets/image/payment-logo'
import { getProductConfig, OfflineSettingService, saveBase64ImageToAlbum, shareToFile } from '@/backend'
import {
  BankTransferNavBar,
  Button,
  Card,
  HtmlText,
  Picture,
  Rows,
  Screen,
  Text,
  TextLink,
} from '@/components'
import { fmtDong } from '@/core/amount'
import { matchingText } from '@/core/language'
import { copyToClipboard } from '@/core/links'
import { globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { settings } from '@/core/settings'
import { convertTupleTimeAndDate } from '@/core/timestamps'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import { Colors, fit, SCREEN_HEIGHT, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { leaveBill } from '../money'
import type { BillGenerationResponse } from '../records'
import { useIssuedPolicy } from '../useIssuedPolicy'

/**
 * The toast is shown from the callback given to copyToClipboard, not straight after the call. A
 * missing account number is passed on as empty text.
 */
const copyAccount = (account = '') =>
  copyToClipboard(account, () =>
    showToast({
      type: ToastEnum.Sussess,
      position: ToastPositionEnum.Bottom,
      text1: I18n.copiedBankAccount,
      text2: I18n.hide,
    }),
  )

/**
 * Draws the rows from one list so that they share a layout; end is the optional button or logo on
 * the right. A missing value is shown as two dashes.
 */
const Account = ({ data }: { data: BillGenerationResponse }) => {
  // Time and date are separate because the sentence on the due date has a place for each, {1} and
  // {2}.
  const { time, date } = convertTupleTimeAndDate(data.paymentDueDate)
  // The label also serves as the React key, so no two rows may have the same one.
  const rows = [
    {
      label: I18n.accountNumber,
      value: data.vanAccNo,
      end: (
        <Button look="smallSecond" title={I18n.copyBank} onPress={() => void copyAccount(data.vanAccNo)} />
      ),
    },
    { label: I18n.accountHolderNameVP, value: data.vanAccName },
    {
      label: I18n.bankName,
      value: I18n.bankNameVP,
      end: <Picture source={vpbankLogo} size={64} />,
    },
  ]
  return (
    <Card>
      <Text look="sectionTitle">{I18n.bankAccountInformationVP}</Text>
      <Rows>
        {rows.map(({ label, value, end }) => (
          <View key={label} style={styles.row}>
            <View style={styles.words}>
              <Text look="note">{label}</Text>
              <Text look="name">{value || '--'}</Text>
            </View>
            {end}
          </View>
        ))}
      </Rows>
      <Text look="error">{fill(I18n.vpbankPaymentDueDay, { '{1}': time, '{2}': date })}</Text>
    </Card>
  )
}

/** What is paid, on the partner's colours. */
function Head({ data, code }: { data: BillGenerationResponse; code?: string }) {
  const { policyHolder, productId = '' } = data
  // An unknown product gives undefined here, and an empty name in the sentence below.
  const product = getProductConfig(productId)?.name
  const about = fill(I18n.bankTransferDesc, {
    '{1}': matchingText(product) ?? '',
    '{2}': policyHolder ?? '',
  })
  // The sentence needs both holder and product, so it is left out if either is missing. The amount
  // is shown regardless, as 0 when the bill has none.
  return (
    <View style={styles.head}>
      {policyHolder && productId ? (
        <HtmlText
          look="name"
          white
          center
          html={markWords(about, [I18n.bankTransferDescHighlighted1, I18n.bankTransferDescHighlighted2])}
          style={Shadows.words}
        />
      ) : null}
      {code && <Picture source={{ uri: code }} size={200} label="QR" style={styles.code} />}
      <Text look="name" white style={Shadows.words}>
        {I18n.totalPremiumVPTransfer}:
      </Text>
      <Text look="slideTitle" white style={Shadows.words}>
        {fmtDong(data.paymentAmount ?? 0)}
      </Text>
      <TextLink
        white
        decorationLine="underline"
        style={Shadows.words}
        onPress={() => globalNavigate(ScreenEnum.PaymentInstruction)}
      >
        {I18n.paymentInstruction}
      </TextLink>
    </View>
  )
}

/** The account, and the code that fills a transfer to it in. */
export default function VPBankTransferInfo() {
  useLanguage()
  useIssuedPolicy()
  const { data } = useParams<'VPBankTransferInfo'>()
  const { qrData, billId = '' } = data

  // The plain spinner can't be seen on the partner's colours.
  useEffect(() => {
    // This setting is shared by the whole app, so it must be taken back on leaving, or later
    // screens would keep the changed spinner. The empty dependency list makes it run on mounting
    // and unmounting only.
    OfflineSettingService.setShowingGlobalLoadingMoreAttribute('bgcolor')
    return () => OfflineSettingService.setShowingGlobalLoadingMoreAttribute(undefined)
  }, [])

  // The bill carries bare base64, and the prefix turns it into an address for a PNG. Without QR
  // data this is falsy, so the picture and both buttons disappear together and the account can
  // still be used by hand.
  const code = qrData && `data:image/png;base64,${qrData}`
  return (
    <Screen
      banner={
        <View style={styles.banner}>
          <Picture source={bankTransferBG} contentFit="cover" style={styles.ground} />
          <BankTransferNavBar onCustomGoBack={() => void leaveBill(billId, PaymentMethodEnum.VPTransfer)} />
          <Head data={data} code={code} />
        </View>
      }
      isLaidOver
      foot={
        code && (
          <View style={styles.buttons}>
            <Button
              look="second"
              title={I18n.shareEcard}
              onPress={() => void shareToFile({ url: code, title: settings.APP_NAME, type: 'image/png' })}
              style={styles.half}
            />
            <Button
              look="second"
              title={I18n.downloadQR}
              onPress={() => void saveBase64ImageToAlbum(code)}
              style={styles.half}
            />
          </View>
        )
      }
      style={styles.page}
    >
      <Account data={data} />
    </Screen>
  )
}

/**
 * The background is as large as the screen, and the banner's hidden overflow cuts it to the height
 * of its contents. Coral lies underneath wherever the picture isn't drawn.
 */
const styles = StyleSheet.create({
  banner: { overflow: 'hidden', backgroundColor: Colors.Coral },
  ground: { ...StyleSheet.absoluteFill, width: SCREEN_WIDTH, height: SCREEN_HEIGHT },
  head: {
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    paddingBottom: fit(44),
  },
  code: { borderRadius: Sizes.Regular, backgroundColor: Colors.White },
  page: { paddingTop: Sizes.Medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, paddingVertical: Sizes.RegularNext },
  words: { flex: 1 },
  buttons: { flexDirection: 'row', gap: Sizes.Regular },
  half: { flex: 1 },
})
