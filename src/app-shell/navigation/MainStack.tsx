import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SignedInServices } from '@/app-shell/start-up/SignedInServices';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { headingForWords } from '@/design-system/page/navigationHeaderSettings';

import { createAreaStack, screenOf } from './AreaStack';
import { BottomNav } from './BottomNav';
import { preloadScreens, routesOf } from './featureRoutes';
import { useHeaderInColumn, useNavigationAddBackground } from '@/routing/headerOptions';
import { lazyScreen } from '@/routing/lazyScreen';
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

/** Whether the area can be closed by a swipe: iOS would otherwise close it when a screen inside refuses the swipe. */
function takesSwipes(route: RouteProp<MainStackParams>): boolean {
  const screens = routesOf(route.name as Parameters<typeof routesOf>[0]);
  const { opens, options } = screens[getFocusedRouteNameFromRoute(route) ?? ''] ?? {};
  return opens !== 'sheetWithoutSwipe' && !(typeof options === 'object' && options.gestureEnabled === false);
}

/** The app's root stack: one stack for each area, and the screens that open above all areas. */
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
        screenOptions={({ route }) => ({ headerShown: false, gestureEnabled: takesSwipes(route) })}
      >
        {entries(stacks).map(([name, stack]) => (
          <Stack.Screen key={name} name={name} component={stack} />
        ))}
        <Stack.Group
          screenLayout={({ children }) => <ScreenFrame isClosable>{children}</ScreenFrame>}
          screenOptions={({ navigation }) => ({
            animation: 'fade_from_bottom',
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
