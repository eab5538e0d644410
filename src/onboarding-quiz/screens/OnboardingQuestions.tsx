import { Page } from '@/design-system/page/Page';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';

import { Tabs } from '../parts/Tabs';

export function OnboardingQuestions() {
  const { bottom } = useInsets();
  return (
    <Page hasSky isFixed>
      <View flex style={{ paddingBottom: bottom }}>
        <Tabs />
      </View>
    </Page>
  );
}
