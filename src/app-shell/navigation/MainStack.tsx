import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/components/IconButtonOverlay';

import { useHeaderInColumn, useNavigationAddBackground } from './headerOptions';
import type { MainStackParams } from './routes';
import { screens } from './screens';
import { ContentNavigation } from './stacks/ContentNavigation';
import { ExploreNav } from './stacks/ExploreNav';
import { HomeNavigation } from './stacks/HomeNavigation';
import { OnboardingNav } from './stacks/OnboardingNav';
import { ProductLists } from './stacks/ProductLists';
import { ProfileStack } from './stacks/ProfileStack';
import { ProgramsNavigation } from './stacks/ProgramsNavigation';
import { RoutinesNavigation } from './stacks/RoutinesNavigation';

const Stack = createNativeStackNavigator<MainStackParams>();

/** A product opens from every list: its screen's code is there before the first press. */
function usePreloadedScreens() {
  useEffect(() => {
    const timer = setTimeout(() => void screens.ProductDetailsNav.preload(), 1000);
    return () => clearTimeout(timer);
  }, []);
}

/** One stack an area, and what opens above all of them. */
export function MainStack({ initialRoute }: { initialRoute: keyof MainStackParams }) {
  const t = useTranslate();
  const background = useNavigationAddBackground();
  const inColumn = useHeaderInColumn();
  usePreloadedScreens();
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HomeStack" component={HomeNavigation} />
      <Stack.Screen name="OnboardingStack" component={OnboardingNav} />
      <Stack.Screen name="ContentStack" component={ContentNavigation} />
      <Stack.Screen name="ExploreStack" component={ExploreNav} />
      <Stack.Screen name="ProgramsStack" component={ProgramsNavigation} />
      <Stack.Screen name="RoutinesStack" component={RoutinesNavigation} />
      <Stack.Screen name="ProductListsStack" component={ProductLists} />
      <Stack.Screen name="ProfileStack" component={ProfileStack} />
      <Stack.Group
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
          ...background,
          ...inColumn,
        })}
      >
        <Stack.Screen name="ChatInterface" component={screens.ChatInterface} />
        <Stack.Screen name="WebViewScreen" component={screens.WebViewScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
