interface TagReference {
  tagId: string | number
  displayOrder: number
}

/** The tags of a plan, in the order in which they are shown. */
export const getListTags = <Tag extends { id: string | number }>(
  references: readonly TagReference[],
  tags: readonly Tag[],
) =>
  [...references]
    .sort((one, other) => one.displayOrder - other.displayOrder)
    .flatMap(({ tagId }) => tags.find(({ id }) => String(id) === String(tagId)) ?? [])
