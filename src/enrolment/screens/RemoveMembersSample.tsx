/*
 * Draws a fixed picture of a page for removing insured persons. Names, selection and count are all
 * written into the code, nothing is read from an application, and neither the cards nor the remove
 * pill has a handler. The holder is drawn apart from the others, as the one who cannot be removed,
 * and every person goes through the same card component.
 */
import { StyleSheet, View } from 'react-native'

import { activeInsuredMemberIcon, inactiveInsuredMemberIcon, selectedIcon } from '@/assets/image/choices'
import { trashImg } from '@/assets/image/signs'
import { Card, PageTitle, Picture, Screen, Stack, Text } from '@/components'
import { PILL_RADIUS, Sizes, Tone } from '@/theme'

import { EnrolmentHeader } from '../components/EnrolmentHeader'

/**
 * Both flags may be left out. A fixed person shows no selection mark, whatever isSelected says.
 */
interface Person {
  name: string
  relationship: string
  isFixed?: boolean
  isSelected?: boolean
}

const holder: Person = { name: 'Nguyễn Văn A', relationship: 'My Spouse', isFixed: true }
/**
 * Two of the four are selected, which the "2 members" in the foot repeats as plain text; a change
 * here has to be made there too. The names serve as React keys and must differ.
 */
const others: readonly Person[] = [
  { name: 'Nguyễn Văn B', relationship: 'My Spouse' },
  { name: 'Nguyễn Văn C', relationship: 'Children #1' },
  { name: 'Nguyễn Văn D', relationship: 'Children #1', isSelected: true },
  { name: 'Nguyễn Văn E', relationship: 'Children #1', isSelected: true },
]

/**
 * The fixed card has a tray background, the inactive icon and no mark. Any other card ends in
 * either the selected icon or an empty circle.
 */
const Member = ({ name, relationship, isFixed, isSelected }: Person) => (
  <Card style={isFixed && styles.fixed}>
    <View style={styles.row}>
      <Picture source={isFixed ? inactiveInsuredMemberIcon : activeInsuredMemberIcon} size={44} />
      <View style={styles.words}>
        <Text look="name">{name}</Text>
        <Text look="note">{relationship}</Text>
      </View>
      {!isFixed && (isSelected ? <Picture source={selectedIcon} size={24} /> : <View style={styles.open} />)}
    </View>
  </Card>
)

/** How the removal of insured persons may look one day: samples, which do nothing. */
export default function RemoveMembersSample() {
  // The texts are written out in English instead of coming from I18n, so they do not follow the
  // chosen language.
  return (
    <Screen
      header={<EnrolmentHeader isHiddenBack />}
      foot={
        <View style={styles.row}>
          <Text look="body" style={styles.words}>
            Select{' '}
            <Text look="name" orange>
              2 members
            </Text>{' '}
            to remove
          </Text>
          <View style={styles.pill}>
            <Picture source={trashImg} size={16} />
            <Text look="body">Remove</Text>
          </View>
        </View>
      }
    >
      <PageTitle title="Remove Insured Person" />
      <Stack>
        <Text look="note">
          <Text bold>Policy Holder </Text>(Could not be removed)
        </Text>
        <Member {...holder} />
        <Text look="note">Remove Insured Person</Text>
        {others.map((person) => (
          <Member key={person.name} {...person} />
        ))}
      </Stack>
    </Screen>
  )
}

/**
 * The empty circle is 24 wide, as large as the selected icon, so a row keeps its layout in both
 * states; its radius of 12 is half of that. Taking up the free width, `words` pushes the mark, and
 * in the foot the pill, to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  words: { flex: 1 },
  fixed: { backgroundColor: Tone.tray },
  open: { width: 24, height: 24, borderWidth: 1, borderRadius: 12, borderColor: Tone.line },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Light,
    paddingVertical: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    borderRadius: PILL_RADIUS,
    backgroundColor: Tone.tray,
  },
})
