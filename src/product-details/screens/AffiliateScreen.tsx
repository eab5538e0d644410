import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderTitle } from '@/routing/headerOptions';
import { useUserDetailsLocation } from '@/account/userHooks';
import { FooterFree } from '@/design-system/page/listFooters';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import type { AffiliateOffer } from '@/server-access/endpoints/products';
import { sendBuyNowLog } from '@/server-access/serverLogs';
import { openLink } from '@/platform/web-pages/openLink';

import { OfferRow } from '../parts/OfferRow';
import { useProductAffiliates } from '../queries';
import type { DetailsRoutes } from '../routes';
import { words } from '../words';

type AffiliateScreenProps = NativeStackScreenProps<DetailsRoutes['ExploreStack'], 'AffiliateScreen'>;

/** The shops that sell a product; each row opens the shop's page. */
export function AffiliateScreen({ navigation, route }: AffiliateScreenProps) {
  const { product_id } = route.params;
  const title = useTranslate()(words.whereToBuy);
  useHeaderTitle(title, navigation);
  const { isoCountryCode } = useUserDetailsLocation();
  const offers = useProductAffiliates(product_id, isoCountryCode);

  const visit = ({ price, currency, region, store_group, affiliate_link }: AffiliateOffer) => {
    void sendBuyNowLog({ price, currency, region, store_group, product_id });
    if (affiliate_link) void openLink(affiliate_link);
  };
  return (
    <Page hasList>
      <PagedList
        query={offers}
        keyOf={(_, index) => `${index}_store`}
        renderRow={(offer) => <OfferRow offer={offer} onPress={() => visit(offer)} />}
        skeleton={
          <View gap="md">
            {[0, 1, 2].map((row) => (
              <ListItemSkeleton key={row} imageSize={36} rounded />
            ))}
          </View>
        }
        empty={<FooterFree source="affiliates" footerCase="noLinks" />}
      />
    </Page>
  );
}
