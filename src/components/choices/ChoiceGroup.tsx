import { StyleSheet } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes, TOUCH_SIZE } from '@/theme'

import { InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { ChoiceRow, ROW_HEIGHT } from './ChoiceRow'
import { RadioGroup, type RadioGroupProps } from './RadioGroup'

export interface GroupOption<Id extends string = string> {
  id: Id
  name: string
  /** It can't be chosen. */
  isClosed?: boolean | string
}

interface ChoiceGroupProps<Id extends string>
  extends Omit<FieldBinding<Id>, 'value'>, FrameOptions, Pick<RadioGroupProps, 'asksFirst'> {
  value: Id | undefined
  options: readonly GroupOption<Id>[]
  isBold?: boolean
}

/** A field whose value is one of a few, all of them in sight. */
export function ChoiceGroup<Id extends string>({
  value,
  onChange,
  options,
  isBold,
  isReadOnly,
  asksFirst,
  ...frame
}: ChoiceGroupProps<Id>) {
  return (
    <InputWrapper isGroup {...frame}>
      <RadioGroup label={frame.label} asksFirst={asksFirst} style={styles.group}>
        {options.map(({ id, name, isClosed }) => (
          <ChoiceRow
            key={id}
            kind="radio"
            title={name}
            isSelected={id === value}
            isBold={isBold}
            isReadOnly={isReadOnly || !!isClosed}
            onPress={() => onChange(id)}
          />
        ))}
      </RadioGroup>
    </InputWrapper>
  )
}

/** A person's gender, as identity cards write it. */
export function GenderGroup({ label = I18n.gender, ...field }: FieldBinding<string> & FrameOptions) {
  useLanguage()
  const options = [
    { id: 'M', name: I18n.male },
    { id: 'F', name: I18n.female },
  ]
  return <ChoiceGroup label={label} options={options} {...field} />
}

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Sizes.SemiLargeNext,
    rowGap: TOUCH_SIZE - ROW_HEIGHT,
  },
})
