/*
 * Shows the insured people as chips in a row, with the fields of the chosen one below and buttons
 * to add or remove a person. The section brings a fixed set of field groups, one for each possible
 * person, and the form's answers tell how many are in use. That count decides the chips, the
 * notice and which buttons work. `selected` is an index from 0, while `addMember` and
 * `removeMembers` are given places from 1.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { addedCompareIconImg } from '@/assets/image/icon'
import { Button, Chip, HtmlText, Link, Notice, SectionTitle, Stack } from '@/components'
import { getPersonImage } from '@/components/pictures/people'
import { readFieldId } from '@/core/fieldId'
import { labelText, parseLabel } from '@/core/label'
import { askUser } from '@/core/questions'
import { useForm, useFormValue, type Form } from '@/forms'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { divideSection, FieldCard, type FieldGroup, type SectionProps } from '@/sections'
import { Sizes, Tone } from '@/theme'

import { relationWords } from '../fields/relations'
import { isMemberComplete } from '../journey/memberCheck'
import { addMember, removeMembers } from '../journey/members'
import { RowOfChips } from './RowOfChips'

/** Places besides the policy holder, who counts as well. */
const FEWEST = 2
/**
 * With the policy holder left out, 2 to 8 here means 3 to 9 people in all, hence the `+ 1` in the
 * notices.
 */
const MOST = 8

/**
 * At 2 or fewer the text names 3 as the minimum, and from 8 on it names 9 as the maximum. In
 * between it is empty, which keeps the notice from being drawn.
 */
function noticeFor(used: number) {
  if (used <= FEWEST) return fill(I18n.minimumCountMember, { '{%s%}': bold(String(FEWEST + 1)) })
  return used >= MOST ? fill(I18n.maximumCountMember, { '{%s%}': bold(String(MOST + 1)) }) : ''
}

/** A member is called by the relation to the policy holder, once it is known. */
function tellMember(form: Form, member: FieldGroup) {
  // The number in the headline's id leads to the other answers of the same person, such as
  // `insuredGender_3` for place 3.
  const { id, value, params } = member.headline
  const { place = 0 } = readFieldId(id)
  // The relation words are spread last, so a `value` among them replaces the headline's own. If
  // the outcome has no label, the name falls back to the headline's text.
  const relation = { value, ...relationWords(form.around(id)) }.value as string | null | undefined
  return {
    name: labelText(parseLabel(relation)) || labelText(params),
    isComplete: isMemberComplete(form, place),
    gender: form.get<string>(`insuredGender_${place}`),
  }
}

/** The people who are insured besides the policy holder, one at a time. */
export default function Members({ group }: SectionProps) {
  useLanguage()
  const form = useForm()
  const [selected, select] = useState(0)
  const { groups } = divideSection(group.fields)
  // Counts the groups whose headline has an answer. The line below takes that many from the front,
  // so the used places have to come first: with 3 of 8 in use, groups 0 to 2 are shown.
  const used = useFormValue(({ get }) => groups.filter(({ headline }) => get(headline.id)).length)
  const members = groups.slice(0, used)
  const told = useFormValue((each) => members.map((member) => tellMember(each, member)))
  const notice = noticeFor(used)

  // Nothing changes unless the user agrees. The index is turned into a place, so the third chip
  // (index 2) removes place 3. The choice then goes back to the first chip, since removing the
  // last person would leave the index pointing past the end.
  async function remove() {
    if (!(await askUser('RemoveInsuredMember'))) return
    removeMembers(form, [selected + 1])
    select(0)
  }

  // Undefined when nobody is there at that index, and then no field card is drawn.
  const shown = members[selected]
  // Adding stops at 8 or at the number of groups, whichever is less: with 6 groups it stops at 6.
  // The field card is keyed by `selected`, so another chip mounts a new card and no local state
  // passes from one person to the next.
  return (
    <>
      <SectionTitle
        title={labelText(group.headline.params)}
        note={labelText(group.headline.params, 'subText')}
        end={
          <Button
            look="small"
            title={I18n.plusAdd}
            disabled={used >= Math.min(MOST, groups.length)}
            onPress={() => addMember(form, used + 1)}
          />
        }
      />
      <Stack>
        {notice ? (
          <Notice>
            <HtmlText html={notice} />
          </Notice>
        ) : null}
        <RowOfChips selected={selected}>
          {told.map(({ name, isComplete, gender }, index) => (
            <Chip
              key={index}
              title={name}
              isSelected={index === selected}
              icon={
                isComplete
                  ? addedCompareIconImg
                  : getPersonImage(gender, index === selected ? 'plain' : 'off')
              }
              onPress={() => select(index)}
            />
          ))}
        </RowOfChips>
        {shown && <FieldCard key={selected} fields={shown.fields} />}
        <View style={styles.end}>
          <Link
            sign="bin"
            title={I18n.removeThisPerson}
            disabled={used <= FEWEST}
            color={used > FEWEST ? Tone.danger : undefined}
            onPress={() => void remove()}
          />
        </View>
      </Stack>
    </>
  )
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-end', paddingTop: Sizes.ExtraLight } })
