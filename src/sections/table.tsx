import type { ComponentType } from 'react'

import { Failed } from '@/components'
import { lazily, type Source } from '@/core/lazily'

import type { FieldGroup } from './divide'

export interface SectionProps {
  group: FieldGroup
  /** Its place among the sections around it, and how many of its kind there may be; only some look at them. */
  index?: number
  limit?: number
}

/** Without what every object has: ids come from outside. */
const looks = Object.create(null) as Partial<Record<string, ComponentType<SectionProps>>>

/** Adds sections by their key, each with its component or how to load it. */
export function addSections(sources: Readonly<Record<string, Source<SectionProps>>>) {
  Object.assign(
    looks,
    lazily(sources, (retry) => <Failed onRetry={retry} />),
  )
}

/**
 * A section of a form, by the id of its headline: what follows the first "_" only tells repeated sections apart,
 * unless there is a row for the whole id. One without any row isn't shown.
 */
export function Section(props: SectionProps) {
  const { id, params } = props.group.headline
  const Look = looks[id] ?? looks[id.split('_', 1)[0] ?? '']
  return Look && !params?.isHidden ? <Look {...props} /> : null
}
