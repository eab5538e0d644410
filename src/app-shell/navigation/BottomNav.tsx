import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { startTransition, useEffect, useState, type ReactElement } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Inert } from '@/design-system/kit/Inert';
import type { IconName } from '@/design-system/kit/useIconPath';
import { useIsAm } from '@/platform/clock/useIsAm';
import type { TabParams } from '@/routing/routes';

import { screenOf } from './AreaStack';
import { routesOf } from './featureRoutes';
import { NewVersionCheck } from './parts/NewVersionCheck';
import { TabBar } from './parts/TabBar';

const Tab = createBottomTabNavigator<TabParams>();
const tabs = routesOf('Tabs');
const others: (keyof TabParams)[] = ['Routines', 'ExploreTab', 'ProfileTab'];
const screen = (name: keyof TabParams) => screenOf(tabs[name]!);

const tab = (label: string, icon: IconName, size = 18) => ({
  tabBarLabel: label,
  tabBarIcon: () => <Icon name={icon} size={size} color="$textDefault" />,
});

/** In the browser all four tabs stay mounted on top of each other, so the covered ones are made inert. */
function TabScreen({ children }: { children: ReactElement }) {
  return <Inert isInert={!useIsFocused()}>{children}</Inert>;
}

/** Milliseconds after which the other tabs are rendered. */
const firstLook = 2000;
const pause = 300;

/** Renders the other tabs in advance, one at a time and only when idle, or the first tab would freeze. */
function useTabsInAdvance(): readonly string[] {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (count === others.length) return undefined;
    const makeNext = () => startTransition(() => setCount(count + 1));
    const timer = setTimeout(makeNext, count === 0 ? firstLook : pause);
    return () => clearTimeout(timer);
  }, [count]);
  return others.slice(0, count);
}

/** The four main tabs; all other screens open above them. */
export function BottomNav() {
  const t = useTranslate();
  const inAdvance = useTabsInAdvance();
  const routine = useIsAm() ? tab(t('routines.am'), 'day', 20) : tab(t('routines.pm'), 'night');
  return (
    <>
      <Tab.Navigator
        tabBar={(props) => <TabBar {...props} />}
        screenLayout={({ children }) => <TabScreen>{children}</TabScreen>}
        screenOptions={({ route }) => ({ lazy: !inAdvance.includes(route.name), headerShown: false })}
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
