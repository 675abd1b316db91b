/*
 * Gives each question of the app a button, so that it can be opened by hand with sample data. The
 * buttons are drawn from the table of questions, whose keys serve as both label and React key. A
 * new entry therefore needs no change to the markup. The answer to a question is dropped.
 */
import { Button, Screen, Stack } from '@/components'
import { inLanguage } from '@/core/language'
import { askUser } from '@/core/questions'

const translations = [
  { locale: 'en', shortDescription: 'A voucher of 100,000 đ' },
  { locale: 'vi', shortDescription: 'Phiếu quà tặng 100.000 đ' },
]

const questions = {
  PopupDiscountReferralProgram: () =>
    askUser('PopupDiscountReferralProgram', { name: 'Nguyễn Thị Mai', rewardData: { translations } }),
  BotomSheetFilterReferralProgram: () => askUser('BotomSheetFilterReferralProgram'),
  // The Vietnamese text comes first. It is chosen inside the function, so the language at the time
  // of the press decides.
  EnrolmentInputAge: () => askUser('EnrolmentInputAge', { person: inLanguage('Vợ', 'My Wife') }),
  EnrolmentRemoveInsuredMemberModal: () => askUser('EnrolmentRemoveInsuredMemberModal'),
  EnrolmentRemoveInsuredMemberConfirmModal: () => askUser('EnrolmentRemoveInsuredMemberConfirmModal'),
}

/** What the app can ask, though no screen does so yet. */
export const Questions = () => (
  <Screen>
    <Stack>
      {Object.entries(questions).map(([name, ask]) => (
        <Button key={name} look="smallSecond" title={name} onPress={() => void ask()} />
      ))}
    </Stack>
  </Screen>
)
