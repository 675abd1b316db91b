import { useEffectOnce } from '@/core/hooks'
import { useParams } from '@/core/navigation'
import { steps } from '@/core/steps'

import { application } from '../journey/state'
import Stage from './Stage'

/** The ways to pay. Each arrival shows a new one, and begins what it came for once. */
export default function PaymentMethodScreen() {
  const { isWaiting } = useParams<'PaymentMethod'>()
  useEffectOnce(() => {
    if (isWaiting) void steps.startPayment(String(application.get('paymentMethod')))
  })
  return <Stage />
}
