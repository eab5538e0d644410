import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** A warning about an ingredient that matters to this user. */
export function WarningBox({ tVal }: { tVal: string }) {
  const t = useTranslate();
  const text = t(`bottomShelf.${tVal}`);
  return (
    <View row centerV gap="md" br="br40" padding="lg" bg="$red">
      <Icon name="alert_info" color="$textDanger" />
      <Text flex type="text80R" color="$textDanger" on="$red">
        {/* The texts about comedogenicity are only a level ("high"), so its name comes first. */}
        {tVal.startsWith('comedogenicity') ? `${t('bottomShelf.comedogenicity')}: ${text}` : text}
      </Text>
    </View>
  );
}
