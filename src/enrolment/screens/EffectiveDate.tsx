/*
 * Lets the customer choose the day the policy begins, from tomorrow up to 91 days ahead, with
 * tomorrow as the default. A choice is kept as a draft at once, and becomes an answer of the
 * application only on continuing, just before the form is submitted. Days are compared directly
 * with each other, so they must all be in the one form that the day helpers give. The closing text
 * names the day before the chosen one.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { effectiveDateLogo } from '@/assets/image/comprehensive'
import { Button, DateField, HtmlText, Picture, Screen, Text } from '@/components'
import { addDays, formatDay, toDay, today } from '@/core/day'
import { I18n, fill, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { openHeldStage, RegisterFlowService } from '../journey/service'
import { application } from '../journey/state'

/**
 * Counted in days from today: on 1 March the choice runs from 2 March to 31 May.
 */
const LATEST = 91
/**
 * A function and not a constant, because the page may stay open past midnight.
 */
const tomorrow = () => addDays(today(), 1)

/** A day that was chosen some time ago may be over. */
const firstChoice = () => {
  // The draft of an earlier visit goes before the submitted answer, so a choice that was not yet
  // sent is still there on return.
  const chosen = toDay(application.begun('effectiveDate') || application.get('effectiveDate'))
  return chosen > tomorrow() ? chosen : tomorrow()
}

/** The day on which the policy begins. It sends the stage before, too. */
export default function EffectiveDateScreen() {
  useLanguage()
  const [day, setDay] = useState(firstChoice)
  // True only after a choice in this visit; a stored day shown on opening does not bring up the
  // note about a new date.
  const [isChosen, setChosen] = useState(false)
  const isDefault = day === tomorrow()

  function choose(chosen: string) {
    setDay(chosen)
    setChosen(true)
    application.begin('effectiveDate', chosen)
  }
  async function goOn() {
    // Checked again here: if 5 March was chosen and the page is still open on that day, 6 March is
    // put instead.
    application.put({ effectiveDate: day > today() ? day : tomorrow() })
    await RegisterFlowService.submitFormField()
  }

  return (
    <Screen
      isPaper
      foot={
        <>
          <Button title={I18n.continue} onPress={goOn} />
          <Button title={I18n.goBack} look="second" onPress={openHeldStage} />
        </>
      }
    >
      <View style={styles.page}>
        <Picture source={effectiveDateLogo} size={164} style={styles.picture} />
        <Text look="pageTitle" role="heading">
          {I18n.selectEffectiveDate}
        </Text>
        <DateField
          label={[I18n.theDayYourPolicyWillBeActivated, isDefault && I18n.parenthesesDefault]
            .filter(Boolean)
            .join(' ')}
          value={day}
          onChange={choose}
          min={tomorrow()}
          max={addDays(today(), LATEST)}
        />
        {isChosen && !isDefault && <Text look="note">{I18n.theNewEffectiveDateHasBeenSelected}</Text>}
        {!isDefault && (
          <Button
            title={I18n.getString('useDefaultEffectiveDate')}
            look="plain"
            onPress={() => choose(tomorrow())}
          />
        )}
        <HtmlText look="body" html={fill(I18n.effectiveDateDesc, { '{1}': formatDay(addDays(day, -1)) })} />
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { gap: Sizes.Medium, paddingTop: Sizes.Large },
  picture: { alignSelf: 'center' },
})
