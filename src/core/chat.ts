import { createContext, use, useLayoutEffect } from 'react'

/** Says of a screen whether its chat button would be in the way. */
export const ChatHider = createContext<(isInTheWay: boolean) => void>(() => {})

/** Takes the chat button away from the caller's screen, for as long as the caller is there. */
export function useNoChat(isInTheWay: boolean) {
  const hide = use(ChatHider)
  useLayoutEffect(() => {
    hide(isInTheWay)
    return () => hide(false)
  }, [hide, isInTheWay])
}
