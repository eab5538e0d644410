import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';

import { sheetGroup, useBlurHeaderOptions, useStackDefaults } from '../headerOptions';
import type { ProductListsStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ProductListsStackParams>();

const overContent = { headerTransparent: Platform.OS === 'ios' };

export function ProductLists() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen name="List" component={screens.ProductList} />
      <Stack.Screen
        name="AllLists"
        component={screens.ProductListsAll}
        options={{ title: t('navbar.allLists') }}
      />
      <Stack.Screen
        name="SearchProductList"
        component={screens.SearchProductList}
        options={{ title: t('navbar.searchProductList') }}
      />
      <Stack.Screen
        name="Compared"
        component={screens.SavedCompares}
        options={{ title: t('navbar.comparedList') }}
      />
      <Stack.Screen
        name="CompatibilityMatch"
        component={screens.CompatibilityMatch}
        options={{ title: t('navbar.compatibilityMatch') }}
      />
      <Stack.Screen
        name="CompatibilityMatchRoutine"
        component={screens.CompatibilityMatchRoutine}
        options={{ title: t('navbar.compatibilityMatch') }}
      />
      <Stack.Screen
        name="ProductListEvaluation"
        component={screens.ProductListEvaluation}
        options={{ ...blurred, title: t('navbar.evaluationList') }}
      />
      <Stack.Screen name="Scans" component={screens.Scans} options={{ title: t('scans') }} />
      <Stack.Screen
        name="StoreModeSavedLogs"
        component={screens.StoreModeSavedLogs}
        options={{ title: t('storeMode.screenNameHistory') }}
      />
      <Stack.Screen
        name="SubmittedProducts"
        component={screens.SubmittedProducts}
        options={{ title: t('submitted') }}
      />
      <Stack.Screen
        name="ProductSearchHistory"
        component={screens.ProductSearchHistory}
        options={{ title: t('productSearch.searchHistory') }}
      />
      <Stack.Group screenOptions={sheetGroup}>
        <Stack.Screen
          name="RoutineTimelineScreen"
          component={screens.RoutineTimelineScreen}
          options={overContent}
        />
        <Stack.Screen
          name="RoutineGoalsScreen"
          component={screens.RoutineGoalsScreen}
          options={overContent}
        />
        <Stack.Screen name="ReviewProduct" component={screens.ReviewProduct} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
