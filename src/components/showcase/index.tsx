import { Screen } from '../Screen'
import { SectionTitle } from '../SectionTitle'
import { ToastHost } from '../ToastHost'
import { pieces } from './pieces'

interface ShowcaseProps {
  /** Shows one piece alone. */
  only?: string
}

/** The kit at a glance, for whoever builds with it. */
export function Showcase({ only }: ShowcaseProps) {
  return (
    <>
      <Screen>
        {Object.entries(pieces)
          .filter(([name]) => !only || name === only)
          .map(([name, Piece]) => [
            <SectionTitle key={name} title={name} />,
            <Piece key={`${name} states`} />,
          ])}
      </Screen>
      <ToastHost />
    </>
  )
}
