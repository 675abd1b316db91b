import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { Link } from '../Link'
import { Picture, type PictureHandle } from '../Picture'
import { Text } from '../Text'

interface BenefitRowProps {
  icon: PictureHandle
  name: string
  /** Below the name, such as how many parts the benefit has. */
  note?: string
  amount?: string
  /** The amount is the most that is paid. */
  isUpTo?: boolean
  /** The details, shown once they are asked for. */
  children?: ReactNode
}

/** One thing that a policy pays for. */
export function BenefitRow({ icon, name, note, amount, isUpTo, children }: BenefitRowProps) {
  useLanguage()
  const [isOpen, setOpen] = useState(false)
  const change = isOpen ? I18n.hideBenefitDetail : I18n.showBenefitDetail
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Picture source={icon} size={PLATE} />
        {isOpen && <View style={styles.line} />}
      </View>
      <View style={styles.content}>
        <View style={styles.head}>
          <View style={styles.name}>
            <Text look="name">{name}</Text>
            {note ? <Text look="note">{note}</Text> : null}
            {children ? (
              <Link isSmall title={change} name={`${change}: ${name}`} onPress={() => setOpen(!isOpen)} />
            ) : null}
          </View>
          {amount ? (
            <View style={styles.amount}>
              {isUpTo && (
                <Text look="note" right>
                  {I18n.upTo}
                </Text>
              )}
              <Text look="amount" right>
                {amount}
              </Text>
            </View>
          ) : null}
        </View>
        {isOpen && <View style={styles.details}>{children}</View>}
      </View>
    </View>
  )
}

interface BenefitPartProps {
  name: string
  amount?: string
  /** Behind the amount, such as for how many days. */
  note?: string
}

/** A part of a benefit, among its details. */
export const BenefitPart = ({ name, amount, note }: BenefitPartProps) => (
  <View style={styles.part}>
    <Text look="label" style={styles.name}>
      {name}
    </Text>
    <Text look="note" onion right style={styles.amount}>
      {amount}
      {note ? <Text scorpion>{`  ${note}`}</Text> : null}
    </Text>
  </View>
)

/** A sentence among the details of a benefit. */
export const BenefitNote = ({ children }: { children: ReactNode }) => (
  <View style={styles.note}>
    <Text look="note" coral>
      •
    </Text>
    <Text look="note" onion style={styles.name}>
      {children}
    </Text>
  </View>
)

const PLATE = 39

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.RegularNext, paddingVertical: Sizes.RegularNext },
  side: { width: fit(PLATE), alignItems: 'center' },
  line: { flex: 1, width: 1, backgroundColor: Colors.Negroni },
  content: { flex: 1 },
  head: { flexDirection: 'row', gap: Sizes.Regular },
  name: { flex: 1, alignItems: 'flex-start' },
  // Amounts begin below each other, and the longest keep their currency beside them.
  amount: { minWidth: '40%' },
  details: { gap: Sizes.Light, paddingTop: Sizes.Light },
  part: { flexDirection: 'row', gap: Sizes.Regular },
  note: { flexDirection: 'row', gap: Sizes.Light },
})
