import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { userDetails } from '@/account/userDetails';
import { Page } from '@/design-system/page/Page';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';

import { PersonalPages } from '../parts/pages/PersonalPages';
import { questionsFor } from '../personalQuestions';

/** Asks the questions about the user that the onboarding left unanswered. */
export function PersonalizeScreen() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  // Fixed at mount: removing an answered page would shift the pager during a swipe.
  const [routes] = useState(() =>
    questionsFor(userDetails.getState()).map((key, place, keys) => ({
      key,
      next: keys[place + 1],
      from_home: true,
      isLast: place === keys.length - 1,
      skipFn: navigation.goBack,
    })),
  );
  return (
    <Page isFixed>
      <View flex style={{ paddingBottom: bottom }}>
        <PersonalPages routes={routes} />
      </View>
    </Page>
  );
}
