import type { PickerItem } from '@/components'
import type { FieldOption } from '@/core/choices'
import { labelText, parseLabel } from '@/core/label'

/**
 * The choices that came with a field, in its order. An option of the second level is called "parent|own id": it is
 * known by its own id, and its parent is only the heading above it.
 */
export function choicesOf(
  options: readonly FieldOption[] | null | undefined,
  closes: (option: FieldOption) => boolean | string = () => false,
): PickerItem<string>[] {
  const levels = (options ?? []).map((option) => ({ option, path: option.id.split('|') }))
  return levels
    .filter(({ path }) => path.length === 1)
    .flatMap(({ option, path: [parent] }) => {
      const parts = levels.filter(({ path }) => path.length > 1 && path[0] === parent)
      if (parts.length === 0) return [toChoice(option, closes)]
      const group = toChoice(option, closes).name
      return parts.map((part) => ({ ...toChoice(part.option, closes), group }))
    })
}

function toChoice(option: FieldOption, closes: (option: FieldOption) => boolean | string) {
  const label = parseLabel(option.name)
  const [id = '', ...parts] = option.id.split('|').reverse()
  return {
    id,
    name: labelText(label),
    info: labelText(label, 'hover') || (parts.length === 0 ? labelText(label, 'subText') : ''),
    description: labelText(label, 'description'),
    isClosed: closes(option),
  }
}
