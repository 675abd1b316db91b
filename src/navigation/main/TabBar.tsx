/*
 * Draws the bottom bar from the navigator's state: a pressable tab for each route, with its icon
 * and label and, for notifications, the unread count. A press first emits `tabPress` and navigates
 * only if no listener has prevented it, which the policies tab in `Main` uses to pass parameters
 * of its own. The bar is positioned absolutely, so `Main` hands the same height to `CoveredFoot`.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { Animated, StyleSheet, View } from 'react-native'

import { exploreBtn } from '@/assets/image/home'
import { claims, menu, notifications, policies } from '@/assets/image/menu-non-select'
import {
  claimsSelected,
  menuSelected,
  notificationsSelected,
  policiesSelected,
} from '@/assets/image/menu-selected'
import { Picture, Press, Text, type PictureHandle } from '@/components'
import { MAXIMUM_NOTIFICATION } from '@/core/constants'
import { MenuTabEnum, type TabName } from '@/core/navigation'
import { useUnreadCount } from '@/core/unread'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, FontSizes, Shadows } from '@/theme'

import { isHigh, useTabBarHeight } from './tabBarHeight'

/**
 * The `Record` makes a tab without an icon a compile error. 'raised' stands for the one large
 * picture that looks the same whether chosen or not.
 */
const icons: Record<TabName, { chosen: PictureHandle; other: PictureHandle } | 'raised'> = {
  [MenuTabEnum.Policy]: { chosen: policiesSelected, other: policies },
  [MenuTabEnum.Claim]: { chosen: claimsSelected, other: claims },
  [MenuTabEnum.Home]: 'raised',
  [MenuTabEnum.Notifications]: { chosen: notificationsSelected, other: notifications },
  [MenuTabEnum.Account]: { chosen: menuSelected, other: menu },
}

/** Lies over the foot of the tabs. A tab hides it through its own `tabBarStyle`. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  // The labels are read from `I18n` while drawing, so the bar has to be drawn again when the
  // language changes.
  useLanguage()
  const height = useTabBarHeight()
  // Its `tabBarStyle` comes last in the style array, and so wins over the bar's own style and
  // height.
  const focused = state.routes[state.index]
  return (
    <Animated.View
      role="navigation"
      style={[styles.bar, { height }, focused && descriptors[focused.key]?.options.tabBarStyle]}
    >
      <View role="tablist" style={styles.tabs}>
        {state.routes.map((route) => {
          const isFocused = route === focused
          const name = route.name as TabName
          const icon = icons[name]
          const label = I18n[name]
          const press = () => {
            // `canPreventDefault` gives the event the `preventDefault` that the policies tab
            // calls; `target` keeps it to the listeners of this route.
            const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
            if (!event.defaultPrevented) navigation.navigate(route.name)
          }
          return (
            <Press key={route.key} role="tab" aria-selected={isFocused} onPress={press} style={styles.tab}>
              {icon === 'raised' ? (
                <View style={styles.mark}>
                  <Picture source={exploreBtn} size={78} />
                </View>
              ) : (
                <Picture source={isFocused ? icon.chosen : icon.other} size={24} />
              )}
              {name === MenuTabEnum.Notifications && <Badge />}
              <Text
                look={isFocused ? 'amount' : 'note'}
                center
                color={isFocused ? Colors.Black : Colors.Grey}
                style={styles.label}
              >
                {label}
              </Text>
            </Press>
          )
        })}
      </View>
    </Animated.View>
  )
}

/**
 * The highest count shown as a number: 99 stays as it is, 100 becomes `MAXIMUM_NOTIFICATION`.
 */
const MOST = 99

function Badge() {
  const count = useUnreadCount()
  // Zero draws no badge at all.
  if (!count) return null
  return (
    <View style={styles.badge}>
      <Text look="tag" bold white>
        {count > MOST ? MAXIMUM_NOTIFICATION : count}
      </Text>
    </View>
  )
}

/**
 * Room above the icons. The badge is placed `fit(5)` higher than this, so both move together.
 */
const TOP = fit(isHigh ? 16 : 9)
/**
 * Height and least width in one, with half of it as the radius: a narrow digit sits in a circle,
 * longer text in a pill.
 */
const BADGE = fit(16)

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: Colors.White,
    ...Shadows.bar,
  },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', gap: fit(4), paddingTop: TOP },
  label: { fontSize: FontSizes.XSmall },
  mark: { height: fit(24), justifyContent: 'flex-end', transform: [{ translateY: fit(8) }] },
  badge: {
    position: 'absolute',
    top: TOP - fit(5),
    left: '50%',
    minWidth: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: fit(3),
    paddingHorizontal: fit(3),
    borderRadius: BADGE / 2,
    backgroundColor: Colors.RedLine,
  },
})
