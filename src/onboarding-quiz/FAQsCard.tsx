import { useBlogLanguage } from '@/language/useBlogLanguage';
import { IconCard } from '@/design-system/cards/IconCard';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';
import { simpleClick } from '@/server-access/reporting/clicks';

interface FAQsCardProps {
  /** Opens the tour of all features. */
  goToFAQ: () => void;
  openWebView: (address: string) => void;
}

/** Two cards for users who need help: the frequent questions and the tour of all features. */
export function FAQsCard({ goToFAQ, openWebView }: FAQsCardProps) {
  const questions = `${settings.website}/blog/${useBlogLanguage()}?app=true&keywords=faq`;
  const card = { addRow: true, scheme: 'light', extraStyle: { marginHorizontal: 12 } } as const;
  return (
    <View gap="md">
      <IconCard
        {...card}
        icon="alert_question"
        variant="general"
        title="homepage.faq"
        subtitle="homepage.faqsSubtitle"
        onPress={() => {
          simpleClick('faqs_show');
          openWebView(questions);
        }}
      />
      <IconCard
        {...card}
        icon="show"
        variant="primary"
        title="homepage.faqsBtn"
        subtitle="homepage.faqs"
        onPress={goToFAQ}
      />
    </View>
  );
}
