import { act, fireEvent, screen } from '@testing-library/react'
import type { ComponentType } from 'react'

import { navigationRef, type RouteName, type RouteParams } from '@/core/navigation'

import { renderScreen } from './renderScreen'

export async function openScreen(name: RouteName, Screen: ComponentType, params?: RouteParams) {
  renderScreen(name, Screen, params)
  await settle()
}

/** Lets everything happen that waits for an answer, or for some time to pass. */
export const settle = (milliseconds = 0) =>
  act(async () => void (await new Promise((resolve) => setTimeout(resolve, milliseconds))))

export async function press(name: string | RegExp, role = 'button') {
  fireEvent.click(screen.getByRole(role, { name }))
  await settle()
}

export async function type(label: string, text: string) {
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } })
  await settle()
}

/** The screen that is shown, and what it was opened with. */
export function shownScreen() {
  const route = navigationRef.getCurrentRoute()
  return { name: route?.name, params: route?.params }
}
