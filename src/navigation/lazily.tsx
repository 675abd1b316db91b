import { Component, useState, type ComponentType, type ReactNode } from 'react'

import { useEffectOnce } from '@/core/hooks'
import { crash } from '@/platform/crash'

interface BoundaryProps {
  failed: (retry: () => void) => ReactNode
  children: ReactNode
}

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crash.record(error)
  }

  retry = () => this.setState({ hasFailed: false })

  render() {
    return this.state.hasFailed ? this.props.failed(this.retry) : this.props.children
  }
}

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>

// React's own `lazy` keeps what has arrived from being seen for up to 300 ms, so that no placeholder flashes.
// Here is no placeholder.
function loaded<Props extends object>(load: Load<Props>, failed: BoundaryProps['failed']) {
  let Content: ComponentType<Props> | undefined

  function Loader(props: Props) {
    const [, setIsLoaded] = useState(!!Content)
    const [failure, setFailure] = useState<{ reason: unknown }>()
    useEffectOnce(() => {
      if (Content) return
      load().then(
        (module) => {
          Content = module.default
          setIsLoaded(true)
        },
        (reason: unknown) => setFailure({ reason }),
      )
    })
    if (failure) throw failure.reason
    return Content ? <Content {...props} /> : null
  }

  return (props: Props) => (
    <Boundary failed={failed}>
      <Loader {...props} />
    </Boundary>
  )
}

/**
 * Loads each component when it is first drawn. One that cannot be loaded, or breaks, leaves the rest of the app alone;
 * `failed` draws what stands in its place.
 */
export function lazily<Name extends string, Props extends object>(
  loads: Partial<Record<Name, Load<Props>>>,
  failed: BoundaryProps['failed'],
) {
  const components: Partial<Record<Name, ComponentType<Props>>> = {}
  for (const name in loads) {
    const load = loads[name]
    if (load) components[name] = loaded(load, failed)
  }
  return components
}
