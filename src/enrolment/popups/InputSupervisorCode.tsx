/*
 * Lets the customer confirm an agent's advice and enter the code of the agent's supervisor.
 * useStatements builds the numbered statements for the open journey; useSupervisor holds the typed
 * code and what its lookup gave. Ending the typing and pressing Apply both run look. A supervisor
 * who is found takes the place of the input, and Save hands them to the asker once the consent is
 * given, too. Removing the code brings the input back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkList } from '@/assets/image/notices'
import { checkGeneralSetting } from '@/backend'
import { Consent, HtmlText, InputWithAction, MessageDialog, Revealed, Stack, Text } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { askUser, type QuestionProps } from '@/core/questions'
import { fill, I18n, markWords, useLanguage, type TextKey } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import { Sizes } from '@/theme'

import { useJourney } from '../journey/state'
import { AcceptedCode } from '../promotion/agent/AcceptedCode'
import { findSupervisor } from '../promotion/agent/advice'

/**
 * Marked in the statements together with the product's name. The quotes belong to the words, so a
 * No without them stays unmarked.
 */
const NO = ['"No"', '"Không"']

/** What the customer confirms about the advice for the product of the open application. */
function useStatements() {
  const { carrierPlanId, carrierProductId } = useJourney()
  const product = getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))
  // The setting names the products that aren't about health; a product it doesn't match gets the
  // health statement.
  const isHealth = !checkGeneralSetting(GeneralSettingPropertyEnum.NonHealthProducts, carrierProductId)
  // Numbers are given after the health statement was added or left out. With it the last statement
  // is number 3, without it number 2, and there is no gap.
  return [
    I18n.iHaveReceivedConsultationFromAgent,
    ...(isHealth ? [I18n.iHaveAnsweredNoForTheHealthDeclaration] : []),
    I18n.iHaveBeenGuidedByAgentOnHowToViewThePolicyDetail,
  ].map((text, place) =>
    markWords(`${place + 1}. ${fill(text, { '{%product_name%}': product })}`, [product, ...NO], {
      ignoresCase: true,
    }),
  )
}

/** The code of the agent's supervisor; each text is looked up once, whatever ends the typing. */
function useSupervisor() {
  const [typed, type] = useState('')
  // The code that was last sent and not given back for another attempt.
  const [tried, setTried] = useState('')
  // Kept with the code it is about, so that it shows only beside that code.
  const [fault, setFault] = useState<{ code: string; text: TextKey }>()
  const [supervisor, setSupervisor] = useState<{ code: string; name: string }>()

  async function look() {
    const code = typed.trim()
    // Spaces around a code don't count: ' QC2001 ' is the same as 'QC2001' and isn't sent again.
    if (!code || code === tried) return
    // Set before the request and not after it. Pressing Apply can also end the typing, and the
    // second call should find the code tried already.
    setTried(code)
    const found = await findSupervisor(code)
    setSupervisor(found.supervisor)
    // Clearing the fault matters if the same code failed before: the old error would show again
    // once the code is removed and retyped.
    if (found.supervisor) return setFault(undefined)
    setFault({ code, text: found.isRefused ? 'supervisorCodeInValid' : 'sorrySomethingWrong' })
    // What nobody has judged may be tried again.
    if (!found.isRefused) setTried('')
  }
  // Forgets the tried code as well, or a code that was removed couldn't be looked up again.
  function forget() {
    type('')
    setTried('')
    setSupervisor(undefined)
  }
  const code = typed.trim()
  // After 'QC2001' was refused, typing 'QC20012' hides the error; going back to 'QC2001' shows it
  // again without another request.
  const error = fault && fault.code === code ? I18n[fault.text] : undefined
  // isNew governs Apply. It is false while nothing is typed and for a refused code, and true again
  // after a lookup that failed without a verdict.
  return { typed, type, isNew: code !== tried, error, supervisor, look, forget }
}

/** The customer confirms what an agent has told them, and the agent's supervisor stands for it with a code. */
export default function PopupInputSupervisorCode({
  visible,
  onAnswer,
  onClose,
}: QuestionProps<'PopupInputSupervisorCodeComponent'>) {
  useLanguage()
  const statements = useStatements()
  const [isAgreed, agree] = useState(false)
  const [isTight, setTight] = useState(false)
  const { typed, type, isNew, error, supervisor, look, forget } = useSupervisor()

  // Used by the cancel button and by onClose. Unless the user confirms, the dialog stays open and
  // keeps its consent and code.
  const leave = async () => {
    if (await askUser('PopupCancelInputSupervisorCodeComponent')) onClose()
  }
  return (
    <MessageDialog
      visible={visible}
      // Where room is short, the field at the end would be out of sight.
      picture={isTight ? undefined : checkList}
      onTight={() => setTight(true)}
      title={I18n.confirmationOfPurchasingInsurance}
      answers={[
        {
          title: I18n.save,
          disabled: !supervisor || !isAgreed,
          // The button is disabled without a supervisor; the check also proves to TypeScript that
          // there is one to answer with.
          onPress: () => supervisor && onAnswer(supervisor),
        },
        { title: I18n.cancelVi, look: 'second', onPress: leave },
      ]}
      onClose={leave}
    >
      <View style={styles.content}>
        {statements.map((statement) => (
          <HtmlText key={statement} look="body" html={statement} />
        ))}
        <Consent
          name={I18n.iConfirmMyAgreementWithTheInformationAbove}
          isAccepted={isAgreed}
          onChange={agree}
        />
        <Text look="body">{I18n.kindlyContactWithTheAgentToInputTheSupervisor}</Text>
        <Revealed news={supervisor?.code ?? error}>
          {supervisor ? (
            <Stack>
              <Text look="label">{I18n.agentsSupervisorCode}</Text>
              <AcceptedCode
                {...supervisor}
                note={I18n.supervisorCodeValid}
                removal={I18n.delete}
                onRemove={forget}
              />
            </Stack>
          ) : (
            <InputWithAction
              label={I18n.agentsSupervisorCode}
              kind="code"
              hint={I18n.insertCode}
              value={typed}
              onChange={(text) => type(text.toUpperCase())}
              onEndEditing={() => void look()}
              error={error}
              action={I18n.apply}
              isReady={isNew}
              onAction={() => void look()}
            />
          )}
        </Revealed>
      </View>
    </MessageDialog>
  )
}

const styles = StyleSheet.create({ content: { alignSelf: 'stretch', gap: Sizes.Regular } })
