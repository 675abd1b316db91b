/*
 * Lays popups, questions, a full-screen cover and toasts over the screens of the current stack.
 * The store says which popups and which cover are raised; `Popups` merges the former with the open
 * questions and keeps their order in its own state. One of them at most is visible, and none while
 * a cover is up. Covered screens and popups stay mounted, so their state outlives the cover.
 */
import { useState, type ReactNode } from 'react'
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'

import { Covered } from '@/components/dialogs/modalRule'
import { CoveredFoot } from '@/components/edges'
import { Foreground } from '@/components/Foreground'
import { useEffectOnce } from '@/core/hooks'
import { openQuestions, useQuestions, type QuestionName } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { subscribeToBackButton } from '@/platform/backButton'

import { EnvironmentComponent } from '../EnvironmentBadge'
import { useTabBarHeight } from '../main/tabBarHeight'
import type { Stack } from '../routes'
import { useIsTabShown } from '../tabShown'
import { arrange, type OpenPopup } from './open'
import { Popup, Question } from './Popup'
import { closePopupsWithSession } from './session'
import { coverShown, popupsShown } from './shown'
import { popups, type PopupName } from './table'

/** The screens with everything that may lie over them. */
export function Overlays({ stack, children }: { stack: Stack; children: ReactNode }) {
  const cover = useRootSelector((state) => coverShown(stack, state))
  // The subscription lasts as long as the overlays do, because the function that ends it is
  // returned to the effect.
  useEffectOnce(closePopupsWithSession)
  return (
    <View style={styles.window}>
      <Covered value={!!cover}>
        <View aria-hidden={!!cover} style={[styles.window, cover && styles.covered]}>
          {children}
        </View>
        <Popups stack={stack} isCovered={!!cover} />
      </Covered>
      {cover && <Cover key={cover} name={cover} />}
      {stack === 'signedIn' && <EnvironmentComponent />}
      <ClearOfTabs>
        <Foreground />
      </ClearOfTabs>
    </View>
  )
}

/** A toast leaves the names of the tabs in sight. */
function ClearOfTabs({ children }: { children: ReactNode }) {
  const isTabShown = useIsTabShown()
  const height = useTabBarHeight()
  return <CoveredFoot value={isTabShown ? height : 0}>{children}</CoveredFoot>
}

function Cover({ name }: { name: PopupName }) {
  // The back button would leave the screen beneath.
  useEffectOnce(() => subscribeToBackButton(() => true))
  return (
    <View style={styles.cover}>
      <Popup name={name} visible />
    </View>
  )
}

/**
 * A question is known only by its absence from the popup table, so a question that shared a
 * popup's name would be drawn as the popup.
 */
const isQuestion = (name: PopupName | QuestionName): name is QuestionName => !(name in popups)
const isUrgent = ({ name }: OpenPopup<PopupName | QuestionName>) => !isQuestion(name) && popups[name].isUrgent

/** One at a time, the last one raised on top. What waits beneath another keeps what was entered. */
function Popups({ stack, isCovered }: { stack: Stack; isCovered: boolean }) {
  // Joined into a string because the filter builds a new array on each call; compared by identity,
  // that would render again after every change of the store.
  const shown = useRootSelector((state) => popupsShown(stack, state).join())
  // Called for the subscription alone; the names are read through `openQuestions` below.
  useQuestions()
  const [open, setOpen] = useState<readonly OpenPopup<PopupName | QuestionName>[]>([])
  // An empty string has to be caught first: splitting it gives one empty name, not an empty list.
  const raised = shown ? (shown.split(',') as PopupName[]) : []
  const arranged = arrange(open, [...raised, ...openQuestions()])
  // Setting state while rendering makes React render again at once. It settles because `arrange`
  // returns the same array when nothing has changed; a fresh copy each time would loop.
  if (arranged !== open) setOpen(arranged)
  const waiting = isCovered ? [] : arranged.filter(({ isShown }) => isShown)
  // An urgent popup wins over later ones: with SomethingWrongAlert raised first and ContactHotline
  // second, the alert stays visible and the hotline waits.
  const top = waiting.find(isUrgent) ?? waiting.at(-1)
  return arranged.map((popup) => {
    const { name, showing } = popup
    // The count gives each showing a key of its own: GiftScreen closes as `GiftScreen 1` and comes
    // back as `GiftScreen 2`, mounted afresh without its old state.
    const key = `${name} ${showing}`
    const visible = popup === top
    return isQuestion(name) ? (
      <Question key={key} name={name} visible={visible} />
    ) : (
      <Popup key={key} name={name} visible={visible} />
    )
  })
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  // In the browser a keyboard would still reach what is only covered.
  covered: Platform.OS === 'web' ? ({ visibility: 'hidden' } as ViewStyle) : {},
  cover: { ...StyleSheet.absoluteFill, zIndex: 1500 },
})
