import { Component, lazy, Suspense, type ComponentType, type ReactNode } from 'react'

import { crash } from '@/platform/crash'

interface BoundaryProps {
  failed: (retry: () => void) => ReactNode
  onRetry: () => void
  children: ReactNode
}

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crash.record(error)
  }

  retry = () => {
    this.props.onRetry()
    this.setState({ hasFailed: false })
  }

  render() {
    return this.state.hasFailed ? this.props.failed(this.retry) : this.props.children
  }
}

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>

function loaded<Props extends object>(load: Load<Props>, failed: BoundaryProps['failed']) {
  let Content = lazy(load)
  const loadAgain = () => {
    Content = lazy(load)
  }
  return function Loaded(props: Props) {
    return (
      <Boundary failed={failed} onRetry={loadAgain}>
        <Suspense fallback={null}>
          <Content {...props} />
        </Suspense>
      </Boundary>
    )
  }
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
