import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useRef, type ComponentProps, type ComponentType, type ReactNode } from 'react'
import { enableScreens } from 'react-native-screens'

import { CoveredFoot } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { MenuTabEnum, useParams, type ParamsOf, type TabName } from '@/core/navigation'

import { WithChat } from '../ChatButton'
import { screens } from '../features'
import { offerGift } from './offerGift'
import { TabBar } from './TabBar'
import { useTabBarHeight } from './tabBarHeight'
import { useGreeting } from './useGreeting'

// In a browser, too, or the keyboard would go through the tabs that are not shown.
enableScreens()

const Tabs = createBottomTabNavigator<Record<string, object | undefined>>()
type Tab = Pick<ComponentProps<typeof Tabs.Screen>, 'initialParams' | 'listeners'> & {
  component: ComponentType
}

const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />
const screenLayout = ({ children }: { children: ReactNode }) => (
  <AboveTabBar>
    <WithChat>{children}</WithChat>
  </AboveTabBar>
)

export default function Main() {
  const params = useParams<'Main'>()
  useGreeting(params)
  // What can't be asked for now is offered another time.
  useEffectOnce(() => offerGift().catch(() => {}))
  const takeStage = useStage(params)
  const tabs: Record<TabName, Tab> = {
    [MenuTabEnum.Policy]: {
      component: screens.AllPolicy,
      listeners: ({ navigation }) => ({
        tabPress(event) {
          event.preventDefault()
          navigation.navigate(MenuTabEnum.Policy, { stage: takeStage() ?? 'active', policyNumber: '' })
        },
      }),
    },
    [MenuTabEnum.Claim]: { component: screens.ClaimScreen },
    [MenuTabEnum.Home]: { component: screens.Home, initialParams: { type: params.type } },
    [MenuTabEnum.Notifications]: { component: screens.Notification },
    [MenuTabEnum.Account]: { component: screens.AccountSetting },
  }
  return (
    <Tabs.Navigator
      initialRouteName={MenuTabEnum.Home}
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      tabBar={tabBar}
      screenLayout={screenLayout}
    >
      {Object.entries(tabs).map(([name, tab]) => (
        <Tabs.Screen key={name} name={name} {...tab} />
      ))}
    </Tabs.Navigator>
  )
}

/** The stage that came with the route, for the first press of the policies tab; opening that tab has used it too. */
function useStage({ screen, params }: ParamsOf<'Main'>) {
  const used = useRef<unknown>(undefined)
  return () => {
    const isUsed = screen === MenuTabEnum.Policy || used.current === params
    used.current = params
    return isUsed ? undefined : (params as { stage?: string } | undefined)?.stage
  }
}

/** The bar lies over the screens, which therefore end above it. */
const AboveTabBar = ({ children }: { children: ReactNode }) => (
  <CoveredFoot value={useTabBarHeight()}>{children}</CoveredFoot>
)
