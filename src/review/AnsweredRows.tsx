import { Answered } from '@/components/cards'
import { useFormValue } from '@/forms'
import { useLanguage } from '@/i18n'

import { factOf } from './facts'

/** Questions with their answers, to be read in a card. Those without a row of their own say nothing, but count. */
export function AnsweredRows({ ids }: { ids: readonly string[] }) {
  useLanguage()
  const facts = useFormValue((form) =>
    ids.flatMap((id, index) => {
      const fact = factOf(form, id)
      return fact ? [{ ...fact, number: index + 1 }] : []
    }),
  )
  return facts.map(({ id, number, label, value, look }) => (
    <Answered key={id} question={`${number}. ${label}`} answer={value} isAmount={look === 'amount'} />
  ))
}
