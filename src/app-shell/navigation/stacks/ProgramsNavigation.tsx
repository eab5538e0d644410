import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { navigationHeaderSettings } from '@/design-system/components/navigationHeaderSettings';

import { closingGroup, useNavigationAddBackground } from '../headerOptions';
import type { ProgramsStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ProgramsStackParams>();

export function ProgramsNavigation() {
  const t = useTranslate();
  const background = useNavigationAddBackground();
  return (
    <Stack.Navigator
      initialRouteName="TrackerDashboard"
      screenOptions={({ navigation }) => navigationHeaderSettings(navigation.goBack)}
    >
      <Stack.Screen
        name="ProgramsScreen"
        component={screens.ProgramsScreen}
        options={{ title: 'Kelvra', headerTransparent: true }}
      />
      <Stack.Screen
        name="CalibrationEvaluation"
        component={screens.CalibrationEvaluation}
        options={{ title: 'Summary' }}
      />
      <Stack.Screen
        name="TrackerDashboard"
        component={screens.TrackerDashboard}
        options={{ title: 'Dashboard' }}
      />
      <Stack.Screen name="PhotoDiary" component={screens.PhotoDiary} options={{ title: 'Photos' }} />
      <Stack.Screen
        name="ProgramInProgress"
        component={screens.ProgramInProgress}
        options={{ title: 'Sessions' }}
      />
      <Stack.Screen
        name="ProgramLesson"
        component={screens.ProgramLesson}
        options={{ title: t('navbar.programs_lesson') }}
      />
      <Stack.Screen name="ProgramLessonFaq" component={screens.FAQ} options={{ title: 'FAQ' }} />
      <Stack.Screen
        name="ProgramLessonCheatsheet"
        component={screens.ProgramLessonCheatsheet}
        options={{ title: 'Actives Cheatsheet' }}
      />
      <Stack.Screen
        name="SimpleProgramPage"
        component={screens.SimpleProgramPage}
        options={{ gestureEnabled: false, ...background }}
      />
      <Stack.Group screenOptions={(route) => ({ ...closingGroup(route), ...background })}>
        <Stack.Screen name="LogPhaseScreen" component={screens.LogPhaseScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
