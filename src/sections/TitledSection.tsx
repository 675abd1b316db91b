/*
 * Turns a group of fields into a section to fill in or to read. toFillIn and toRead take their
 * rules once and return an object with the component as `default`, the shape of a row for
 * addSections. Both take the title, the note and the answer of `when` from useHead. The one to
 * fill in also asks isShown, itself and through FieldCard, and vanishes while none of its fields
 * is to be seen.
 */
import type { ReactNode } from 'react'

import { Card, ItemHeading, SectionTitle, Stack } from '@/components'
import { labelText } from '@/core/label'
import { Field, useFormValue, type Form } from '@/forms'
import { fill, useLanguage } from '@/i18n'
import { ReviewRows } from '@/review'

import { divideSection, type SectionEntry } from './divide'
import { noteLocked, type SectionProps } from './table'

/**
 * A field without a row can't be drawn and counts as not shown. Asking has a side effect then:
 * noteLocked records the field if it is required, not hidden and still empty.
 */
function isShown(form: Form, field: SectionEntry) {
  if (form.row(field.id)) return !form.state(field.id).isHidden
  noteLocked(form, field)
  return false
}

interface FieldCardProps {
  fields: readonly SectionEntry[]
  title?: string
  /** Numbers those that are to be seen. */
  isNumbered?: boolean
  /** Stands below the fields. */
  children?: ReactNode
}

/** Fields to fill in, in a card; nothing while none of them is to be seen. */
export function FieldCard({ fields, title, isNumbered, children }: FieldCardProps) {
  // Filtered before it is numbered, so a hidden field leaves no hole: of a, hidden b and c, the
  // last gets index 1.
  const shown = useFormValue((form) => fields.filter((field) => isShown(form, field)).map(({ id }) => id))
  if (!shown.length) return null
  return (
    <Card isForm>
      {title ? <ItemHeading title={title} /> : null}
      {shown.map((id, index) => (
        <Field key={id} id={id} index={isNumbered ? index : undefined} />
      ))}
      {children}
    </Card>
  )
}

interface Rules {
  /** Shown only then. */
  when?: (form: Form) => boolean
  /** What stands below the title in the backend's words is left out. */
  isPlain?: boolean
  isNumbered?: boolean
}

const always = () => true

function useHead({ headline, fields }: SectionProps['group'], { when = always, isPlain }: Rules) {
  useLanguage()
  return {
    isOpen: useFormValue(when),
    // Some tell how many questions follow.
    title: fill(labelText(headline.params), { '{%s%}': fields.length }),
    note: isPlain ? undefined : labelText(headline.params, 'subText'),
  }
}

/** A section to fill in. */
export const toFillIn = (rules: Rules = {}) => ({
  default: function FilledInSection({ group }: SectionProps) {
    const { isOpen, title, note } = useHead(group, rules)
    const { before, groups } = divideSection(group.fields)
    const isAnyShown = useFormValue((form) => group.fields.some((field) => isShown(form, field)))
    // Headlines of parts to leave out: `isUsed` is there, even as `false`, and the form holds
    // nothing truthy under the headline's id. A part without `isUsed` is never left out here.
    const free = useFormValue((form) =>
      groups.flatMap(({ headline: { id, params } }) =>
        params?.isUsed === undefined || form.get(id) ? [] : [id],
      ),
    )
    // Comes after the hooks, since React needs the same ones in every render.
    if (!isOpen || !isAnyShown) return null
    return (
      <>
        {title ? <SectionTitle title={title} note={note} /> : null}
        <Stack isFirst={!title}>
          <FieldCard fields={before} isNumbered={rules.isNumbered} />
          {groups
            .filter(({ headline }) => !free.includes(headline.id))
            .map(({ headline, fields }) => (
              <FieldCard key={headline.id} title={labelText(headline.params)} fields={fields} />
            ))}
        </Stack>
      </>
    )
  },
})

/** A section to read. */
export const toRead = (rules: Rules = {}) => ({
  default: function ReadSection({ group }: SectionProps) {
    const { isOpen, title, note } = useHead(group, rules)
    if (!isOpen) return null
    return (
      <>
        <SectionTitle title={title} note={note} />
        <Card isList>
          <ReviewRows ids={group.fields.map(({ id }) => id)} />
        </Card>
      </>
    )
  },
})
