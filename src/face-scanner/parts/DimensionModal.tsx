import { ScrollView } from 'react-native';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { TextBold } from '@/design-system/texts/TextBold';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useCare } from '@/account/userHooks';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { adviceFor } from '@/product-search/searchCare';

/** The quiz's name for a dimension, which lacks the `dimension_` of the profile's fields. */
const shortName = (dimension: string) => dimension.replace(/^dimension_/, '');

/** The text key of a dimension's name. */
export const nameOfDimension = (dimension: string) => `dimension_${shortName(dimension)}`;

const inTheClouds = '😶‍🌫️';

export const emojiOfValue = (value = 'missing') => emojiMapper[value]?.emoji ?? inTheClouds;

interface DimensionModalProps {
  dimension: string;
  /** The value of the dimension; missing when it is unknown. */
  value?: string;
  onClose: () => void;
}

/** What a dimension's value means for the skin, and what to do about it. */
export function DimensionModal({ dimension, value, onClose }: DimensionModalProps) {
  const t = useTranslate();
  const care = useCare();
  const name = asTitle(t(nameOfDimension(dimension)));
  return (
    <SimpleModalNoScrollNoHeaderAdjustable isOpen label={name} onClose={onClose}>
      <ScrollView tabIndex={0} contentContainerStyle={{ padding: 24, paddingBottom: 12, gap: 24 }}>
        <View centerH gap="xs">
          <Text aria-hidden style={{ fontSize: 56, lineHeight: 72 }}>
            {emojiOfValue(value)}
          </Text>
          <Text type="text80M" color="$textNeutral" center>
            {`${name}:`}
          </Text>
          <Text type="text40BO" color="$textPrimary" center heading={2}>
            {asTitle(t(value ?? 'missing'))}
          </Text>
        </View>
        {value && (
          <TextBold
            thinBold
            lineHeight={24}
            text={adviceFor(t(`onboardingResults.${shortName(dimension)}.${value}`), care)}
          />
        )}
      </ScrollView>
    </SimpleModalNoScrollNoHeaderAdjustable>
  );
}
