/*
 * Lets the user split the benefit between two people in percent. `tellShares` gathers the title,
 * facts, warning and places from the form, and each `Share` hands the typed text to `divide`,
 * which writes both ratios together. `isDivided` judges the outcome, reading the ratios through
 * the same `shareOf` as the boxes do.
 */
import { StyleSheet, View } from 'react-native'

import {
  Card,
  CustomTextInputComponent,
  DataRow,
  FieldContext,
  HtmlText,
  Notice,
  Rows,
  SectionTitle,
  Stack,
} from '@/components'
import { CardHead } from '@/components/cards'
import { fieldIdOf } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { Field, useForm, useFormValue, type Form } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import { tellAs } from '@/review'
import { divideForm, type SectionEntry } from '@/sections'
import { fit } from '@/theme'

import { relationName } from './people'

const RATIO = 'beneficiaryCompensationRatio'
/**
 * A missing share counts as 0, and text is converted, so '60' and 60 are the same.
 */
const shareOf = ({ get }: Pick<Form, 'get'>, place: number) => Number(get(fieldIdOf(RATIO, place)) ?? 0)

/** Whether two people receive something, and together everything. */
export const isDivided = (form: Form) =>
  shareOf(form, 0) > 0 && shareOf(form, 1) > 0 && shareOf(form, 0) + shareOf(form, 1) === 100

/** The other one receives the rest. A share of nothing isn't taken. */
function divide(form: Form, place: number, text: string) {
  // An empty box and a typed '0' both become 0 here, so the next line looks at the text as well:
  // '' goes on and clears both shares, while '0' or something that isn't a number leaves the form
  // as it was.
  const share = Number(text)
  if (text && !share) return
  const other = place === 0 ? 1 : 0
  // Both ratios go in with one call, so they add up to 100 or are both empty: '35' at place 1 puts
  // 65 at place 0. The box takes two digits, so a share is at most 99 and the other person keeps
  // at least 1.
  form.put({
    [fieldIdOf(RATIO, place)]: share || null,
    [fieldIdOf(RATIO, other)]: share ? 100 - share : null,
  })
}

/** Divides the benefit between two people. */
export function SharesPage() {
  useLanguage()
  // Everything above the shares comes from the form in one reading.
  const { title, facts, warning, places } = useFormValue(tellShares)
  return (
    <>
      <Stack isFirst>
        <Field id="beneficiaryCompensationDescription" />
      </Stack>
      <SectionTitle title={title} />
      <Stack>
        <Card isList>
          <Rows>
            {facts.map(([label, value], index) => (
              <DataRow key={index} label={label} value={value} kind="amount" />
            ))}
          </Rows>
        </Card>
        {warning ? (
          <Notice>
            <HtmlText html={warning} />
          </Notice>
        ) : null}
        {places.map((place) => (
          <Share key={place} place={place} />
        ))}
      </Stack>
    </>
  )
}

function tellShares(form: Form) {
  // An id without an entry yields an empty list, which `flatMap` drops, so `divideForm` gets real
  // entries only.
  const entries = form.ids().flatMap((id) => (form.entry(id) as SectionEntry | undefined) ?? [])
  // The page borrows its title from the policy information group, which may be absent.
  const policy = divideForm(entries).groups.find(({ headline }) => headline.id === 'policyInformation')
  // Accepts an id the form has no entry for; `labelText` then gets undefined.
  const label = (id: string) => labelText(form.entry(id)?.params)
  return {
    title: labelText(policy?.headline.params),
    facts: [
      [label('sumInsured'), tellAs('money', form.get('sumInsured'))],
      [
        label('beneficiaries'),
        fill(I18n.members, { '{%s%}': Number(form.get<unknown>('beneficiaries')) || 0 }),
      ],
    ] as const,
    warning: label('beneficiaryCompensationWarning'),
    places: form.ids(RATIO).map((_, place) => place),
  }
}

/**
 * The box takes its value from the form, so typing in one card also changes the figure in the
 * other. A share of 0 is shown as an empty box.
 */
function Share({ place }: { place: number }) {
  const form = useForm()
  const share = useFormValue((each) => shareOf(each, place))
  const relation = useFormValue((each) => relationName(each, place))
  const name = useFormValue(({ get }) => get(fieldIdOf('beneficiaryFullName', place)))
  return (
    <Card>
      <CardHead
        title={`#${place + 1} - ${relation}`}
        note={name}
        end={
          <View style={styles.share}>
            <FieldContext value={{ label: name, isRequired: true }}>
              <CustomTextInputComponent
                kind="digits"
                maxLength={2}
                unit="%"
                isHiddenClearButtonMode
                value={share ? String(share) : ''}
                onChange={(text) => divide(form, place, text)}
              />
            </FieldContext>
          </View>
        }
      />
    </Card>
  )
}

const styles = StyleSheet.create({ share: { width: fit(104) } })
