/*
 * Checks that the limit for a short page moves once the page is short.
 */
import { act, renderHook } from '@testing-library/react'

import { useNearEnd } from './useNearEnd'

test('what a short page shows at its end doesn’t make it a long one', () => {
  const { result } = renderHook(() => useNearEnd(250))
  const grow = (whole: number) => {
    act(() => result.current.onContentSizeChange(0, whole))
    return result.current.isShort
  }
  act(() => result.current.onLayout({ nativeEvent: { layout: { height: 800 } } } as never))
  expect(grow(1060)).toBe(false)
  expect(grow(1040)).toBe(true)
  // 800 shown and 250 of distance reach only 1050, but a page already short gets a margin on top.
  expect(grow(1100)).toBe(true)
  expect(grow(1400)).toBe(false)
})
