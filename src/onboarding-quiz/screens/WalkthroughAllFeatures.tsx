import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { isTour } from '@/account/walkthroughTours';
import { useTranslate } from '@/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { Spinner } from '@/design-system/loading/Spinner';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useHasPassed } from '@/platform/clock/useHasPassed';
import { Walkthrough } from '@/tours/Walkthrough';

import type { OnboardingRoutes } from '../routes';

type Props = NativeStackScreenProps<OnboardingRoutes['HomeStack'], 'WalkthroughAllFeatures' | 'FAQScreen'>;

/** A tour of all of the app's features, or the tour that a link names. */
export function WalkthroughAllFeatures({ navigation, route }: Props) {
  const t = useTranslate();
  const { top } = useInsets();
  const { activeKey = '' } = route.params ?? {};
  // Rendering all slides at once would make the opening animation stutter.
  const isOpening = !useHasPassed(200);
  return (
    <View flex center bg="$backgroundNeutralIdle">
      {isOpening ? (
        <Spinner size="large" />
      ) : (
        <>
          <Walkthrough
            activeKey={isTour(activeKey) ? activeKey : 'all_slides'}
            handleDismiss={navigation.goBack}
          />
          <IconButtonOverlay
            iconName="close"
            aria-label={t('close')}
            onPressFn={navigation.goBack}
            extraStyle={{ position: 'absolute', top: top + 8, right: 14 }}
          />
        </>
      )}
    </View>
  );
}
