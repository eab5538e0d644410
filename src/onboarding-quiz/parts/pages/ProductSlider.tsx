import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { disabledInPlace } from '@/design-system/kit/disabledInPlace';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

const most = 16;

/** Emojis for the number of products. The first one applies whose limit is above that number. */
const productCountEmojis = [
  [3, '🥚'],
  [6, '🐣'],
  [9, '🐥'],
  [13, '🦚'],
] as const;

interface ProductSliderProps {
  routineSize: number | null;
  setRoutineSize: (size: number) => void;
}

/** Asks how many products the user has, with buttons for more and fewer. */
export function ProductSlider({ routineSize, setRoutineSize }: ProductSliderProps) {
  const t = useTranslate();
  const size = routineSize ?? 0;
  return (
    <View flex center gap="2xl">
      <DisplayProductCount numberOfProd={routineSize} />
      <View row centerV gap="lg">
        <Button
          outline
          icon="minus"
          aria-label={t('controls.fewer')}
          {...disabledInPlace(size === 0)}
          onPress={() => setRoutineSize(size - 1)}
        />
        <Text type="text40BO" center aria-live="polite" style={{ minWidth: 64 }}>
          {size}
        </Text>
        <Button
          outline
          icon="plus"
          aria-label={t('controls.more')}
          {...disabledInPlace(size === most)}
          onPress={() => setRoutineSize(size + 1)}
        />
      </View>
    </View>
  );
}

function DisplayProductCount({ numberOfProd }: { numberOfProd: number | null }) {
  const t = useTranslate();
  const emoji = productCountEmojis.find(([limit]) => (numberOfProd ?? 0) < limit)?.[1] ?? '🦄';
  const text =
    numberOfProd === null
      ? `**${t('extendedOnboarding.productCountSelect')}**`
      : t('extendedOnboarding.productCountValue', {
          value: numberOfProd === most ? `${most - 1}+` : numberOfProd,
          count: numberOfProd,
        });
  return (
    <View centerH gap="md">
      <Text type="heading_xl" style={{ fontSize: 72, lineHeight: 88 }}>
        {emoji}
      </Text>
      <TextBold fontSize={22} lineHeight={28} textAlign="center" text={text} />
    </View>
  );
}
