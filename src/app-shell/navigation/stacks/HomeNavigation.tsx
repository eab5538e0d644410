import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';

import { BottomNav } from '../BottomNav';
import {
  closingGroup,
  hiddenHeader,
  navigationAddBackground,
  useBlurHeaderOptions,
  useNavigationAddBackground,
  useStackDefaults,
} from '../headerOptions';
import type { HomeStackParams, MainStackScreen } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<HomeStackParams>();

export function HomeNavigation({ route }: MainStackScreen<'HomeStack'>) {
  const t = useTranslate();
  const color = useColor();
  const background = useNavigationAddBackground();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator
      initialRouteName={route.params?.initialRoute ?? 'HomeScreen'}
      screenOptions={useStackDefaults()}
    >
      <Stack.Screen name="HomeScreen" component={BottomNav} options={hiddenHeader} />
      <Stack.Screen name="BrandSearch" component={screens.BrandSearch} options={hiddenHeader} />
      <Stack.Screen name="BrandProfile" component={screens.BrandProfile} options={blurred} />
      <Stack.Screen name="SearchbarCollection" component={screens.Searchbar} />
      <Stack.Screen name="Onboarding" component={screens.Onboarding} options={hiddenHeader} />
      <Stack.Screen
        name="OnboardingResultsScreen"
        component={screens.OnboardingResultsScreen}
        options={hiddenHeader}
      />
      <Stack.Screen
        name="OnboardingQuestions"
        component={screens.OnboardingQuestions}
        options={hiddenHeader}
      />
      <Stack.Screen
        name="OnboardingShelfScreen"
        component={screens.OnboardingShelfScreen}
        options={{ gestureEnabled: false, ...background }}
      />
      <Stack.Screen name="Searchbar" component={screens.Searchbar} options={hiddenHeader} />
      <Stack.Screen
        name="WalkthroughAllFeatures"
        component={screens.WalkthroughAllFeatures}
        options={hiddenHeader}
      />
      <Stack.Screen
        name="RoutineTemplatesList"
        component={screens.RoutineTemplatesList}
        options={{ title: t('routineTemplate.routineTemplate', { count: 4 }) }}
      />
      <Stack.Screen
        name="RoutineTemplate"
        component={screens.RoutineTemplate}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name="BulkProductAnalyzer"
        component={screens.BulkProductAnalyzer}
        options={{ title: t('shelfAnalyzer.title') }}
      />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen
          name="PersonalizeScreen"
          component={screens.PersonalizeScreen}
          options={{ headerTransparent: true, ...background }}
        />
        <Stack.Screen name="NoteScreen" component={screens.NoteScreen} />
        <Stack.Screen name="MoodSelectScreen" component={screens.MoodSelectScreen} />
        <Stack.Screen name="SkinRatingSelectScreen" component={screens.SkinRatingSelectScreen} />
        <Stack.Screen
          name="FAQScreen"
          component={screens.FAQScreen}
          options={navigationAddBackground(color('$backgroundDefault'))}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
