import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Picker } from '@/design-system/fields/Picker';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { useStoredString } from '@/platform/storage/storedValues';
import { useCurrencyCodeAndSign } from '@/product-cards/useCurrencyCodeAndSign';
import { exchangeRates } from '@/product-knowledge/shopping/exchangeRates';

const options = Object.keys(exchangeRates).map((code) => ({ value: code, label: code }));

/** Picks the currency for prices that are shown and typed in the app. */
export function CurrencyPicker() {
  const t = useTranslate();
  const [, store] = useStoredString('app.currency');
  const { determinedCurrencyCode: code } = useCurrencyCodeAndSign();
  return (
    <Picker
      value={code}
      onChange={store}
      items={options}
      title={t('currency')}
      search={t('search')}
      renderInput={({ open }) => (
        <TouchableOpacity
          row
          centerV
          gap="lg"
          paddingH="lg"
          aria-haspopup="dialog"
          onPress={open}
          style={{ minHeight: 50 }}
        >
          <Icon name="tag" size={18} color="$iconPrimaryLight" />
          <Text type="text70R" flex>
            {t('currency')}
          </Text>
          <Text type="text70M">{code}</Text>
        </TouchableOpacity>
      )}
    />
  );
}
