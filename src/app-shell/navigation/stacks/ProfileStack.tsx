import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';

import { closablePageGroup, closingGroup, useBlurHeaderOptions, useStackDefaults } from '../headerOptions';
import type { ProfileStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ProfileStackParams>();

const floating = { headerShown: true, headerTransparent: true };
const opaque = { headerShown: true, headerTransparent: false };
const hidden = { headerShown: false, headerTransparent: true };

export function ProfileStack() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen name="Profile" component={screens.Profile} options={hidden} />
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
      <Stack.Screen name="Thread" component={screens.Thread} options={{ title: '' }} />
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
        <Stack.Screen
          name="FaceScannerInstructions"
          component={screens.FaceScannerInstructions}
          options={opaque}
        />
        <Stack.Screen name="FaceDetector" component={screens.FaceDetectorScreen} options={floating} />
        <Stack.Screen name="FaceScannerHistory" component={screens.FaceScannerHistory} options={floating} />
        <Stack.Screen name="MissionVelora" component={screens.MissionVelora} options={hidden} />
        <Stack.Screen
          name="FaceScannerDisclaimer"
          component={screens.FaceScannerDisclaimer}
          options={floating}
        />
      </Stack.Group>
      <Stack.Group screenOptions={closablePageGroup}>
        <Stack.Screen
          name="LifestyleChoicesScreen"
          component={screens.LifestyleChoicesScreen}
          options={floating}
        />
        <Stack.Screen name="SettingsScreen" component={screens.SettingsScreen} options={floating} />
        <Stack.Screen name="SkinConcernsScreen" component={screens.SkinConcernsScreen} options={floating} />
        <Stack.Screen name="PartialQuiz" component={screens.PartialQuiz} options={opaque} />
        <Stack.Screen name="IngredientSelection" component={screens.IngredientSelection} options={opaque} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
