import type { Form } from '@/forms'

/** The last day on which the cover of an appraised car can be paid; the hour is that of every deadline. */
export const lastDayToPay = ({ entry }: Pick<Form, 'entry'>) => {
  const params = entry('verifyPropertyProgress')?.params as { expiredPaymentDate?: string } | undefined
  return params?.expiredPaymentDate ?? ''
}
