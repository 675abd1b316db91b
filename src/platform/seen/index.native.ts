import { useEffect, useState } from 'react'
import { Dimensions } from 'react-native'

import type { Frame, UseSeen } from './types'

/** How far below the edge of the screen something counts as seen. */
const AHEAD = 200
/** In milliseconds: how often those that wait are looked for. */
const PACE = 200

const waiting = new Map<Frame, () => void>()
let timer: ReturnType<typeof setInterval> | undefined

function look() {
  const { height } = Dimensions.get('window')
  for (const [frame, tell] of waiting)
    frame.current?.measureInWindow((_, top, __, own) => {
      if (own > 0 && top < height + AHEAD && top + own > -AHEAD) tell()
    })
}

function waitFor(frame: Frame, tell: () => void) {
  waiting.set(frame, tell)
  timer ??= setInterval(look, PACE)
  return () => {
    waiting.delete(frame)
    if (waiting.size > 0) return
    clearInterval(timer)
    timer = undefined
  }
}

export const useSeen: UseSeen = (frame) => {
  const [isSeen, setSeen] = useState(false)
  useEffect(() => (isSeen ? undefined : waitFor(frame, () => setSeen(true))), [frame, isSeen])
  return isSeen
}
