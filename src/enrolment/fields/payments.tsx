/*
 * Offers the payment methods as tiles, one form row each. A press usually stores the method and
 * submits the form; while the application waits for payment, it pays again by the chosen method
 * and the other tiles are locked. One tile only raises a popup flag, and two are hidden unless
 * their setting is on.
 */
import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { PaymentTile } from '@/components/cards'
import { getPaymentMethodImage } from '@/components/pictures/paymentMethods'
import type { PaymentMethod } from '@/core/paymentMethods'
import { RootStore, type RootState } from '@/core/state'
import { steps } from '@/core/steps'
import { reading, useForm, type FieldRow, type Form, type OwnInputProps, type Surroundings } from '@/forms'

import { RegisterFlowService } from '../journey/service'
import { currentJourney } from '../journey/state'

const isWaiting = () => currentJourney().applicationStage === 'PAYMENT_WAITING'

/**
 * Kept outside the components, so a submit begun by one tile also holds back the others that go
 * through goOnWith.
 */
let isChosen = false

/** The first press counts; until its answer is there, no other does. */
async function goOnWith(form: Form, answers: Record<string, string>) {
  if (isChosen) return
  isChosen = true
  form.put(answers)
  try {
    await RegisterFlowService.submitFormField()
  } finally {
    // Released after a failed submit too; otherwise no later press could submit.
    isChosen = false
  }
}

/** Pays once more by the method that the application waits for. */
function repeat(form: Form, id: string) {
  // This method submits its own id as both key and value, { momoGw: 'momoGw' }, not under
  // paymentMethod; the others start the payment step directly.
  return id === 'momoGw' ? goOnWith(form, { [id]: id }) : steps.startPayment(id)
}

const tile = (press: (form: Form, id: string) => unknown) =>
  function Tile({ id, label = '', isReadOnly }: OwnInputProps<string>) {
    const form = useForm()
    return (
      <PaymentTile
        picture={getPaymentMethodImage(id)}
        title={label}
        disabled={isReadOnly}
        onPress={() => void press(form, id)}
      />
    )
  }
const Tile = tile((form, id) => (isWaiting() ? repeat(form, id) : goOnWith(form, { paymentMethod: id })))
const TileToCome = tile(() =>
  OfflineSettingService.updateIsShowingUnderWriting({ isShowPopupUnderComntruction: true }),
)

/** While the application waits for money, only the way that was chosen is open. */
function isLeftOut(form: Surroundings) {
  // While waiting with cash chosen, payoo is locked and cash stays open. If no method is stored,
  // only the entry's readonly flag can lock a tile.
  const chosen = form.get('paymentMethod')
  return !!form.entry()?.readonly || (isWaiting() && !!chosen && chosen !== form.id)
}

const method = { kind: 'text', Input: Tile, isReadOnly: isLeftOut } as const
/**
 * The setting is read whenever the form asks, so a switch published after loading still counts.
 */
const switchedBy = (selector: (state: RootState) => boolean) =>
  ({ ...method, isHidden: () => !reading(() => selector(RootStore.getState())) }) as const

export const payments: Record<PaymentMethod, FieldRow> = {
  fecrc: { ...method, Input: TileToCome },
  payoo: method,
  momoGw: method,
  cash: method,
  cashAgent: method,
  vpTransfer: switchedBy(OfflineSettingSelector.isEnableVPBankSelector),
  smpGw: switchedBy(OfflineSettingSelector.isEnableSmartPaySelector),
}
