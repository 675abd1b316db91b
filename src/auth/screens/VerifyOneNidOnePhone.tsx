import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { verifyOnePhoneNid } from '@/assets/image/sign-in'
import {
  ask,
  BackEndErrorEnum,
  codeOf,
  getProductConfig,
  reasonOf,
  RefusalCode,
  showFailure,
} from '@/backend'
import {
  Button,
  Card,
  DataRow,
  HtmlText,
  Link,
  Picture,
  Press,
  Rows,
  Screen,
  Text,
  TextField,
  useEdges,
} from '@/components'
import { matchingText } from '@/core/language'
import { callHotline } from '@/core/links'
import { resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { FlowEnum } from '@/core/session'
import { showSuccess } from '@/core/toast'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes, TOUCH_SIZE } from '@/theme'

import { isProved } from '../answers'
import type { PolicyOwnerParams } from '../params'
import { forAccount, goOnRegistering } from '../registration'
import { AuthenticationService } from '../service'

const TRIES = 5
/** Digits of an identity card, and of the citizen card that replaced it. */
const LENGTHS = [9, 12]

const giveUp = () => resetNavigation(ScreenEnum.LogIn)

/** The code that proved the number holds for some minutes, and for one answer, which may have got lost. */
async function proveNumberAgain(params: PolicyOwnerParams) {
  const { mobileNumber, providerKey, providerType, userInfor } = params
  const answer = await ask(() => AuthenticationService.registerWithGenerateOTP({ mobileNumber }))
  if (!answer.data?.success && codeOf(answer) !== RefusalCode.TooMany) return showFailure(answer)
  const phoneNumber = fmtPhoneNumberNot84(mobileNumber)
  const account = { providerKey, providerType, userInfor }
  resetNavigation(ScreenEnum.LogInOTP, { type: FlowEnum.Register, phoneNumber, ...account })
}

/** Answers the tries that are left after a wrong ID. */
async function check(nationalId: string, params: PolicyOwnerParams, triesLeft: number) {
  const { mobileNumber, otp, userInfor, policyId } = params
  const request = { mobileNumber, otpCode: otp, nationalId, policyId, ...forAccount(params) }
  const answer = await ask(() => AuthenticationService.registerWithValidateNIDAndOTP(request))

  if (isProved(answer.data)) {
    goOnRegistering(answer.data, { phoneNumber: mobileNumber, userInfor, nid: nationalId })
    showSuccess(I18n.verifyNidCitizenCardSuccesful)
    return undefined
  }
  const reason = reasonOf(answer)
  if (reason === BackEndErrorEnum.VALIDATE_NID_TOO_MANY_REQUEST) return 0
  if (reason === BackEndErrorEnum.NATIONAL_ID_NOT_EXISTED) {
    // The backend counts. Where it doesn't say how far, the next try tells.
    const left = answer.error?.error?.errors?.[0]?.data?.remainingNumberOfAttemps
    return Number(left ?? Math.max(1, triesLeft - 1))
  }
  if (reason === BackEndErrorEnum.INVALID_OTP_ERROR) await proveNumberAgain(params)
  else showFailure(answer)
  return undefined
}

/** A number that stands on a policy belongs to whoever knows the national ID on it. */
export default function VerifyOneNidOnePhoneScreen() {
  useLanguage()
  const { top } = useEdges()
  const params = useParams<'VerifyOneNidOnePhoneScreen'>()
  const [nationalId, setNationalId] = useState('')
  const [triesLeft, setTriesLeft] = useState(TRIES)
  const isOver = triesLeft === 0
  const isWrong = triesLeft > 0 && triesLeft < TRIES
  const name = getProductConfig(params.productId)?.name

  async function submit() {
    const left = await check(nationalId, params, triesLeft)
    if (left !== undefined) setTriesLeft(left)
  }

  return (
    <Screen
      banner={
        <View>
          <Picture source={verifyOnePhoneNid} width={390} height={206} contentFit="cover" />
          <Link title={I18n.cancelContactCompany} onPress={giveUp} style={[styles.cancel, { top }]} />
        </View>
      }
      isLaidOver
      foot={
        isOver ? (
          <Button key="back" title={I18n.backToWelcomeScreen} onPress={giveUp} />
        ) : (
          <Button
            title={I18n.verifyNidCitizenCard}
            disabled={!LENGTHS.includes(nationalId.length)}
            onPress={submit}
          />
        )
      }
      style={styles.page}
    >
      <View style={styles.words}>
        <Text look="sectionTitle" center>
          {I18n.yourInformationHasBeenUsedToRegisterInsurancePolicy}
        </Text>
        <Text look="body" center>
          {I18n.pleaseVerifyYourNidCitizenCardToAccessThisInsurancePolicy}
        </Text>
      </View>
      <Card style={styles.policy}>
        <Rows>
          <DataRow label={I18n.theRegister} value={params.register} kind="identity" />
          <DataRow label={I18n.policyNameOnePhoneOneNid} value={matchingText(name)} />
        </Rows>
      </Card>
      <Card isForm>
        <TextField
          kind="digits"
          maxLength={12}
          label={I18n.nidCitizenCardNumber}
          hint={I18n.enterNIDCitizenCardNumber}
          value={nationalId}
          onChange={setNationalId}
          error={isWrong ? I18n.nidCitizenCardIsNotMatchWithYourRegisteredPhoneNumber : undefined}
          isReadOnly={isOver}
        />
        {isOver && (
          <Text look="name" center>
            {I18n.youVeExceededTheNumberOfAttempts}
          </Text>
        )}
        {isWrong && (
          <HtmlText
            look="body"
            center
            html={fill(I18n.youHaveVerifyAttemptsRemain, {
              '{%n%}': bold(`${triesLeft} ${I18n.verifyAttempts}`),
            })}
          />
        )}
      </Card>
      <HotlineLine
        text={
          isOver
            ? I18n.ifYouGetAnyProblemWithThisInformationPleaseContactHotline
            : I18n.ifYouDonTWantToRegisterThisProductPleaseContactHotlineForSupport
        }
      />
    </Screen>
  )
}

function HotlineLine({ text }: { text: string }) {
  const [before, after] = text.split('{%s%}')
  return (
    <Press role="link" onPress={callHotline}>
      <Text look="note" center>
        {before}
        <Text bold tone="link">
          {I18n.contactHotlineHasArrow}
        </Text>
        {after}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  page: { gap: Sizes.Medium, paddingTop: Sizes.SemiLarge },
  cancel: { position: 'absolute', right: Sizes.Medium, height: TOUCH_SIZE },
  words: { gap: Sizes.Light },
  policy: { paddingVertical: Sizes.ExtraLight },
})
