import { createNativeStackNavigator } from '@react-navigation/native-stack';

import {
  hiddenHeader,
  navigationGroupSettings,
  useNavigationAddBackground,
  useStackDefaults,
} from '../headerOptions';
import type { OnboardingStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<OnboardingStackParams>();

export function OnboardingNav() {
  const defaults = useStackDefaults();
  const background = useNavigationAddBackground();
  return (
    <Stack.Navigator screenOptions={(route) => ({ ...defaults(route), gestureEnabled: false })}>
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
      <Stack.Group
        screenOptions={({ navigation }) =>
          navigationGroupSettings({ goBack: navigation.goBack, addColor: background })
        }
      >
        <Stack.Screen name="OnboardingNextSteps" component={screens.NextSteps} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
