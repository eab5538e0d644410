import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Inert } from '@/design-system/kit/Inert';
import type { IconName } from '@/design-system/kit/useIconPath';
import { useIsAm } from '@/platform/clock/useIsAm';
import { useHasPassed } from '@/platform/clock/useHasPassed';
import type { TabParams } from '@/routing/routes';

import { screenOf } from './AreaStack';
import { routesOf } from './featureRoutes';
import { NewVersionCheck } from './parts/NewVersionCheck';
import { TabBar } from './parts/TabBar';

const Tab = createBottomTabNavigator<TabParams>();
const tabs = routesOf('Tabs');
const screen = (name: keyof TabParams) => screenOf(tabs[name]!);

const tab = (label: string, icon: IconName, size = 18) => ({
  tabBarLabel: label,
  tabBarIcon: () => <Icon name={icon} size={size} color="$textDefault" />,
});

/** The browser draws all four screens, one upon the other: only the one on top is there for keys and readers. */
function TabScreen({ children }: { children: ReactElement }) {
  return <Inert isInert={!useIsFocused()}>{children}</Inert>;
}

/** By then the first tab stands; the others are made before somebody asks for them. */
const others = 2000;

/** The four places a user moves between; everything else opens above them. */
export function BottomNav() {
  const t = useTranslate();
  const hasTime = useHasPassed(others);
  const routine = useIsAm() ? tab(t('routines.am'), 'day', 20) : tab(t('routines.pm'), 'night');
  return (
    <>
      <Tab.Navigator
        tabBar={(props) => <TabBar {...props} />}
        screenLayout={({ children }) => <TabScreen>{children}</TabScreen>}
        screenOptions={{ lazy: !hasTime, headerShown: false }}
      >
        <Tab.Screen name="HomeTab" component={screen('HomeTab')} options={tab(t('navbar.home'), 'home')} />
        <Tab.Screen name="Routines" component={screen('Routines')} options={routine} />
        <Tab.Screen
          name="ExploreTab"
          component={screen('ExploreTab')}
          options={tab(t('navbar.explore'), 'search')}
        />
        <Tab.Screen
          name="ProfileTab"
          component={screen('ProfileTab')}
          options={tab(t('navbar.profile'), 'profile')}
        />
      </Tab.Navigator>
      <NewVersionCheck />
    </>
  );
}
