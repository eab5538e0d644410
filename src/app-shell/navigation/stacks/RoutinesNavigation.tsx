import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useColor } from '@/design-system/colors/colorMode';

import { closingGroup, floatingHeader, navigationAddBackground, useStackDefaults } from '../headerOptions';
import type { RoutinesStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<RoutinesStackParams>();

const clear = { ...floatingHeader, headerStyle: { backgroundColor: 'transparent' } };

export function RoutinesNavigation() {
  const color = useColor();
  return (
    <Stack.Navigator initialRouteName="TodayScreen" screenOptions={useStackDefaults()}>
      <Stack.Screen name="TodayScreen" component={screens.TodayScreen} />
      <Stack.Screen name="NewRoutine" component={screens.NewRoutine} />
      <Stack.Screen
        name="RoutineBuilderStack"
        component={screens.RoutineBuilderStack}
        options={{ title: 'Routine Builder' }}
      />
      <Stack.Screen
        name="TakeFacePhotoScreen"
        component={screens.TakeFacePhotoScreen}
        options={floatingHeader}
      />
      <Stack.Screen name="ComparePhotosScreen" component={screens.ComparePhotosScreen} options={clear} />
      <Stack.Screen name="TrackerCounter" component={screens.TrackerCounter} options={clear} />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen name="CalendarTrackerScreen" component={screens.CalendarTrackerScreen} />
        <Stack.Screen name="RoutineSchedulePreview" component={screens.RoutineSchedulePreview} />
        <Stack.Screen
          name="AddProductsScreen"
          component={screens.AddProductsScreen}
          options={navigationAddBackground(color('$backgroundElevated'))}
        />
        <Stack.Screen name="ProductDetails" component={screens.RoutineProductDetails} />
        <Stack.Screen name="ReorderRoutineScreen" component={screens.ReorderRoutineScreen} />
        <Stack.Screen name="RoutinePreviewScreen" component={screens.PreviewScreen} />
        <Stack.Screen name="CompatibilityScreen" component={screens.CompatibilityScreen} />
        <Stack.Screen name="RoutineSettings" component={screens.RoutineSettings} options={floatingHeader} />
        <Stack.Screen name="SingleTrackerScreen" component={screens.SingleTrackerScreen} />
        <Stack.Screen name="PhotosHistory" component={screens.PhotosHistory} />
        <Stack.Screen name="AddKelvraProducts" component={screens.AddKelvraProducts} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
