import { formatPercent } from '@/language/numbers';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Avatar } from '@/design-system/kit/Avatar';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { QuizOption } from '@/server-access/endpoints/quizzes';

interface ResultRowProps {
  result: QuizOption;
  percentage?: string;
  /** Whether this is the user's own outcome. */
  isOutcome?: boolean;
}

/** An outcome of a quiz, with the share of users who got it. */
export function ResultRow({ result, percentage = '0', isOutcome }: ResultRowProps) {
  return (
    <View row centerV gap="lg" paddingV="md">
      {!!result.image_url && <Avatar size={36} source={result.image_url} />}
      <View flex gap="sm">
        <View row gap="md">
          <Text flex type="text80R" fontWeight={isOutcome ? 800 : 400}>
            {result.outcome}
            {isOutcome && ' ✅'}
          </Text>
          <Text type={isOutcome ? 'text80M' : 'text80R'} color={isOutcome ? '$textSuccess' : '$textNeutral'}>
            {formatPercent(percentage)}
          </Text>
        </View>
        <ProgressBar
          value={Math.floor(Number(percentage))}
          color={isOutcome ? '$iconSuccessLight' : '$outlineGeneral'}
        />
      </View>
    </View>
  );
}
