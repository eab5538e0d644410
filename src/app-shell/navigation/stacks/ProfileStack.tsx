import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';

import {
  closablePageGroup,
  closingGroup,
  floatingHeader,
  hiddenHeader,
  useBlurHeaderOptions,
  useStackDefaults,
} from '../headerOptions';
import type { ProfileStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ProfileStackParams>();

export function ProfileStack() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen name="Profile" component={screens.Profile} options={hiddenHeader} />
      <Stack.Screen
        name="RetakeTest"
        component={screens.RetakeTest}
        options={{ title: t('navbar.retakeTest') }}
      />
      <Stack.Screen
        name="Settings"
        component={screens.AppSettings}
        options={{ title: t('navbar.appSettings') }}
      />
      <Stack.Screen name="Chat" component={screens.Chat} options={{ title: t('navbar.chat') }} />
      <Stack.Screen name="Thread" component={screens.Thread} />
      <Stack.Screen
        name="NewMessage"
        component={screens.NewMessage}
        options={{ title: t('navbar.newMsg') }}
      />
      <Stack.Screen
        name="NotificationSettings"
        component={screens.NotificationSettings}
        options={{ title: t('navbar.notificationSettings') }}
      />
      <Stack.Screen
        name="FeedbackCard"
        component={screens.FeedbackCard}
        options={{ title: t('settingspage.rateUs') }}
      />
      <Stack.Screen
        name="FaceScanner"
        component={screens.FaceScanner}
        options={{ title: t('navbar.faceScanner') }}
      />
      <Stack.Screen
        name="FaceScannerResults"
        component={screens.FaceScannerResults}
        options={{ ...blurred, title: t('navbar.faceScannerResults') }}
      />
      <Stack.Screen
        name="FaceScannerComparison"
        component={screens.FaceScannerComparison}
        options={{ title: t('faceScanner.comparisonScan') }}
      />
      <Stack.Screen name="ShareApp" component={screens.ShareApp} options={{ title: t('shareApp.title') }} />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen name="FaceScannerInstructions" component={screens.FaceScannerInstructions} />
        <Stack.Screen name="FaceDetector" component={screens.FaceDetectorScreen} options={floatingHeader} />
        <Stack.Screen
          name="FaceScannerHistory"
          component={screens.FaceScannerHistory}
          options={floatingHeader}
        />
        <Stack.Screen name="MissionVelora" component={screens.MissionVelora} options={hiddenHeader} />
        <Stack.Screen
          name="FaceScannerDisclaimer"
          component={screens.FaceScannerDisclaimer}
          options={floatingHeader}
        />
      </Stack.Group>
      <Stack.Group screenOptions={closablePageGroup}>
        <Stack.Screen
          name="LifestyleChoicesScreen"
          component={screens.LifestyleChoicesScreen}
          options={floatingHeader}
        />
        <Stack.Screen name="SettingsScreen" component={screens.SettingsScreen} options={floatingHeader} />
        <Stack.Screen
          name="SkinConcernsScreen"
          component={screens.SkinConcernsScreen}
          options={floatingHeader}
        />
        <Stack.Screen name="PartialQuiz" component={screens.PartialQuiz} />
        <Stack.Screen name="IngredientSelection" component={screens.IngredientSelection} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
