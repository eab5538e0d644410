import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { openLink } from '@/platform/web-pages/openLink';
import { flagOf } from '@/product-knowledge/shopping/countries';

import type { BrandPageState } from '../brands/brandPage';
import { useCountryName } from '../queries';
import { words } from '../words';

/** The catalogue's facts about a brand, without those that are unknown. */
export function BrandDetails({ state }: { state: BrandPageState }) {
  const t = useTranslate();
  const color = useColor();
  const country = useCountryName(state.country_code);
  const crueltyFree: Record<string, string> = { yes: `${t('yes')} 💚`, no: `${t('no')} 💔` };
  const rows = [
    {
      field: 'origin',
      icon: 'location',
      value: country ? `${country} ${flagOf(state.country_code)}` : state.origin,
    },
    { field: 'count', icon: 'product', value: state.count },
    { field: 'cruelty_free', icon: 'heart', value: crueltyFree[state.cruelty_free ?? ''] },
    {
      field: 'cruelty_free_certificates',
      icon: 'folder',
      value: state.cruelty_free_certificates?.join(', '),
    },
    { field: 'producer', icon: 'stack', value: state.producer },
    { field: 'url', icon: 'web', value: state.url && t(words.link), address: state.url },
    {
      field: 'instagram',
      icon: 'instagram',
      value: state.instagram && t(words.link),
      address: state.instagram,
    },
  ] as const;
  const known = rows.filter(({ value }) => value);
  if (known.length === 0) return null;

  const line = { borderTopWidth: 1, borderTopColor: color('$outlineDefault') };
  return (
    <Card marginH="pagePad" paddingV="xs">
      {known.map(({ field, icon, value, ...row }, place) => {
        const label = t(`brandProfiles.${field}`);
        const address = 'address' in row ? row.address : null;
        return (
          <TouchableOpacity
            key={field}
            row
            wrap
            centerV
            gap="md"
            disabled={!address}
            {...(address && { role: 'link', 'aria-label': label, onPress: () => void openLink(address) })}
            style={[styles.row, place > 0 && line]}
          >
            <Icon name={icon} size={18} />
            <Text type="text80R" color="$textNeutral">
              {label}:
            </Text>
            <Text
              flex
              right
              type="text80M"
              color={address ? '$textPrimary' : '$textDefault'}
              underline={!!address}
              style={styles.value}
            >
              {value}
            </Text>
          </TouchableOpacity>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingVertical: 8, alignContent: 'center' },
  // Where enlarged texts leave a value no room beside its label, it goes below.
  value: { minWidth: textWidth(60) },
});
