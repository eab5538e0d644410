import { formatPrice } from '@/language/numbers';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { AffiliateOffer } from '@/server-access/endpoints/products';

import { regionMark } from '../offers';

/** A shop's offer, with its region, price and amount. */
export function OfferRow({ offer, onPress }: { offer: AffiliateOffer; onPress: () => void }) {
  const { region, store_group, price, currency, amount } = offer;
  return (
    <Card row centerV gap="md" role="link" onPress={onPress} style={{ minHeight: 60 }}>
      <Text style={{ width: 36, fontSize: 24, lineHeight: 32 }}>{regionMark(region)}</Text>
      <Text flex type="text70M">
        {store_group}
      </Text>
      <View right>
        <Text type="text70M">
          {typeof price === 'number' ? formatPrice(price) : '👀'} {currency ?? '?'}
        </Text>
        {!!amount && (
          <Text type="text90L" color="$textNeutral">
            {amount}
          </Text>
        )}
      </View>
    </Card>
  );
}
