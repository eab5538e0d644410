import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { MatchBadge, PriceBadge } from '@/product-cards/badges';
import { WarningText } from '@/product-cards/WarningMark';
import { isObjection } from '@/product-knowledge/productWarning';
import { useCardWarningOf } from '@/product-match/useProductMatch';
import type { FilterCheckResult } from '@/product-search/filters/validateProductByFilters';

import type { Candidate } from '../routineTemplateStore';
import type { StepJudgement } from '../templateSteps';

interface CountBoxProps {
  figure: string | number;
  label: string;
  isQuiet?: boolean;
}

/** A number with its label; marked as good unless it is 0. */
function CountBox({ figure, label, isQuiet }: CountBoxProps) {
  const isGood = !isQuiet && !['0', '0%'].includes(String(figure));
  return (
    <View row centerV gap="sm" bg="$overlayNeutral" br="br30" paddingH="md" paddingV="xs">
      <Text type="text80M" color={isGood ? '$textSuccess' : '$textNeutralHeavy'} on="$overlayNeutral">
        {figure}
      </Text>
      <Text flex lowercase type="text90R" color="$textNeutralHeavy" on="$overlayNeutral">
        {label}
      </Text>
      {isGood && <Icon group="icons.filled" name="success" size={16} color="$iconSuccess" />}
    </View>
  );
}

function reasonFor(field: string): string {
  if (field.includes('ingredient')) return 'ingredients';
  if (field === 'concerns') return 'skinConcerns';
  return field === 'skinType' || field === 'sub_group' ? field : 'scanScreen.q4';
}

/** Whether a product suits its step, and what it misses, each reason once. */
function Validity({ check: { valid, ...fields } }: { check: FilterCheckResult }) {
  const t = useTranslate();
  const result = valid ? 'valid' : 'invalid';
  const missed = Object.entries(fields).flatMap(([field, isMet]) => (isMet ? [] : [t(reasonFor(field))]));
  return (
    <SemanticBox mx={0} type={valid ? 'success' : 'error'} message={t(`routineTemplate.${result}`)}>
      <Text type="text90R" on={valid ? '$green' : '$red'}>
        {t(`routineTemplate.${result}_subtitle`)}
      </Text>
      {missed.length > 0 && (
        <Text type="text90M" on="$red">
          ❌ {[...new Set(missed)].join(' ❌ ')}
        </Text>
      )}
    </SemanticBox>
  );
}

interface TemplateProductCardProps {
  product: Candidate;
  judgement: StepJudgement;
  skinType: string;
  isSelected: boolean;
  onProductPress: () => void;
  /** Puts the product into its step, or takes it out. */
  onPick: () => void;
}

/** A product that could fill the step, and what it would do for the user. */
export function TemplateProductCard(props: TemplateProductCardProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const { product, judgement, skinType, isSelected } = props;
  const { overallScore, skinConcernsMatch, routineGoals, check } = judgement;
  const warning = useCardWarningOf()(product);
  const isOwn = Boolean(product.customGroup && !product.fromScroll);
  const isInvalid = isOwn && !check.valid;
  // Texts get a paler colour: at half opacity they could not be read.
  const ink = isInvalid ? '$textNeutral' : '$textDefault';
  // Screen readers tell the same buttons of neighbouring cards apart by the product's name.
  const named = (label: string) => ({ label, 'aria-label': `${label}: ${product.name}` });
  const { must_have_goals_satisfaction: needed, nice_to_have_goals_satisfaction: wished } = routineGoals;
  const goals = [needed, wished].flatMap((satisfied) => satisfied || []).length;
  const concerns = skinConcernsMatch.positive_match.length;
  return (
    <Card gap="lg" outline={isSelected ? '$outlinePrimary' : '$transparent'} style={{ width: w(65) }}>
      {isOwn && <Validity check={check} />}
      <View row gap="md" style={{ minHeight: 60 }}>
        <CacheImage
          source={product.image_thumbnail_link}
          contentFit="contain"
          style={[picture, isInvalid && { opacity: 0.5 }]}
        />
        <View flex>
          <Text type="text80M" color={ink} numberOfLines={1}>
            {product.brand || 'Brand'}
          </Text>
          <Text type="text80R" color={ink} numberOfLines={2}>
            {product.name}
          </Text>
          {isObjection(warning) && <WarningText warning={warning} />}
        </View>
        <View right gap="xs">
          <MatchBadge {...overallScore} warning={warning} />
          <PriceBadge priceEuro={product.price_euro_affiliates} />
        </View>
      </View>
      <View gap="xs">
        <CountBox isQuiet={isInvalid} figure={formatPercent(judgement.suitability)} label={t(skinType)} />
        <CountBox
          isQuiet={isInvalid}
          figure={concerns}
          label={t('results.positiveConcernsBox', { count: concerns })}
        />
        <CountBox isQuiet={isInvalid} figure={goals} label={t('results.routineGoalsBox', { count: goals })} />
      </View>
      <View row gap="md" style={{ marginTop: 'auto' }}>
        <Button
          flex
          outline
          size="small"
          {...named(t('seeDetails'))}
          onPress={props.onProductPress}
          style={tight}
        />
        <Button
          size="small"
          bg={isSelected ? '$backgroundDangerHeavy' : '$backgroundSuccessHeavy'}
          {...named(t(isSelected ? 'remove' : 'add'))}
          onPress={props.onPick}
        />
      </View>
    </Card>
  );
}

const picture = { width: 45, height: 45, borderRadius: 10 };
const tight = { paddingHorizontal: 8 };
