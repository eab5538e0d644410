import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SignedInServices } from '@/app-shell/start-up/SignedInServices';
import { IconButtonOverlay } from '@/design-system/components/IconButtonOverlay';
import { headingForWords } from '@/design-system/page/navigationHeaderSettings';

import { createAreaStack, screenOf } from './AreaStack';
import { BottomNav } from './BottomNav';
import { preloadScreens, routesOf } from './featureRoutes';
import { useHeaderInColumn, useNavigationAddBackground } from '@/routing/headerOptions';
import { lazyScreen } from '@/routing/lazyScreen';
import { keepSheetsAside } from './keepSheetsAside';
import { OnboardingNav } from './OnboardingNav';
import { ScreenFrame } from './parts/ScreenFrame';
import type { MainStackParams } from '@/routing/routes';

const Stack = createNativeStackNavigator<MainStackParams>();

const stacks = {
  HomeStack: createAreaStack('HomeStack', 'HomeScreen', {
    HomeScreen: { screen: BottomNav, header: 'hidden' },
  }),
  OnboardingStack: OnboardingNav,
  ContentStack: createAreaStack('ContentStack', 'SearchboxContent'),
  ExploreStack: createAreaStack('ExploreStack', 'ExplorePage'),
  ProgramsStack: createAreaStack('ProgramsStack', 'TrackerDashboard'),
  RoutinesStack: createAreaStack('RoutinesStack', 'TodayScreen'),
  ProductListsStack: createAreaStack('ProductListsStack', 'List'),
  ProfileStack: createAreaStack('ProfileStack', 'Profile'),
};

const everywhere = {
  ...routesOf('Everywhere'),
  WebViewScreen: {
    screen: lazyScreen(() => import('./parts/WebViewScreen').then((module) => module.WebViewScreen)),
  },
};

const entries = <Value,>(table: Record<string, Value>) =>
  Object.entries(table) as [keyof MainStackParams, Value][];

/** One stack an area, and what opens above all of them. */
export function MainStack({ initialRoute }: { initialRoute: keyof MainStackParams }) {
  const t = useTranslate();
  const background = useNavigationAddBackground();
  const inColumn = useHeaderInColumn();

  useEffect(() => {
    const timer = setTimeout(() => void preloadScreens('soon'), 1000);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <Stack.Navigator
        initialRouteName={initialRoute}
        screenOptions={{ headerShown: false }}
        screenListeners={useState(keepSheetsAside)[0]}
      >
        {entries(stacks).map(([name, stack]) => (
          <Stack.Screen key={name} name={name} component={stack} />
        ))}
        <Stack.Group
          screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
          screenOptions={({ navigation }) => ({
            presentation: 'modal',
            title: '',
            gestureEnabled: true,
            headerShown: true,
            headerTransparent: true,
            headerBackVisible: false,
            headerLeft: () => null,
            headerRight: () => (
              <IconButtonOverlay
                iconName="close"
                aria-label={t('close')}
                extraStyle={{ marginRight: -4 }}
                onPressFn={navigation.goBack}
              />
            ),
            ...headingForWords,
            ...background,
            ...inColumn,
          })}
        >
          {entries(everywhere).map(([name, route]) => (
            <Stack.Screen key={name} name={name} component={screenOf(route)} />
          ))}
        </Stack.Group>
      </Stack.Navigator>
      <SignedInServices />
    </>
  );
}
