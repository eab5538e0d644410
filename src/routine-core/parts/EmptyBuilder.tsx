import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';

interface EmptyBuilderProps {
  onPress: () => void;
}

export function EmptyBuilder({ onPress }: EmptyBuilderProps) {
  const t = useTranslate();
  return (
    <StateScreen
      picture="emptyProducts"
      title={t('builder.empty.normal.title')}
      subtitle={t('builder.empty.normal.subtitle')}
      buttonLabel={t('builder.empty.normal.cta')}
      onPress={onPress}
    />
  );
}

/** A routine of the Kelvra program whose products have not been taken over yet. */
export function EmptyKelvraBuilder({ onPress }: EmptyBuilderProps) {
  const t = useTranslate();
  return (
    <View>
      <StateScreen
        picture="emptyProducts"
        title={t('builder.empty.kelvra.title')}
        subtitle={t('builder.empty.kelvra.subtitle')}
        buttonLabel={t('builder.empty.kelvra.cta')}
        onPress={onPress}
      />
      <Button ghost selfCenter label={t('builder.empty.normal.cta')} onPress={onPress} />
    </View>
  );
}
