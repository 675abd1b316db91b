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
      page.current?.measureInWindow((_, top) =>
        box?.measureInWindow((__, y) =>
          scroller.current?.scrollTo({ y: Math.max(0, y - top - Sizes.Large), animated: true }),
        ),
      )
    },
  }
}
