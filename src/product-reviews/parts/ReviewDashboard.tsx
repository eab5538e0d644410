import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { formatNumber, formatPercent } from '@/language/numbers';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Card } from '@/design-system/kit/Card';
import { StarRating } from '@/design-system/fields/StarRating';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ReviewGroup } from '@/server-access/endpoints/reviews';

import { reviewAnswersOf, reviewStepOf } from '../reviewSteps';
import { summariesOf, type CountSummary, type ShareSummary } from '../reviewSummary';

function BasedOn({ count }: { count: number }) {
  const t = useTranslate();
  return (
    <Text type="text90R" italic right color="$textNeutral">
      {t('slide4.basedOn', { count })}
    </Text>
  );
}

/** A card with the share of reviewers who agree with a statement. */
function ShareCard({ question, share }: ShareSummary) {
  const t = useTranslate();
  return (
    <Card centerH gap="md" paddingH="md" style={styles.third}>
      <Text type="text50M" scale>
        {formatPercent(share * 100)}
      </Text>
      <View style={styles.share}>
        <ProgressBar value={share * 100} color="$iconGeneral" />
      </View>
      <Text type="text90R" italic center color="$textNeutralHeavy">
        {t(`reviewQuestions.${question}`)}
      </Text>
    </Card>
  );
}

/** A card with the answers to a question, the most frequent first. */
function CountCard({ question, isWide, answers, total }: CountSummary) {
  const t = useTranslate();
  const texts = reviewAnswersOf(reviewStepOf(question)!, t);
  return (
    <Card gap="lg" padding="lg" style={isWide ? styles.whole : styles.half}>
      <Text type={isWide ? 'text65M' : 'text70M'} lineHeight={20} heading={2}>
        {t(`reviewQuestions.${question}`)}
      </Text>
      <View gap="lg" flex>
        {answers.map(({ position, count }) => (
          <View key={position} gap="sm">
            <View row gap="md">
              <Text flex type="text80R" numberOfLines={1}>
                {texts[position]}
              </Text>
              <Text type="text80M" color="$textNeutralHeavy">{`(${count})`}</Text>
            </View>
            <ProgressBar value={(count * 100) / total} color="$iconGeneral" />
          </View>
        ))}
      </View>
      <BasedOn count={total} />
    </Card>
  );
}

/** What a group of reviewers says of a product. */
export function ReviewDashboard({ reviews }: { reviews: ReviewGroup }) {
  const { reviewCount, overall } = reviews;
  return (
    <>
      {reviewCount > 0 && !!overall && (
        <Card gap="md" padding="lg" marginH="pagePad" br="br60">
          <View row center wrap gap="lg">
            <StarRating value={overall} size={45} />
            <Text type="text40BO">
              {formatNumber(overall)}
              <Text type="text65M" color="$textNeutral">
                /5
              </Text>
            </Text>
          </View>
          <BasedOn count={reviewCount} />
        </Card>
      )}
      <View row wrap marginH="pagePad" style={styles.cards}>
        {summariesOf(reviews).map((summary) =>
          'share' in summary ? (
            <ShareCard key={summary.question} {...summary} />
          ) : (
            <CountCard key={summary.question} {...summary} />
          ),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { rowGap: 8, columnGap: '2%', justifyContent: 'center' },
  third: { width: '32%' },
  half: { width: '49%' },
  whole: { width: '100%' },
  share: { width: '80%' },
});
