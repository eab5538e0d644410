import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUserSkinType } from '@/account/userHooks';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Button } from '@/design-system/kit/Button';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { useGetScannedProducts, type ScanRow } from '@/product-scanning/productScans';
import { setScreen, simpleClick } from '@/server-access/reporting/clicks';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';
import { useGetSavedProductIDs } from '@/saved-products/queries';

import { ProductCard } from '../parts/ProductCard';

/** The scans that the user has saved, newest first. */
export function Scans() {
  const navigation = useNavigation();
  const t = useTranslate();
  const skinType = useUserSkinType();
  const scans = useGetScannedProducts();
  const savedIds = useGetSavedProductIDs(true);
  const onLists = useMemo(() => new Set(savedIds), [savedIds]);
  useEffect(() => setScreen('scans'), []);

  const renderRow = useCallback(
    (scan: ScanRow) => (
      <ProductCard
        isScan
        item={scan}
        userSkinType={skinType}
        onList={onLists.has(scan.id)}
        onPress={() =>
          navigation.navigate('ExploreStack', {
            screen: 'ProductDetails',
            params: { mode: 'scan', item: scan.product_details },
          })
        }
      />
    ),
    [navigation, skinType, onLists],
  );
  const startScan = () => {
    simpleClick('scans_fromTabs');
    navigation.navigate('ExploreStack', { screen: 'IngredientAnalyzer', params: {} });
  };
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button flex icon="plus" label={t('scanScreen.newScan')} onPress={startScan} />
        </ActionBar>
      }
    >
      <PagedList
        query={scans}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        empty={<EmptyCustomList type="scanList" />}
      />
    </Page>
  );
}
