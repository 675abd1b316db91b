import { useState } from 'react'

import { noteGap } from '@/backend'
import { Failed } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { lazily, type Source } from '@/core/lazily'
import { isEmpty, useFormValue, type Form } from '@/forms'

import type { FieldGroup, SectionEntry } from './divide'

export interface SectionProps {
  group: FieldGroup
  /** Its place among the sections around it, and how many of its kind there may be; only some look at them. */
  index?: number
  limit?: number
}

type Look = ReturnType<typeof lazily<string, SectionProps>>[string]

/** Without what every object has: ids come from outside. */
const looks = Object.create(null) as Partial<Record<string, Look>>
const keyOf = ({ headline: { id } }: FieldGroup) => (id in looks ? id : (id.split('_', 1)[0] ?? ''))

/** Adds sections by their key, each with its component or how to load it. */
export function addSections(sources: Readonly<Record<string, Source<SectionProps>>>) {
  Object.assign(
    looks,
    lazily(sources, (retry) => <Failed onRetry={retry} />),
  )
}

/** A required field that nobody can fill in keeps the form closed, and users can't tell why. */
export function noteLocked(form: Form, { id }: SectionEntry) {
  const { isHidden, isRequired, value } = form.state(id)
  if (isRequired && !isHidden && isEmpty(value))
    noteGap(`The required field ${id} has no row, so nobody can fill it in`)
}

/** What stands beneath a headline without a row can be filled in nowhere. */
function Unknown({ group }: SectionProps) {
  useFormValue((form) => group.fields.forEach((field) => noteLocked(form, field)))
  return null
}

/**
 * A section of a form, by the id of its headline: what follows the first "_" only tells repeated sections apart,
 * unless there is a row for the whole id. One without any row isn't shown.
 */
export function Section(props: SectionProps) {
  const Look = looks[keyOf(props.group)] ?? Unknown
  return props.group.headline.params?.isHidden ? null : <Look {...props} />
}

/**
 * Sections below each other. They come together, with a notice in the place of one that failed: whatever came later
 * would push the others down, under the finger.
 */
export function SectionList({ groups }: { groups: readonly FieldGroup[] }) {
  const lookOf = (group: FieldGroup) => (group.headline.params?.isHidden ? undefined : looks[keyOf(group)])
  const missingIn = (list: readonly Look[]) => list.filter(({ isLoaded }) => !isLoaded())
  const missing = missingIn(groups.flatMap((group) => lookOf(group) ?? []))
  const [failed, setFailed] = useState(missing.length ? undefined : missing)
  useEffectOnce(() => {
    if (!failed)
      void Promise.allSettled(missing.map(({ load }) => load())).then(() => setFailed(missingIn(missing)))
  })
  if (!failed) return null
  return groups.map((group, index) => {
    const { id } = group.headline
    const look = lookOf(group)
    if (!look || !failed.includes(look)) return <Section key={id} group={group} index={index} />
    return <Failed key={id} onRetry={() => setFailed(failed.filter((one) => one !== look))} />
  })
}
