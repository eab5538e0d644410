import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { createSimpleAlertFn } from '@/design-system/components/createSimpleAlertFn';

import { hiddenHeader, sheetGroup, useBlurHeaderOptions, useStackDefaults } from '../headerOptions';
import { CloseIconBtn } from '../parts/CloseIconBtn';
import type { ExploreStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ExploreStackParams>();

/** What was entered for a submission is lost when it is left: asks first. */
const leaveSubmission = (goBack: () => void) => () =>
  createSimpleAlertFn('globalModals.addProductToDbNavBack', goBack);

export function ExploreNav() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen name="ExplorePage" component={screens.ExplorePage} options={hiddenHeader} />
      <Stack.Screen
        name="UniversalScanner"
        component={screens.UniversalScanner}
        options={{ title: t('homeShortcuts.scan') }}
      />
      <Stack.Screen
        name="RetakeTest"
        component={screens.RetakeTest}
        options={{ title: t('navbar.retakeTest') }}
      />
      <Stack.Screen
        name="ProductDetails"
        component={screens.ProductDetailsNav}
        // A notification about another product opens it above this one, not in its place.
        getId={({ params }) => `${params?.mode === 'scan' ? 'scan' : 'product'} ${params?.item?.id}`}
        options={blurred}
      />
      <Stack.Screen name="Compare" component={screens.Compare} options={{ title: t('navbar.compare') }} />
      <Stack.Screen
        name="CompareSlide"
        component={screens.CompareSlide}
        options={{ title: t('navbar.recentCompare') }}
      />
      <Stack.Screen
        name="ReviewsSlide"
        component={screens.ReviewsSlide}
        options={{ title: t('navbar.recentReview') }}
      />
      <Stack.Screen
        name="IngredientAnalyzer"
        component={screens.IngredientAnalyzer}
        options={{ title: t('scanScreen.mainTitle') }}
      />
      <Stack.Screen
        name="AddProductToDB"
        component={screens.AddProductNav}
        options={({ navigation }) => ({
          headerBackVisible: false,
          headerLeft: () => null,
          headerRight: () => CloseIconBtn({ goBack: leaveSubmission(navigation.goBack) }),
        })}
      />
      <Stack.Screen name="ReviewProduct" component={screens.ReviewProduct} />
      <Stack.Group screenOptions={sheetGroup}>
        <Stack.Screen name="ScoreExplanation" component={screens.ScoreExplanation} />
        <Stack.Screen name="ProductScanHelp" component={screens.ProductScanHelp} />
        <Stack.Screen name="PreviewPhotosScreen" component={screens.PreviewPhotosScreen} />
        <Stack.Screen name="ReviewsScreen" component={screens.ReviewsScreen} />
        <Stack.Screen name="IngredientsScreen" component={screens.IngredientsScreen} />
        <Stack.Screen name="AffiliateScreen" component={screens.AffiliateScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
