import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { Link } from '../Link'
import { Picture, type PictureHandle } from '../Picture'
import { Text } from '../Text'

export interface BenefitAmount {
  value: string
  /** One line above the amount, such as "up to". */
  above?: string
  /** One line below it, such as for how many days. */
  below?: string
  /** Less than the main amounts, such as what the insured pays first. */
  isSmall?: boolean
}

interface BenefitRowProps {
  icon: PictureHandle
  name: string
  /** Stands behind the name and explains it. */
  info?: ReactNode
  /** Below the name, such as how many parts the benefit has. */
  note?: string
  amounts?: readonly BenefitAmount[]
  /** The details stand there from the start. */
  isAlwaysOpen?: boolean
  /** The details, shown once they are asked for. */
  children?: ReactNode
}

/** One thing that a policy pays for. */
export function BenefitRow({
  icon,
  name,
  info,
  note,
  amounts = [],
  isAlwaysOpen,
  children,
}: BenefitRowProps) {
  useLanguage()
  const [isAskedFor, setAskedFor] = useState(false)
  const isOpen = !!children && (isAlwaysOpen || isAskedFor)
  const change = isOpen ? I18n.hideBenefitDetail : I18n.showBenefitDetail
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Picture source={icon} size={PLATE} />
        {isOpen && !isAlwaysOpen && <View style={styles.line} />}
      </View>
      <View style={styles.content}>
        <View style={styles.head}>
          <View style={styles.name}>
            <View style={styles.title}>
              <Text look="name" style={styles.words}>
                {name}
              </Text>
              {info}
            </View>
            {note ? <Text look="note">{note}</Text> : null}
            {children && !isAlwaysOpen ? (
              <Link
                isSmall
                title={change}
                name={`${change}: ${name}`}
                onPress={() => setAskedFor(!isAskedFor)}
              />
            ) : null}
          </View>
          {amounts.length > 0 && (
            <View style={styles.amounts}>
              {amounts.map((amount, index) => (
                <Amount key={index} {...amount} />
              ))}
            </View>
          )}
        </View>
        {isOpen && <View style={styles.details}>{children}</View>}
      </View>
    </View>
  )
}

const Amount = ({ value, above, below, isSmall }: BenefitAmount) => (
  <View>
    {above ? (
      <Text look="note" right>
        {above}
      </Text>
    ) : null}
    <Text look={isSmall ? 'label' : 'amount'} right>
      {value}
    </Text>
    {below ? (
      <Text look="note" right>
        {below}
      </Text>
    ) : null}
  </View>
)

interface BenefitPartProps {
  name: ReactNode
  amount?: string
  /** Behind the amount, such as for how many days. */
  note?: string
  /** Stands behind the name and explains it. */
  info?: ReactNode
  /** Less than the main parts. */
  isPlain?: boolean
}

/** A part of a benefit, among its details. */
export const BenefitPart = ({ name, amount, note, info, isPlain }: BenefitPartProps) => (
  <View style={styles.part}>
    <View style={[styles.title, styles.partName]}>
      <Text look={isPlain ? 'note' : 'label'} onion style={styles.words}>
        {name}
      </Text>
      {info}
    </View>
    {amount || note ? (
      <Text look="note" onion right style={styles.partAmount}>
        {amount}
        {note ? <Text scorpion>{`  ${note}`}</Text> : null}
      </Text>
    ) : null}
  </View>
)

interface BenefitNoteProps {
  /** The words count or list by themselves. */
  isUnmarked?: boolean
  children: ReactNode
}

/** A sentence among the details of a benefit. */
export const BenefitNote = ({ isUnmarked, children }: BenefitNoteProps) => (
  <View style={styles.note}>
    <Text look="note" coral aria-hidden={isUnmarked} style={isUnmarked && styles.unseen}>
      •
    </Text>
    <Text look="note" onion style={styles.words}>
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
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: Sizes.Light },
  words: { flexShrink: 1 },
  // Amounts begin below each other, and the longest keep their currency beside them.
  amounts: { minWidth: '40%', maxWidth: '50%', gap: Sizes.ExtraLight },
  details: { gap: Sizes.Light, paddingTop: Sizes.Light },
  part: { flexDirection: 'row', gap: Sizes.Regular },
  partName: { flex: 1 },
  partAmount: { maxWidth: '50%' },
  note: { flexDirection: 'row', gap: Sizes.Light },
  unseen: { opacity: 0 },
})
