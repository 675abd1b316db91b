/*
 * A bottom sheet that asks for a number of employees and answers with it, or with 0 when the shop
 * owner skips the question. Only the typed text and whether the field was left are kept as state;
 * the count, its validity and the error follow from them on each render.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { employeeMainImage } from '@/assets/image/number-employee'
import { auditIcon } from '@/assets/image/travel'
import { Button, CustomBottomSheet, Picture, Text, TextField } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/**
 * Inclusive. The field takes two digits, so up to 99 can be typed and the limit has to be checked
 * apart.
 */
const MOST = 20

type EmployeeCountProps = QuestionProps<'BSSelfEmployeesProtectionValidateMembers'>

/** Asks a shop owner for how many people a package is. */
export default function EmployeeCount({ visible, input, onAnswer, onClose }: EmployeeCountProps) {
  useLanguage()
  // An earlier answer of 0 opens an empty field, not "0". The input is read on the first render
  // only.
  const [typed, setTyped] = useState(input.employees ? String(input.employees) : '')
  const [isLeft, setLeft] = useState(false)
  // Empty text becomes 0, which fails the lower bound and keeps the update button disabled.
  const count = Number(typed)
  const isValid = count >= 1 && count <= MOST
  const isWrong = isLeft && !isValid
  return (
    <CustomBottomSheet visible={visible} title={I18n.numberOfEmployees} onClose={onClose}>
      <View style={styles.content}>
        <Picture source={employeeMainImage} width={312} height={125} />
        <Text look="body" center>
          {I18n.numberOfEmployeesDesc}
        </Text>
        <TextField
          label={I18n.numberOfEmployees}
          hint={I18n.enter12Employees}
          kind="digits"
          maxLength={2}
          value={typed}
          error={isWrong ? I18n.invalidNumberOfEmployees : undefined}
          onChange={(text) => {
            setTyped(text)
            // Typing again takes the error away until the field is next left.
            setLeft(false)
          }}
          onEndEditing={() => setLeft(true)}
          start={<Picture source={auditIcon} />}
        />
        {!isWrong && <Text look="note">{I18n.numberOfEmployeesMaximum}</Text>}
        <Button title={I18n.updateVi} disabled={!isValid} onPress={() => onAnswer(count)} />
        <Button look="plain" title={I18n.skipInsuranceForEmployees} onPress={() => onAnswer(0)} />
      </View>
    </CustomBottomSheet>
  )
}

const styles = StyleSheet.create({
  content: { gap: Sizes.Medium },
})
