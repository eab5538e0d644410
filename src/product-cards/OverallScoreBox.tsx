import { useTranslate } from '@/language/useTranslate';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { TextBold } from '@/design-system/texts/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { lightScoreColor } from '@/product-knowledge/match/scoreColors';
import { isSerious } from '@/product-knowledge/productWarning';
import type { CardScore } from '@/product-match/useProductMatch';

import { itsA } from './itsA';
import { words } from './words';

interface OverallScoreBoxProps {
  /** The product's match with the user. Products outside face care have none, and no box. */
  score?: CardScore | null;
  textColor?: ColorToken;
  /** What speaks against the product, shown in place of the words for its score. */
  objection?: string;
  /** With this function the box also describes the score, and can be pressed for more. */
  onPress?: () => void;
}

/** How well a product suits this user, in one line. */
export function OverallScoreBox({ score, textColor, objection, onPress }: OverallScoreBoxProps) {
  const t = useTranslate();
  if (!score) return null;
  const warning = score.warning && t(words.warnings[score.warning]);
  const isMild = score.warning && !isSerious(score.warning);
  if (score.score === undefined)
    return <SemanticBox type={isMild ? 'white' : 'error'} mx={0} message={warning} />;
  const against = objection ?? (warning && `**${warning}**`);
  const bg = against ? '$backgroundDefaultLight' : lightScoreColor(score.color);
  return (
    <Card center={!onPress} bg={bg} shadow={undefined} onPress={onPress}>
      <Text type="text40M" on={bg} center={!onPress} marginB={onPress ? 'sm' : 0}>
        {against ? itsA(score.score, t) : `${score.emoji} ${itsA(score.score, t)}`}
        <Text type="text40BO" color={against ? undefined : textColor} on={bg}>{`${score.score}%`}</Text>
        {` ${t('overallScore.match')}`}
      </Text>
      {(against || (onPress && score.text)) && (
        <TextBold
          text={against ?? t(`overallScore.${score.text}`)}
          boldColor={against ? (isMild ? '$textNeutral' : '$textDanger') : textColor}
        />
      )}
    </Card>
  );
}
