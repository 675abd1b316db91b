import { Component, type ReactNode } from 'react'

import { crash } from '@/platform/crash'

interface BoundaryProps {
  /** What stands in the place of something that breaks; nothing, unless it is said. */
  failed?: (retry: () => void) => ReactNode
  children: ReactNode
}

/** What breaks in here leaves the rest of the app alone. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crash.record(error)
  }

  retry = () => this.setState({ hasFailed: false })

  render() {
    return this.state.hasFailed ? this.props.failed?.(this.retry) : this.props.children
  }
}
