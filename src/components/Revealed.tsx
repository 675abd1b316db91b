import { useContext, useEffect, useEffectEvent, useRef, type ComponentRef, type ReactNode } from 'react'
import { View } from 'react-native'

import { RevealContext } from './reveal'

interface RevealedProps {
  /** What there is to be seen now, if anything: for something else, the page scrolls again. */
  news: string | number | undefined
  children: ReactNode
}

/** Comes into sight whenever it has something new to tell. */
export function Revealed({ news, children }: RevealedProps) {
  const box = useRef<ComponentRef<typeof View>>(null)
  const reveal = useContext(RevealContext)
  const show = useEffectEvent(() => reveal(box.current))
  useEffect(() => {
    if (news) show()
  }, [news])
  return (
    <View ref={box} collapsable={false}>
      {children}
    </View>
  )
}
