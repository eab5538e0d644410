import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { formatDateToFullTime } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import type { IconAsset } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { useCardWarningOf } from '@/product-match/useProductMatch';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';
import type { SubmittedProduct } from '@/server-access/endpoints/scans';
import { setScreen } from '@/server-access/reporting/clicks';

import type { AddProductParams } from '../addedProduct';
import { useGetAllSubmittedInfinite } from '../queries';

/** What the user gave to the catalogue, and what became of it. */
export function SubmittedProducts() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const submissions = useGetAllSubmittedInfinite();
  useEffect(() => setScreen('submitted'), []);
  const renderRow = useCallback(
    (submission: SubmittedProduct) => <SubmittedProductRow submission={submission} />,
    [],
  );
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button
            flex
            icon="plus"
            label={t('addScreen.btn')}
            onPress={() => navigate('ExploreStack', { screen: 'AddProductToDB', params: {} })}
          />
        </ActionBar>
      }
    >
      <PagedList
        query={submissions}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        empty={<EmptyCustomList type="pendingList" />}
      />
    </Page>
  );
}

interface Status {
  text: 'pendingVer' | 'accepted' | 'rejected';
  color: ColorToken;
  icon: IconAsset;
}

function statusOf({ publishedAt, accepted }: SubmittedProduct): Status {
  if (!publishedAt) return { text: 'pendingVer', color: '$textDangerLight', icon: { name: 'time' } };
  return accepted
    ? { text: 'accepted', color: '$textSuccess', icon: { group: 'icons.filled', name: 'success' } }
    : { text: 'rejected', color: '$textDangerLight', icon: { group: 'icons.filled', name: 'close' } };
}

const frontOf = ({ frontPhotoUrl, frontPhoto }: SubmittedProduct) => frontPhotoUrl ?? frontPhoto?.url ?? null;

/** A submitted product, which a press opens, and below it the state of its submission. */
function SubmittedProductRow({ submission }: { submission: SubmittedProduct }) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const { name, brand, createdAt, accepted, message, product_id, product_filter } = submission;
  const { text, color, icon } = statusOf(submission);
  const warning = useCardWarningOf()(product_filter);

  const open = () => {
    if (product_id && product_filter) {
      const params = { mode: 'getFull', item: product_filter } as const;
      navigate('ExploreStack', { screen: 'ProductDetails', params });
    } else showAlert((accepted === false && message) || t('submittedPending'));
  };
  const resubmitProduct = () => {
    const { id, price, category, consistency, country, ean, db_ean, brand_details, ingredients } = submission;
    const fields = { id, name, brand, price, category, consistency, country, ean, db_ean, brand_details };
    const itemProduct = {
      ...fields,
      ingredients,
      photoFront: frontOf(submission),
      photoBack: submission.backPhoto?.url ?? null,
    } as AddProductParams['itemProduct'];
    navigate('ExploreStack', { screen: 'AddProductToDB', params: { itemProduct } });
  };
  return (
    <Card hidden padding={0} br="br60">
      <ProductCardHorizontalNew
        disableMargin
        image={frontOf(submission)}
        brand={brand}
        name={name}
        overAllScore={warning && { warning }}
        generateIconRow={
          <Text type="text90R" italic color="$textNeutral" marginT="xs">
            {createdAt && t('submittedDate', { date: formatDateToFullTime(createdAt) })}
          </Text>
        }
        onPress={open}
      />
      <View bg="$outlineDefault" marginH="lg" style={{ height: 1 }} />
      <View row centerV gap="md" paddingH="lg" style={{ minHeight: 52 }}>
        <Icon {...icon} color={color} />
        <Text flex type="text80M" color={color}>
          {t(text)}
        </Text>
        {text !== 'accepted' && (
          <Button
            size="small"
            bg="$backgroundSuccessHeavy"
            label={t('addDirectly')}
            onPress={resubmitProduct}
          />
        )}
      </View>
    </Card>
  );
}
