import { useNavigation } from '@react-navigation/native';

import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { View } from '@/design-system/kit/View';
import { FeatureScrollSkeleton, IconCardSkeleton } from '@/design-system/skeletons/home';
import { simpleClick } from '@/server-access/reporting/clicks';

import { laterBlock } from './laterBlock';

const UserPrograms = laterBlock(1300, async () => (await import('./UserPrograms')).UserPrograms);
const FeatureScroll = laterBlock(
  1300,
  async () => (await import('./FeatureScroll')).FeatureScroll,
  <FeatureScrollSkeleton />,
);
const FAQsCard = laterBlock(
  1500,
  async () => (await import('@/onboarding-quiz/FAQsCard')).FAQsCard,
  <IconCardSkeleton />,
);
const FeedbackBox = laterBlock(
  1500,
  async () => (await import('./FeedbackBox')).FeedbackBox,
  <IconCardSkeleton />,
);
const FollowUs = laterBlock(800, async () => (await import('./FollowUs')).FollowUs, <IconCardSkeleton />);

/** The lower part of the home screen: programs, help, feedback and social media. */
export function LowerHome() {
  const { navigate } = useNavigation();
  const openWebView = (url: string) => navigate('WebViewScreen', { url });
  const showAllFeatures = () => {
    simpleClick('show_all_features');
    navigate('HomeStack', { screen: 'WalkthroughAllFeatures' });
  };
  const goToFeedback = () => {
    simpleClick('home_feedback');
    navigate('ProfileStack', { screen: 'FeedbackCard' });
  };
  return (
    <>
      <UserPrograms />
      <FeatureScroll />
      <SwirlSeparator height={50} />
      <View gap="md">
        <FAQsCard goToFAQ={showAllFeatures} openWebView={openWebView} />
        <FeedbackBox goToFeedback={goToFeedback} />
        <FollowUs openWebView={openWebView} />
      </View>
    </>
  );
}
