import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { WarningMark } from '@/product-cards/WarningMark';
import type { CompatibilityEntry } from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { IngredientInteraction } from '@/product-knowledge/ingredients/ingredientUsage';

import { useStore } from '../pairContext';

const shapes: Partial<Record<string, [tint: ColorToken, icon: IconName]>> = {
  positive: ['green30', 'heart'],
  negative: ['red30', 'bolt'],
};

/** The colour and picture of a kind of interaction. */
const getColorShape = (kind: string) => shapes[kind] ?? (['$iconNeutral', 'alert_question'] as const);

function KindIcon({ kind }: { kind: string }) {
  const [color, name] = getColorShape(kind);
  return <Icon name={name} color={color} />;
}

function PairProduct({ product }: { product: CompatibilityEntry }) {
  const { brand, name, image_thumbnail_link } = product;
  return (
    <View flex centerH gap="xs">
      <CacheImage
        source={image_thumbnail_link}
        contentFit="contain"
        style={{ width: 55, height: 55, borderRadius: 10 }}
      />
      <Text type="text90R" color="$textNeutral" center numberOfLines={1}>
        {brand}
      </Text>
      <Text type="text80M" center numberOfLines={2}>
        {name}
      </Text>
      <WarningMark center product={product} />
    </View>
  );
}

function Legend({ kind }: { kind: 'positive' | 'negative' | 'info' }) {
  const t = useTranslate();
  return (
    <View row gap="lg">
      <KindIcon kind={kind} />
      <Text flex type="text80R" color={kind === 'info' ? '$textNeutral' : '$textDefault'}>
        {t(`compatibility.interactionText.${kind}`)}
      </Text>
    </View>
  );
}

function Interaction({ ingredient_1, ingredient_2, interaction }: IngredientInteraction) {
  return (
    <View row centerV spread padding="lg" br="br30" bg={interaction === 'positive' ? '$green' : '$red'}>
      <Text type="text80M" numberOfLines={2} style={{ width: '43%' }}>
        {ingredient_1}
      </Text>
      <KindIcon kind={interaction} />
      <Text type="text80M" right numberOfLines={2} style={{ width: '43%' }}>
        {ingredient_2}
      </Text>
    </View>
  );
}

/** Why the two products of a cell go together, or don't. */
export function CompatibilityExplanation() {
  const t = useTranslate();
  const pair = useStore((state) => state.selected_pair);
  const resetModal = useStore((state) => state.resetModal);
  return (
    <SimpleModalFullScreen
      isOpen={!!pair}
      onClose={resetModal}
      header={t('navbar.compatibilityMatch')}
      bg="$backgroundGeneralLight"
      useSafeArea
    >
      {pair && (
        <ScrollView tabIndex={0} contentContainerStyle={{ gap: 12, padding: 12 }}>
          <Card row centerV gap="md">
            <PairProduct product={pair.product_data} />
            <Text aria-hidden>❌</Text>
            <PairProduct product={pair.other_data} />
          </Card>
          <Card gap="lg">
            <Legend kind="positive" />
            <Legend kind="negative" />
          </Card>
          <View paddingH="lg" paddingB="xs">
            <Legend kind="info" />
          </View>
          <View gap="xs">
            {pair.interaction_data ? (
              pair.interaction_data.interactions.map((interaction) => (
                <Interaction key={interaction.ingredient_1 + interaction.ingredient_2} {...interaction} />
              ))
            ) : (
              <Text center color="$textNeutral">
                -
              </Text>
            )}
          </View>
        </ScrollView>
      )}
    </SimpleModalFullScreen>
  );
}
