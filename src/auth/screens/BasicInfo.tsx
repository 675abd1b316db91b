/*
 * Collects name, gender and email of a newcomer and passes them on to the choice of an mPIN.
 * Nothing is sent from here when the user continues: the entries join the parameters that came in
 * and travel with them. A social profile, if there is one, fills in the name and the email
 * beforehand.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { Button, Card, ChoiceGroup, Link, TextField } from '@/components'
import { globalNavigate, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { capitalizeWords, keepNameLetters } from '@/core/names'
import { I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { TOUCH_SIZE } from '@/theme'
import { CrashlyticsEnum } from '@/tracking'

import { SignInPage } from '../components/SignInPage'
import { EmailVerification } from '../verification'

/** What a newcomer tells of themselves, unless the backend knows it already. */
export default function BasicScreenComponent() {
  useLanguage()
  const params = useParams<'BasicInfo'>()
  const { userInfor, accessToken } = params
  // A name from a social account passes the same filter as a typed one. It only sets the start;
  // later edits are not overwritten by the profile.
  const [name, setName] = useState(keepNameLetters(userInfor?.name ?? ''))
  const [gender, setGender] = useState<'Male' | 'Female'>('Male')
  const [email, setEmail] = useState(userInfor?.email ?? '')
  // Starts as settled, so a newcomer who leaves the email alone can go on. From then on
  // EmailVerification decides.
  const [isEmailSettled, setEmailSettled] = useState(true)

  function goOn() {
    crash.log(CrashlyticsEnum.CustomerEnteredInformationRegister)
    // A press on the button need not end the editing.
    const fullName = capitalizeWords(name.trim())
    // The entries come after the spread, so they win over fields of the same name. The phone
    // number, the tokens and the national ID go along unchanged.
    globalNavigate(ScreenEnum.CreatePassword, { ...params, name: fullName, gender, email })
  }

  // A name of nothing but spaces counts as empty and keeps the button disabled.
  return (
    <SignInPage
      top={
        <Link title={I18n.cancelVi} onPress={() => resetNavigation(ScreenEnum.LogIn)} style={styles.cancel} />
      }
      title={I18n.basicInformation}
      text={I18n.pleaseHelpUsGetKnowYouBetter}
      foot={<Button title={I18n.continue} disabled={!name.trim() || !isEmailSettled} onPress={goOn} />}
    >
      <Card isForm>
        <TextField
          label={I18n.fullName.trim()}
          value={name}
          onChange={(typed) => setName(keepNameLetters(typed))}
          onEndEditing={(typed) => setName(capitalizeWords(typed))}
          autoFocus
        />
        <ChoiceGroup
          label={I18n.gender}
          value={gender}
          onChange={setGender}
          options={[
            { id: 'Male', name: I18n.male },
            { id: 'Female', name: I18n.female },
          ]}
        />
        <EmailVerification
          email={email}
          setEmail={setEmail}
          newToken={accessToken}
          setCanGoNext={setEmailSettled}
        />
      </Card>
    </SignInPage>
  )
}

const styles = StyleSheet.create({
  cancel: { alignSelf: 'flex-end', minHeight: TOUCH_SIZE },
})
