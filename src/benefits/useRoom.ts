import { startTransition, useEffect, useState } from 'react'

const AT_ONCE = 12

/**
 * How many rows of a long list are drawn by now. The first ones stand there at once, the others follow without keeping
 * anybody from pressing something.
 */
export function useRoom(rows: number) {
  const [room, setRoom] = useState(AT_ONCE)
  // A list that has become short begins anew.
  if (rows <= AT_ONCE && room > AT_ONCE) setRoom(AT_ONCE)
  useEffect(() => {
    if (room < rows) startTransition(() => setRoom(2 * room))
  }, [room, rows])
  return room
}
