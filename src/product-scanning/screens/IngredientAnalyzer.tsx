import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useMemo, useState } from 'react';

import type { StackParams } from '@/routing/routes';
import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page } from '@/design-system/page/Page';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Spinner } from '@/design-system/loading/Spinner';
import { Button } from '@/design-system/kit/Button';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { Provider, useStore } from '../analyzerContext';
import { createAnalyzerStore } from '../analyzerStore';
import { AnalyzeButton } from '../parts/AnalyzeButton';
import { BoxIngredients } from '../parts/BoxIngredients';
import { ExtraInfoBox } from '../parts/ExtraInfoBox';
import { dayStartNow, useGetScanCount } from '../scanCount';

type AnalyzerProps = NativeStackScreenProps<StackParams['ExploreStack'], 'IngredientAnalyzer'>;

/** Turns the ingredient list of any product into its match with the user. */
export function IngredientAnalyzer({ navigation, route: { params } }: AnalyzerProps) {
  const t = useTranslate();
  const header = useMemo(
    () => ({
      headerRight: () => (
        <Button
          ghost
          icon="alert_question"
          aria-label={t('scanScreen.helpScreen.q1')}
          onPress={() => navigation.navigate('ProductScanHelp')}
        />
      ),
    }),
    [t, navigation],
  );
  useHeaderSettings(header, navigation);
  useWalkthroughOnFocus('ingredient_analyzer');

  // The store has the photo's data by now, so the megabytes are removed from the route's parameters.
  const hasPhotoData = params?.base64 !== undefined;
  useEffect(() => {
    if (hasPhotoData) navigation.setParams({ base64: undefined });
  }, [hasPhotoData, navigation]);

  // Old phones draw the screen first, so that the press is answered at once, and then its boxes.
  const hasPassed = useHasPassed(50);
  const isReady = hasPassed || (deviceInfo.deviceYearClass ?? 2020) >= 2020;

  const [dayStart] = useState(dayStartNow);
  const { data: scansToday } = useGetScanCount(dayStart);
  const isFirstScan = params?.fromOnboarding === true && scansToday === 0;
  useEffect(() => {
    if (isFirstScan) navigation.navigate('ProductScanHelp');
  }, [isFirstScan, navigation]);

  return (
    <Provider createStore={() => createAnalyzerStore(params)}>
      <Page
        keyboardShouldPersistTaps="handled"
        footer={<AnalyzeButton navigation={navigation} fromOnboarding={params?.fromOnboarding} />}
      >
        {isReady ? (
          <>
            <BoxIngredients />
            <SwirlSeparator height={50} />
            <ExtraInfoBox />
          </>
        ) : (
          <Spinner size="large" />
        )}
      </Page>
      <Loading />
    </Provider>
  );
}

/** The loader, which is mounted anew for each analysis, so that its steps begin with the first one. */
function Loading() {
  const loading = useStore((state) => state.loading);
  return loading && <LoaderScreenComponent loading mKey="ingredientAnalyzer" />;
}
