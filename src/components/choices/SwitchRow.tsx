import { StyleSheet, View } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'

interface SwitchRowProps {
  icon?: PictureHandle
  title: string
  /** Below the title. */
  note?: string
  isOn: boolean
  /** Its owner turns it over, or doesn't. */
  onChange: (isOn: boolean) => void
}

/** A setting that is on or off, and takes effect at once. */
export const SwitchRow = ({ icon, title, note, isOn, onChange }: SwitchRowProps) => (
  <Press role="switch" name={title} aria-checked={isOn} onPress={() => onChange(!isOn)} style={styles.row}>
    {icon && <Picture source={icon} size={28} />}
    <View style={styles.words}>
      <Text look="body">{title}</Text>
      {note ? <Text look="note">{note}</Text> : null}
    </View>
    <View style={[styles.track, isOn ? styles.on : styles.off]}>
      <View style={styles.knob} />
    </View>
  </Press>
)

const KNOB = fit(27)
const EDGE = fit(2)

const styles = StyleSheet.create({
  row: {
    minHeight: fit(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Medium,
    paddingVertical: Sizes.RegularNext,
  },
  words: { flex: 1 },
  track: {
    width: fit(51),
    padding: EDGE,
    borderRadius: KNOB / 2 + EDGE,
  },
  on: { alignItems: 'flex-end', backgroundColor: Colors.Emerald },
  off: {
    alignItems: 'flex-start',
    backgroundColor: Colors.OrangeLight,
    // The pale track is hardly seen on white paper.
    boxShadow: `inset 0 0 0 1px ${Colors.Negroni}`,
  },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: Colors.White,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
})
