/*
 * Draws a pill with a round sign and a title, coloured by state. The state picks two colours from
 * the theme and, unless the caller hands in a sign, the sign from the table here.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit, PILL_RADIUS, Sizes, StateTone, type StateName } from '@/theme'

import { Disc } from './Disc'
import { Sign, type SignName } from './Sign'
import { Text } from './Text'

/**
 * Typed over every `StateName`: a state added to the theme won't compile until it has a sign here.
 */
const signs: Record<StateName, SignName> = {
  done: 'check',
  waiting: 'clock',
  refused: 'cross',
  over: 'calendar',
}

export interface StateLabelProps {
  state: StateName
  title: string
  /** In place of the state's own. */
  sign?: SignName
}

/** How a policy, an application, a claim or a refund stands. */
export function StateLabel({ state, title, sign = signs[state] }: StateLabelProps) {
  // `mark` colours the border and the disc under the white sign, `ground` the fill.
  const { mark, ground } = StateTone[state]
  return (
    <View style={[styles.label, { borderColor: mark, backgroundColor: ground }]}>
      <Disc size={18} color={mark}>
        <Sign name={sign} size={13} strip={3} color={Colors.White} />
      </Disc>
      <Text look="tag" bold>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fit(5),
    marginVertical: fit(3),
    paddingVertical: fit(2),
    paddingLeft: fit(3),
    paddingRight: Sizes.Regular,
    borderWidth: 1,
    borderRadius: PILL_RADIUS,
  },
})
