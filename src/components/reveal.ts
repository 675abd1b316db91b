import { createContext, useImperativeHandle, useRef, type ComponentRef, type Ref } from 'react'
import type { ScrollView, View } from 'react-native'

import { Sizes } from '@/theme'

type Box = ComponentRef<typeof View>
type Scroller = ComponentRef<typeof ScrollView>

/** Scrolls the page around it to where something stands. */
export const RevealContext = createContext<(box: Box | null) => void>(() => {})

/** For the frame of a page that scrolls; `owner` wants the scroll view, too. */
export function useRevealing(owner: Ref<Scroller> | undefined) {
  const scroller = useRef<Scroller>(null)
  const page = useRef<Box>(null)
  useImperativeHandle(owner, () => scroller.current as Scroller)
  return {
    page,
    scroller,
    reveal(box: Box | null) {
      const view = scroller.current
      view?.measureInWindow((_, shownFrom, __, height) =>
        box?.measureInWindow((___, y, ____, boxHeight) => {
          if (y >= shownFrom && y + boxHeight <= shownFrom + height) return
          page.current?.measureInWindow((_____, top) =>
            view.scrollTo({ y: Math.max(0, y - top - Sizes.Large), animated: true }),
          )
        }),
      )
    },
  }
}
