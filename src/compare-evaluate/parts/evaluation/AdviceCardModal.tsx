import { inSentence } from '@/language/texts';
import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { TextBold } from '@/design-system/texts/TextBold';
import { tones } from '@/design-system/colors/tones';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';

import { type AdviceCategory, type AdviceItem, goalsOf } from '../../generateAdvice';

interface AdviceCardModalProps {
  isOpen: boolean;
  onClose: () => void;
  advice: readonly AdviceItem[];
  navToProductSearch: (filters: SearchFiltersInput) => void;
}

const categories = ['must_have', 'nice_to_have'] as const;

/** Each piece of advice, and the search for products that follow it. */
export function AdviceCardModal({ isOpen, onClose, advice, navToProductSearch }: AdviceCardModalProps) {
  const t = useTranslate();
  const open = ({ filter }: AdviceItem) => {
    onClose();
    navToProductSearch(filter);
  };
  return (
    <SimpleModalFullScreen hasPage isOpen={isOpen} onClose={onClose} header={t('listEval.advice.title')}>
      <Page>
        {categories.map((category) => {
          const items = advice.filter((item) => item.category === category);
          return (
            <View key={category} gap="md" marginH="pagePad">
              <Text
                type="text60M"
                center
                color={category === 'must_have' ? '$textPrimary' : '$textNeutralHeavy'}
                heading={2}
              >
                {t(`listEval.advice.${category}_recommendations`)}
              </Text>
              {items.length === 0 && (
                <Text center color="$textNeutral">
                  {t('nothingToShow')}
                </Text>
              )}
              {items.map((item) => (
                <AdviceRow key={item.advice} item={item} onPress={() => open(item)} />
              ))}
            </View>
          );
        })}
      </Page>
    </SimpleModalFullScreen>
  );
}

const toneOf = { must_have: tones.primary, nice_to_have: tones.neutral } satisfies Record<
  AdviceCategory,
  object
>;

function AdviceRow({ item, onPress }: { item: AdviceItem; onPress: () => void }) {
  const t = useTranslate();
  const { ground, icon } = toneOf[item.category];
  const goals = goalsOf(item)
    .map((goal) => inSentence(t(goal)))
    .join(', ');
  return (
    <Card row centerV gap="lg" onPress={onPress}>
      <View flex gap="xs">
        <Text type="text70M">{t(item.label)}</Text>
        <TextBold thinBold fontSize={14} text={`${t('listEval.advice.iot')} **${goals}**`} />
      </View>
      <View center br="br40" bg={ground} style={{ width: 44, height: 44 }}>
        <Icon name="search" color={icon} />
      </View>
    </Card>
  );
}
