/*
 * Draws a card with the payout fields for the way of payment that was chosen. The form holds a
 * switch for each way; the section is divided at its headlines, and a group is shown only if its
 * headline names a way whose switch is on.
 */
import { receiveBanking, receiveCash } from '@/assets/image/receive-money'
import { Card, Picture, Stack } from '@/components'
import { CardHead } from '@/components/cards'
import { labelText } from '@/core/label'
import { Field, useFormValue } from '@/forms'
import { useLanguage } from '@/i18n'
import { divideSection, type SectionProps } from '@/sections'

/** The ways to pay money out: what says that it is the chosen one, and its picture. */
const ways = {
  bankingPayoutTitle: { switch: 'isRenderBankingPayoutSection', picture: receiveBanking },
  cashPayoutTitle: { switch: 'isRenderCashPayoutSection', picture: receiveCash },
}
/**
 * Own keys only, so an id such as 'toString' does not find something inherited.
 */
const wayOf = (id: string) => (Object.hasOwn(ways, id) ? ways[id as keyof typeof ways] : undefined)

/** Where the money goes in the way that was chosen. */
export function PayoutWays({ group }: SectionProps) {
  useLanguage()
  // The switches are compared as text: only 'true' counts, not the boolean.
  const taken = useFormValue(({ get }) =>
    Object.values(ways).flatMap((way) => (get(way.switch) === 'true' ? [way.switch] : [])),
  )
  return (
    <Stack isFirst>
      {divideSection(group.fields).groups.map(({ headline: { id, params }, fields }) => {
        const way = wayOf(id)
        // Drops groups under headlines that are no way of payment, too.
        if (!way || !taken.includes(way.switch)) return null
        return (
          <Card key={id} isForm>
            <CardHead
              start={<Picture source={way.picture} size={40} />}
              title={labelText(params)}
              note={labelText(params, 'subText')}
            />
            {fields.map((field) => (
              <Field key={field.id} id={field.id} />
            ))}
          </Card>
        )
      })}
    </Stack>
  )
}
