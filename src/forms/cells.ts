import { isEqual } from '@/core/equal'
import { I18n } from '@/i18n'

import type { FormState } from './form'

/** A value worked out from a form when it is asked for, and again only after something that it has read has changed. */
export interface Cell<Value> {
  read: () => Value
  /** Calls the listener when the value may have changed. */
  watch: (listener: () => void) => () => void
}

/** A cell among those that depend on each other. */
interface Node {
  /** What is worked out from it. */
  dependents: Set<Node>
  /** The lists of dependents in which it stands, of fields and of other cells; also of those that it read earlier. */
  sources: Set<Set<Node>>
  /** What it has read that isn't the form's, with the value that it had. */
  outside: (readonly [read: () => unknown, value: unknown])[]
  listeners: Set<() => void>
  /** The form that its value was worked out from; another one since makes it stale, like a change of a source. */
  generation: number | undefined
}

/** The cell that is being worked out. */
let current: Node | undefined

function whileIn<Value>(node: Node | undefined, work: () => Value) {
  const outer = current
  current = node
  try {
    return work()
  } finally {
    current = outer
  }
}

function depend(dependents: Set<Node>) {
  if (!current) return
  dependents.add(current)
  current.sources.add(dependents)
}

/**
 * For rules that follow something outside the form, in the state of the app: when it changes, whatever has read it is
 * worked out again.
 */
export function reading<Value>(read: () => Value): Value {
  const value = whileIn(undefined, read)
  current?.outside.push([read, value])
  return value
}

const hasOutsideChanged = ({ outside }: Node) => outside.some(([read, value]) => !Object.is(read(), value))

/** Lets a key press be heard only by those whom it concerns, however large the form is. */
export function createCells(readState: () => FormState, subscribe: (listener: () => void) => () => void) {
  let seen = readState()
  let language = I18n.getLanguage()
  let generation = 0
  const readers = new Map<string, Set<Node>>()
  const watched = new Set<Node>()
  /** Those whose listeners haven't been called yet. */
  const toTell = new Set<Node>()

  function readersOf(id: string) {
    const known = readers.get(id) ?? new Set()
    readers.set(id, known)
    return known
  }

  function makeStale(node: Node) {
    if (node.generation === undefined) return
    node.generation = undefined
    if (node.listeners.size) toTell.add(node)
    for (const dependent of node.dependents) makeStale(dependent)
  }
  function forget(node: Node) {
    node.generation = undefined
    for (const dependents of node.sources) dependents.delete(node)
    node.sources.clear()
  }

  function beginAnew() {
    generation++
    readers.clear()
    for (const node of watched) toTell.add(node)
  }

  function catchUp() {
    const state = readState()
    const isOther = state.entries !== seen.entries || language !== I18n.getLanguage()
    if (isOther) beginAnew()
    else if (state !== seen) {
      const changed = [
        ...differences(seen.answers, state.answers),
        ...differences(seen.refusals, state.refusals),
        ...(state.held === seen.held ? [] : [...seen.held, ...state.held]),
      ]
      for (const id of changed) readers.get(id)?.forEach(makeStale)
    }
    seen = state
    language = I18n.getLanguage()
  }

  function tell() {
    catchUp()
    for (const node of watched) if (hasOutsideChanged(node)) makeStale(node)
    const concerned = [...toTell]
    toTell.clear()
    for (const node of concerned) for (const listener of [...node.listeners]) listener()
  }
  let stop: (() => void) | undefined

  function createCell<Value>(work: () => Value): Cell<Value> {
    let value: Value
    let isKnown = false
    const node: Node = {
      dependents: new Set(),
      sources: new Set(),
      outside: [],
      listeners: new Set(),
      generation: undefined,
    }

    function workOut() {
      node.outside = []
      const next = whileIn(node, work)
      // The same content stays the same object, so that nobody redraws for it.
      if (!isKnown || !isEqual(value, next)) value = next
      isKnown = true
      node.generation = generation
    }
    return {
      read() {
        catchUp()
        if (hasOutsideChanged(node)) makeStale(node)
        if (node.generation !== generation) workOut()
        depend(node.dependents)
        if (node.outside.length) current?.outside.push(...node.outside)
        return value
      },
      watch(listener) {
        node.listeners.add(listener)
        watched.add(node)
        stop ??= subscribe(tell)
        return () => {
          node.listeners.delete(listener)
          if (node.listeners.size) return
          watched.delete(node)
          // Nobody asks for it any more, so nothing has to remember it.
          if (!node.dependents.size) forget(node)
          if (watched.size) return
          stop?.()
          stop = undefined
        }
      },
    }
  }

  return {
    createCell,
    /** Says that what is being worked out depends on this field. */
    note: (id: string) => depend(readersOf(id)),
  }
}

export function differences(
  before: Readonly<Record<string, unknown>>,
  after: Readonly<Record<string, unknown>>,
) {
  if (before === after) return []
  return Object.keys({ ...before, ...after }).filter((id) => before[id] !== after[id])
}
