import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { textSize } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';
import { scorePercent } from '@/product-knowledge/match/scorePercent';
import type { CardMatch } from '@/product-match/useProductMatch';

import { OverallScoreBox } from './OverallScoreBox';

interface PersonalSummaryProps {
  /** How well the product does for the user's skin type, from 0 to 1. */
  skinType?: number | null;
  efficiency?: number | null;
  processedProduct?: Partial<CardMatch> | null;
}

const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0);

/** What a product would do for this user, in figures. */
export function PersonalSummary({ skinType, efficiency, processedProduct }: PersonalSummaryProps) {
  const t = useTranslate();
  const { skinConcernsMatch, routineGoals, overallScore } = processedProduct ?? {};
  const concernsAddressed = lengthOf(skinConcernsMatch?.positive_match);
  const concernsAtRisk = lengthOf(skinConcernsMatch?.negative_match);
  const goals =
    lengthOf(routineGoals?.must_have_goals_satisfaction) +
    lengthOf(routineGoals?.nice_to_have_goals_satisfaction);
  const match = (
    <OverallScoreBox
      score={overallScore}
      textColor={overallScore?.warning ? undefined : overallScore?.new_color}
    />
  );
  // Without scores only the match is shown, because it can still have a warning.
  if (!skinType) return match;
  return (
    <View gap="sm">
      {match}
      <View row gap="md">
        <ScoreBox main_score={skinType} label_text={t('skinType')} />
        <ScoreBox main_score={efficiency} label_text={t('efficiency')} />
      </View>
      <View row wrap gap="sm">
        <CountBox
          count={concernsAddressed}
          label_text={t('results.positiveConcernsBox', { count: concernsAddressed })}
          positive={concernsAddressed > 0}
        />
        <CountBox
          count={concernsAtRisk}
          label_text={t('results.negativeConcernsBox', { count: concernsAtRisk })}
          positive={concernsAtRisk === 0}
        />
        <CountBox
          count={goals}
          label_text={t('results.routineGoalsBox', { count: goals })}
          positive={goals > 0}
        />
      </View>
    </View>
  );
}

const scoreColor = (score: number) =>
  score >= 0.6 ? '$textSuccess' : score < 0.3 ? '$textDanger' : '$textNeutral';

function ScoreBox({ main_score, label_text }: { main_score?: number | null; label_text: string }) {
  const score = main_score ?? 0;
  return (
    <View flex row spread centerV gap="sm" padding="md" br="br40" bg="$backgroundNeutral">
      <Text type="text90R" capitalize shrink>
        {label_text}
      </Text>
      <Text type="text80BO" color={scoreColor(score)} on="$backgroundNeutral">
        {formatPercent(scorePercent(score))}
      </Text>
    </View>
  );
}

interface CountBoxProps {
  count: number;
  label_text: string;
  positive: boolean;
}

function CountBox({ count, label_text, positive }: CountBoxProps) {
  return (
    <View row spread centerV gap="sm" padding="md" br="br40" bg="$backgroundNeutral" style={{ flexGrow: 1 }}>
      <Text type="text90R" lowercase on="$backgroundNeutral">
        <Text
          color={count > 0 ? '$textSuccess' : '$textNeutral'}
          on="$backgroundNeutral"
          style={{ fontFamily: 'Outfit-Bold', fontSize: textSize(14) }}
        >
          {count}
        </Text>
        {` ${label_text}`}
      </Text>
      <Icon
        group="icons.filled"
        name={positive ? 'success' : 'close'}
        color={positive ? '$textSuccess' : '$textDanger'}
      />
    </View>
  );
}
