import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';

import { sheetGroup, useBlurHeaderOptions, useStackDefaults } from '../headerOptions';
import type { ProductListsStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ProductListsStackParams>();

const overContent = { headerShown: true, headerTransparent: Platform.OS === 'ios' };

export function ProductLists() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  const titled = (title: string) => ({ headerShown: true, title });
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen name="List" component={screens.ProductList} />
      <Stack.Screen
        name="AllLists"
        component={screens.ProductListsAll}
        options={titled(t('navbar.allLists'))}
      />
      <Stack.Screen
        name="SearchProductList"
        component={screens.SearchProductList}
        options={titled(t('navbar.searchProductList'))}
      />
      <Stack.Screen
        name="Compared"
        component={screens.SavedCompares}
        options={titled(t('navbar.comparedList'))}
      />
      <Stack.Screen
        name="CompatibilityMatch"
        component={screens.CompatibilityMatch}
        options={titled(t('navbar.compatibilityMatch'))}
      />
      <Stack.Screen
        name="CompatibilityMatchRoutine"
        component={screens.CompatibilityMatchRoutine}
        options={titled(t('navbar.compatibilityMatch'))}
      />
      <Stack.Screen
        name="ProductListEvaluation"
        component={screens.ProductListEvaluation}
        options={{ ...titled(t('navbar.evaluationList')), ...blurred }}
      />
      <Stack.Screen name="Scans" component={screens.Scans} options={{ title: t('scans') }} />
      <Stack.Screen
        name="StoreModeSavedLogs"
        component={screens.StoreModeSavedLogs}
        options={titled(t('storeMode.screenNameHistory'))}
      />
      <Stack.Screen
        name="SubmittedProducts"
        component={screens.SubmittedProducts}
        options={{ title: t('submitted') }}
      />
      <Stack.Screen
        name="ProductSearchHistory"
        component={screens.ProductSearchHistory}
        options={{ ...titled(t('productSearch.searchHistory')), headerTransparent: false }}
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
