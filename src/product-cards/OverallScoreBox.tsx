import { useTranslate } from '@/language/useTranslate';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { TextBold } from '@/design-system/components/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import type { PersonalMatchScore } from '@/product-knowledge/matchScore';
import { lightScoreColor } from '@/product-knowledge/scoreColors';

interface OverallScoreBoxProps {
  /** Missing for products outside face care: then there is nothing to show. */
  score?: PersonalMatchScore | null;
  textColor?: ColorToken;
  /** With it the box explains its level and can be pressed for more. */
  onPress?: () => void;
}

/** How well a product suits this user, in one line. */
export function OverallScoreBox({ score, textColor, onPress }: OverallScoreBoxProps) {
  const t = useTranslate();
  if (!score) return null;
  const bg = lightScoreColor(score.color);
  return (
    <Card center={!onPress} bg={bg} shadow={undefined} onPress={onPress}>
      <Text type="text40M" on={bg} center={!onPress} marginB={onPress ? 'sm' : 0}>
        {`${score.emoji} ${t('overallScore.its')}`}
        <Text type="text40BO" color={textColor} on={bg}>{`${score.score}%`}</Text>
        {` ${t('overallScore.match')}`}
      </Text>
      {onPress && !!score.text && <TextBold text={t(`overallScore.${score.text}`)} boldColor={textColor} />}
    </Card>
  );
}
