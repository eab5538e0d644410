import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface NoHitProps {
  onScanIngredients: () => void;
  onAddToCatalog: () => void;
}

/** The catalogue doesn't know the product: its ingredients can be read, or the product added. */
export function NoHit({ onScanIngredients, onAddToCatalog }: NoHitProps) {
  const t = useTranslate();
  return (
    <View gap="lg" paddingV="lg" centerH>
      <Text type="text70R" center>
        {t('barcodeScreen.noData')}
      </Text>
      <Button
        fullWidth
        bg="$backgroundGeneralHeavy"
        icon="camera"
        label={t('barcodeScreen.scan')}
        onPress={onScanIngredients}
      />
      <Text type="text60M" color="$textPrimary" center heading={2} marginT="lg">
        {t('barcodeScreen.noDataShare')}
      </Text>
      <Text type="text80R" color="$textNeutral" center>
        {t('barcodeScreen.noDataBody')}
      </Text>
      <Button fullWidth outline icon="plus" label={t('barcodeScreen.noDataBtn')} onPress={onAddToCatalog} />
    </View>
  );
}
