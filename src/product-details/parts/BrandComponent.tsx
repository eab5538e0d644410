import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { useDetailsRequest } from '../detailsRequest';
import { useGetBrand } from '../selectors';
import { BrandCheatsheet } from './BrandCheatsheet';

const look = { selfCenter: true, bg: '$violet', shadow: 'sh10' } as const;
// The brands of scans are typed by users and can be too long for the page.
const withinPage = { maxWidth: '100%' } as const;

/** The brand's name, which opens facts about the brand once these have loaded. */
export function BrandComponent() {
  const t = useTranslate();
  const { brand, brand_details } = useGetBrand();
  const { isPending } = useDetailsRequest();
  const sheet = useDisclose();
  const name = brand || brand_details?.brand || t('modals.brand');
  if (!brand_details && !isPending) {
    return (
      <View {...look} center br="br100" paddingH="lg" style={[withinPage, { minHeight: 36 }]}>
        <Text type="sm" fontWeight={500} numberOfLines={1}>
          {name}
        </Text>
      </View>
    );
  }
  return (
    <>
      <Button
        {...look}
        size="small"
        style={withinPage}
        label={name}
        icon={brand_details ? 'search' : undefined}
        iconSize={16}
        iconRight
        onPress={sheet.onOpen}
      />
      {brand_details && (
        <BrandCheatsheet isOpen={sheet.isOpen} onClose={sheet.onClose} brandDetails={brand_details} />
      )}
    </>
  );
}
