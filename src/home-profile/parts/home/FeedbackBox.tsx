import { IconCard } from '@/design-system/cards/IconCard';

export const FeedbackBox = ({ goToFeedback }: { goToFeedback: () => void }) => (
  <IconCard
    addRow
    scheme="light"
    variant="success"
    icon="star"
    title="settingspage.rateUs"
    subtitle="feedbackpage.q2"
    onPress={goToFeedback}
    extraStyle={{ marginHorizontal: 12 }}
  />
);
