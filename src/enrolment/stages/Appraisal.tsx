/*
 * Provides the page and the foot of a stage that waits for the insurer's appraisal. The page draws
 * the stage's sections, with a card of working hours above them if the form asks for it, and the
 * foot leads to the pending policies.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Card, Stack, Text } from '@/components'
import { useForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { Sections } from '@/sections'
import { Sizes } from '@/theme'

import { openPolicies } from '../outcomes/ways'

/**
 * Each pair holds a text's key and how it is drawn: `name` and `body` are looks of the text,
 * `point` gets a bullet, and `inner` a bullet set further in. The order is that on the page. The
 * keys also serve as React keys, so none may come twice.
 */
const lines = [
  ['appraisalTime', 'name'],
  ['theInsurerWillVerifyTheInformationAndAnnounce', 'body'],
  ['ifTheInformationSubmitsOnAWeekday', 'point'],
  ['theResulRillReceiveOnTheNextWorkingDay', 'point'],
  ['ptiWorkingHours', 'name'],
  ['weekdayMondaytoFriday', 'point'],
  ['am8ToPM12', 'inner'],
  ['pm10ToPM10', 'inner'],
  ['weekendHolidayOFF', 'point'],
] as const

/**
 * Trimming keeps spaces around a translation from widening the gap after the bullet. For a `point`
 * the style is `false`, which React Native ignores.
 */
const Line = ({ line: [key, as] }: { line: (typeof lines)[number] }) =>
  as === 'name' || as === 'body' ? (
    <Text look={as}>{I18n[key]}</Text>
  ) : (
    <Text look="body" style={as === 'inner' && styles.inner}>
      • {I18n[key].trim()}
    </Text>
  )

/** The insurer looks at what is to be insured; here is when an answer can be expected. */
export function AppraisalPage() {
  useLanguage()
  // What counts is that the form has this entry, not what its value is.
  const isTimed = !!useForm().entry('appraisalDescription')
  return (
    <>
      {isTimed && (
        <Stack isFirst>
          <Card>
            <View style={styles.times}>
              {lines.map((line) => (
                <Line key={line[0]} line={line} />
              ))}
            </View>
          </Card>
        </Stack>
      )}
      <Sections />
    </>
  )
}

/** How it goes on is told among the policies. */
export const AppraisalFoot = () => (
  <Button title={I18n.backToMyPolices} onPress={() => openPolicies('pending')} />
)

const styles = StyleSheet.create({ times: { gap: Sizes.Regular }, inner: { paddingLeft: Sizes.Medium } })
