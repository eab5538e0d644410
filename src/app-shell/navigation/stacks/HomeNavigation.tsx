import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';

import { BottomNav } from '../BottomNav';
import {
  closingGroup,
  navigationAddBackground,
  useBlurHeaderOptions,
  useNavigationAddBackground,
  useStackDefaults,
} from '../headerOptions';
import type { HomeStackParams, MainStackScreen } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<HomeStackParams>();

const hidden = { headerShown: false };
const opaque = { headerShown: true, headerTransparent: false };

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
      <Stack.Screen name="HomeScreen" component={BottomNav} options={hidden} />
      <Stack.Screen name="BrandSearch" component={screens.BrandSearch} options={hidden} />
      <Stack.Screen name="BrandProfile" component={screens.BrandProfile} options={blurred} />
      <Stack.Screen name="SearchbarCollection" component={screens.Searchbar} />
      <Stack.Screen name="Onboarding" component={screens.Onboarding} options={hidden} />
      <Stack.Screen
        name="OnboardingResultsScreen"
        component={screens.OnboardingResultsScreen}
        options={hidden}
      />
      <Stack.Screen name="OnboardingQuestions" component={screens.OnboardingQuestions} options={hidden} />
      <Stack.Screen
        name="OnboardingShelfScreen"
        component={screens.OnboardingShelfScreen}
        options={{ headerShown: true, gestureEnabled: false, title: '', ...background }}
      />
      <Stack.Screen name="Searchbar" component={screens.Searchbar} options={hidden} />
      <Stack.Screen
        name="WalkthroughAllFeatures"
        component={screens.WalkthroughAllFeatures}
        options={{ headerShown: false, headerTransparent: true }}
      />
      <Stack.Screen
        name="RoutineTemplatesList"
        component={screens.RoutineTemplatesList}
        options={{ ...opaque, title: t('routineTemplate.routineTemplate', { count: 4 }) }}
      />
      <Stack.Screen
        name="RoutineTemplate"
        component={screens.RoutineTemplate}
        options={{ ...opaque, title: '', gestureEnabled: false }}
      />
      <Stack.Screen
        name="BulkProductAnalyzer"
        component={screens.BulkProductAnalyzer}
        options={{ ...opaque, title: t('shelfAnalyzer.title') }}
      />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen
          name="PersonalizeScreen"
          component={screens.PersonalizeScreen}
          options={{ headerShown: true, headerTransparent: true, ...background }}
        />
        <Stack.Screen name="NoteScreen" component={screens.NoteScreen} options={opaque} />
        <Stack.Screen name="MoodSelectScreen" component={screens.MoodSelectScreen} options={opaque} />
        <Stack.Screen
          name="SkinRatingSelectScreen"
          component={screens.SkinRatingSelectScreen}
          options={opaque}
        />
        <Stack.Screen
          name="FAQScreen"
          component={screens.FAQScreen}
          options={{ ...opaque, ...navigationAddBackground(color('$backgroundDefault')) }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
