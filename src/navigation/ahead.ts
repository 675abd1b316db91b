import { GeneralInformationSelectors } from '@/backend/generalInformation'
import { currentRouteName, MenuTabEnum, ScreenEnum } from '@/core/navigation'
import { RootStore } from '@/core/state'

import { screens } from './features'
import type { RoutedScreen } from './routes'

/** What is mostly opened from a screen. */
const next: Readonly<Record<string, RoutedScreen | undefined>> = {
  [MenuTabEnum.Home]: 'SearchExtendedScreen',
  [ScreenEnum.Home]: 'SearchExtendedScreen',
  [ScreenEnum.SearchExtendedScreen]: 'PlanDetail',
  [ScreenEnum.PlanDetail]: 'PolicyHolder',
  [ScreenEnum.PlanDetailSpecial]: 'PolicyHolder',
  [MenuTabEnum.Policy]: 'PolicyDetail',
}

/** The screen itself comes first. */
const WAIT = 1000

const hasApplications = () => !!GeneralInformationSelectors.policiesSelector(RootStore.getState())?.length

async function load(name: RoutedScreen) {
  await screens[name].load()
  // From home, an application that was begun is gone on with, too.
  if (name === 'SearchExtendedScreen' && hasApplications()) await screens.PolicyHolder.load()
}

let timer: ReturnType<typeof setTimeout> | undefined

/** Loads the screen that mostly follows the shown one while that is looked at. */
export function loadAhead() {
  const name = next[currentRouteName()]
  clearTimeout(timer)
  // If it can't be loaded, the screen itself says so when it is opened.
  if (name) timer = setTimeout(() => void load(name).catch(() => {}), WAIT)
}
