/** A popup that has been shown. It stays after it closed, so that it can fade, until it is shown again. */
export interface OpenPopup<Name> {
  name: Name
  /** Tells one showing from the next, which starts afresh. */
  showing: number
  isShown: boolean
}

/** Puts popups in the order in which they were raised; the last one that is shown lies on top. */
export function arrange<Name>(
  open: readonly OpenPopup<Name>[],
  shown: readonly Name[],
): readonly OpenPopup<Name>[] {
  const kept = open.map((popup) => ({ ...popup, isShown: popup.isShown && shown.includes(popup.name) }))
  const raised = shown.filter((name) => !kept.some((popup) => popup.name === name && popup.isShown))
  if (!raised.length && kept.every(({ isShown }, index) => isShown === open[index]?.isShown)) return open
  const showingOf = (name: Name) => (open.find((popup) => popup.name === name)?.showing ?? 0) + 1
  return [
    ...kept.filter(({ name }) => !raised.includes(name)),
    ...raised.map((name) => ({ name, showing: showingOf(name), isShown: true })),
  ]
}
