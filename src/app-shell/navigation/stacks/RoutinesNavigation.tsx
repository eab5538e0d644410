import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useColor } from '@/design-system/colors/colorMode';

import { closingGroup, navigationAddBackground, useStackDefaults } from '../headerOptions';
import type { RoutinesStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<RoutinesStackParams>();

const shown = { headerShown: true };
const floating = { headerShown: true, headerTransparent: true, title: '' };
const clear = { ...floating, headerStyle: { backgroundColor: 'transparent' } };
const opaque = { headerShown: true, headerTransparent: false };

export function RoutinesNavigation() {
  const color = useColor();
  return (
    <Stack.Navigator initialRouteName="TodayScreen" screenOptions={useStackDefaults()}>
      <Stack.Screen name="TodayScreen" component={screens.TodayScreen} options={shown} />
      <Stack.Screen name="NewRoutine" component={screens.NewRoutine} options={shown} />
      <Stack.Screen
        name="RoutineBuilderStack"
        component={screens.RoutineBuilderStack}
        options={{ headerShown: true, title: 'Routine Builder' }}
      />
      <Stack.Screen name="TakeFacePhotoScreen" component={screens.TakeFacePhotoScreen} options={floating} />
      <Stack.Screen name="ComparePhotosScreen" component={screens.ComparePhotosScreen} options={clear} />
      <Stack.Screen name="TrackerCounter" component={screens.TrackerCounter} options={clear} />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen name="CalendarTrackerScreen" component={screens.CalendarTrackerScreen} />
        <Stack.Screen name="RoutineSchedulePreview" component={screens.RoutineSchedulePreview} />
        <Stack.Screen
          name="AddProductsScreen"
          component={screens.AddProductsScreen}
          options={{ headerShown: true, ...navigationAddBackground(color('$backgroundElevated')) }}
        />
        <Stack.Screen name="ProductDetails" component={screens.RoutineProductDetails} options={shown} />
        <Stack.Screen name="ReorderRoutineScreen" component={screens.ReorderRoutineScreen} options={shown} />
        <Stack.Screen name="RoutinePreviewScreen" component={screens.PreviewScreen} options={shown} />
        <Stack.Screen name="CompatibilityScreen" component={screens.CompatibilityScreen} options={shown} />
        <Stack.Screen
          name="RoutineSettings"
          component={screens.RoutineSettings}
          options={{ headerShown: true, headerTransparent: true }}
        />
        <Stack.Screen name="SingleTrackerScreen" component={screens.SingleTrackerScreen} options={opaque} />
        <Stack.Screen name="PhotosHistory" component={screens.PhotosHistory} options={opaque} />
        <Stack.Screen name="AddKelvraProducts" component={screens.AddKelvraProducts} options={opaque} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
