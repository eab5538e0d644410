import Svg, { Path } from 'react-native-svg';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { readMonths, refusalOf, storedDate, type ExpiryDate } from '@/saved-products/expiry';
import type { ProductNotes } from '@/saved-products/saveNotes';

import { ExpirationDatePicker } from './ExpirationDatePicker';
import type { ChangeNotes } from './useEditedProduct';

interface ExpirationProps {
  product: ProductNotes;
  change: ChangeNotes;
}

/** How long a product keeps, as its pack says, and when it was opened. */
export function Expiration({ product, change }: ExpirationProps) {
  const t = useTranslate();
  const { pao } = product;
  const setDate = (type: ExpiryDate, date: string) => {
    const refusal = refusalOf(type, date);
    if (refusal) showAlert(t(refusal));
    else change({ [type]: storedDate(date) });
  };
  const setMonths = (text: string) => {
    const months = readMonths(text);
    if (months !== undefined) change({ pao: months, in_use: true });
  };
  return (
    <View gap="lg">
      {(['opening', 'expiration'] as const).map((type) => {
        const label = t(type === 'opening' ? 'openingDay' : 'expDay');
        const value = product[type];
        return (
          <View key={type} row centerV gap="lg">
            <FieldLabel label={label} isSet={!!value} />
            <ExpirationDatePicker
              type={type}
              label={label}
              value={value}
              onConfirm={(date) => setDate(type, date)}
            />
          </View>
        );
      })}
      <View row centerV gap="lg">
        <FieldLabel label={t('pao')} hint={t('paoExp')} isSet={Number(pao) > 0} />
        <JarSymbol />
        <View style={{ width: 64 }}>
          <TextField
            aria-label={t('pao')}
            placeholder="PAO"
            inputMode="numeric"
            maxLength={3}
            selectTextOnFocus
            value={pao == null ? '' : String(pao)}
            onChangeText={setMonths}
            fieldStyle={{ paddingHorizontal: 6 }}
            style={{ textAlign: 'center' }}
          />
        </View>
      </View>
    </View>
  );
}

/** A field's name, ticked off once it is filled in. */
function FieldLabel({ label, hint, isSet }: { label: string; hint?: string; isSet: boolean }) {
  return (
    <View flex>
      <View row centerV gap="sm">
        {isSet && <Icon group="icons.filled" name="success" size={16} color="$iconSuccess" />}
        <Text type="text80M" shrink>
          {label}
        </Text>
      </View>
      {!!hint && (
        <Text type="text90R" color="$textNeutral">
          {hint}
        </Text>
      )}
    </View>
  );
}

/** The open jar that packs carry beside their number of months. */
function JarSymbol() {
  const ink = useColor()('$textNeutral');
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" stroke={ink} strokeWidth={1.6} aria-hidden>
      <Path d="M4 9h16v10a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM3 9h18M4.500 6l14.500-3.500.8 3L5.300 9" />
    </Svg>
  );
}
