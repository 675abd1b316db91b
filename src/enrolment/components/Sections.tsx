/*
 * Draws the form of a stage from the fields of the journey. `divideForm` splits them at their
 * headlines: what comes before the first one becomes notices and a card, and each group goes to
 * the component registered for its headline's id, or else to `PlainSection`. Cards and plain
 * sections watch the form and vanish while none of their fields is to be seen. `addSections`
 * changes a shared table without causing a render, so it has to run before the sections are drawn.
 */
import type { ComponentType } from 'react'

import { Card, ItemHeading, SectionTitle, Stack } from '@/components'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { Field, useForm, useFormValue, type Form } from '@/forms'

import { IdentitySection } from '../identity/IdentitySection'
import { divideForm, divideSection, type FieldGroup } from '../journey/sections'
import { useJourneyFields } from '../journey/state'
import type { JourneyField } from '../journey/types'
import { WhatsIncluded } from '../review/WhatsIncluded'

/** The sections that look in their own way, by the id of their headline. */
const sections: Record<string, ComponentType<{ group: FieldGroup }>> = {
  scanNID: IdentitySection,
  whatsIncluded: WhatsIncluded,
}

/** Adds to the sections that look in their own way. */
export const addSections = (looks: typeof sections) => void Object.assign(sections, looks)

/**
 * A field that the form has no row for counts as not shown, whatever its state says.
 */
const isShown = (form: Form, { id }: JourneyField) => !!form.row(id) && !form.state(id).isHidden

/** Fields in a card; nothing while none of them is to be seen. */
function Fields({ fields, title }: { fields: readonly JourneyField[]; title?: string }) {
  const isAnyShown = useFormValue((form) => fields.some((field) => isShown(form, field)))
  if (!isAnyShown) return null
  return (
    <Card isForm>
      {title ? <ItemHeading title={title} /> : null}
      {fields.map(({ id }) => (
        <Field key={id} id={id} />
      ))}
    </Card>
  )
}

function PlainSection({ group }: { group: FieldGroup }) {
  const { before, groups } = divideSection(group.fields)
  const isAnyShown = useFormValue((form) => group.fields.some((field) => isShown(form, field)))
  // The inner headlines that are switched on. This matters only where `isUsed` is set, to whatever
  // value; a headline without it is shown anyway.
  const taken = useFormValue((form) =>
    groups.flatMap(({ headline: { id } }) => (form.get<boolean>(id) ? [id] : [])),
  )
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!isAnyShown) return null
  return (
    <>
      <SectionTitle title={getFlowFieldTitle(group.headline)} />
      <Stack>
        <Fields fields={before} />
        {groups
          .filter(({ headline: { id, params } }) => params?.isUsed === undefined || taken.includes(id))
          .map(({ headline, fields }) => (
            <Fields key={headline.id} title={getFlowFieldTitle(headline)} fields={fields} />
          ))}
      </Stack>
    </>
  )
}

/** The form of a stage: what stands above the first headline, then each section. */
export function Sections() {
  const { before, groups } = divideForm(useJourneyFields())
  const form = useForm()
  // Notices are drawn first and outside the card, even if one stands between other fields.
  const isNotice = ({ id }: JourneyField) => form.row(id)?.kind === 'notice'
  return (
    <>
      <Stack isFirst>
        {before.filter(isNotice).map(({ id }) => (
          <Field key={id} id={id} />
        ))}
        <Fields fields={before.filter((field) => !isNotice(field))} />
      </Stack>
      {groups.map((group) => {
        const Look = sections[group.headline.id] ?? PlainSection
        return <Look key={group.headline.id} group={group} />
      })}
    </>
  )
}
