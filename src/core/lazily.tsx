import { useState, type FunctionComponent, type ReactNode } from 'react'

import { Boundary } from './Boundary'
import { useEffectOnce } from './hooks'
import { loadTexts } from '@/i18n'

type Module<Props> = { default: FunctionComponent<Props> }
/** A module that comes with the app itself, or how to load it. */
export type Source<Props> = Module<Props> | (() => Promise<Module<Props>>)
type Failed<Props> = (retry: () => void, props: Props) => ReactNode

// React's own `lazy` keeps what has arrived from being seen for up to 300 ms, so that no placeholder flashes.
// Here is no placeholder.
function loaded<Props extends object>(source: Source<Props>, failed: Failed<Props>) {
  let module = typeof source === 'function' ? undefined : source

  async function load() {
    if (typeof source === 'function') [module] = await Promise.all([source(), loadTexts()])
  }

  function Loader(props: Props) {
    const [, setIsLoaded] = useState(!!module)
    const [failure, setFailure] = useState<{ reason: unknown }>()
    useEffectOnce(() => {
      if (module) return
      load().then(
        () => setIsLoaded(true),
        (reason: unknown) => setFailure({ reason }),
      )
    })
    if (failure) throw failure.reason
    return module ? <module.default {...props} /> : null
  }

  const Component = (props: Props) => (
    <Boundary failed={(retry) => failed(retry, props)}>
      <Loader {...props} />
    </Boundary>
  )
  return Object.assign(Component, { load, isLoaded: () => !!module })
}

/**
 * Loads each component, and the texts, when it is first drawn. One that cannot be loaded, or breaks, leaves the rest
 * of the app alone; `failed` draws what stands in its place. `load` does so before it is drawn.
 */
export function lazily<Name extends string, Props extends object>(
  sources: Record<Name, Source<Props>>,
  failed: Failed<Props>,
) {
  const components = {} as Record<Name, ReturnType<typeof loaded<Props>>>
  for (const name in sources) components[name] = loaded(sources[name], failed)
  return components
}

/** Loads one of several components that stand in one file: `const outcome = oneOf(() => import('./outcomes'))`. */
export const oneOf =
  <Components extends object>(load: () => Promise<Components>) =>
  <Name extends keyof Components>(name: Name) =>
  async () => ({ default: (await load())[name] })
