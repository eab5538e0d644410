import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView } from 'react-native';

import { useUserSkinType } from '@/account/userHooks';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { Spinner } from '@/design-system/loading/Spinner';
import { View } from '@/design-system/kit/View';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { unpackBarcodeData } from '@/product-match/unpackBarcodeData';
import { type CardScore, useMatchScore } from '@/product-match/useProductMatch';

import { BestForPreview } from './BestForPreview';
import { PersonalSummary } from './PersonalSummary';
import { ProductCardLarge } from './ProductCardLarge';
import { SaveOrNavigate } from './SaveOrNavigate';

interface ProductPreviewProps {
  /** The product to preview; missing while none is chosen. */
  item?: CatalogueProduct | null;
  isOpen: boolean;
  onClose: () => void;
}

/** Sums a product up for this user before its page is opened. */
export function ProductPreview({ item, isOpen, onClose }: ProductPreviewProps) {
  const navigation = useNavigation();
  const open = (product: CatalogueProduct) => {
    // The page takes the place of the screen that showed the preview.
    if (navigation.canGoBack()) navigation.goBack();
    onClose();
    navigation.navigate('ExploreStack', { screen: 'ProductDetails', params: { item: product } });
  };
  return (
    <SimpleModalNoScrollNoHeaderAdjustable isOpen={isOpen} onClose={onClose} label={item?.name ?? undefined}>
      {item ? (
        <PreviewContent item={item} onOpen={() => open(item)} />
      ) : (
        <View center style={{ height: 250 }}>
          <Spinner size="large" />
        </View>
      )}
    </SimpleModalNoScrollNoHeaderAdjustable>
  );
}

function PreviewContent({ item, onOpen }: { item: CatalogueProduct; onOpen: () => void }) {
  const skinType = useUserSkinType() ?? 'normal';
  const scoreOf = useMatchScore();
  const data = useMemo(() => unpackBarcodeData(item, skinType, scoreOf), [item, skinType, scoreOf]);
  return (
    <ScrollView tabIndex={0}>
      <View paddingH="pagePad" paddingT="pagePad" gap="xl">
        <ProductCardLarge
          image={data.image}
          brand={data.brand}
          name={data.name}
          product={null}
          main_group={data.category && `categories.${data.category}`}
          onPress={onOpen}
        />
        <SaveOrNavigate product_details={item} navigateToProduct={onOpen} />
        <PersonalSummary
          skinType={data.skinTypeScore}
          efficiency={data.efficiency}
          processedProduct={{ overallScore: data.overAllScore as CardScore | null }}
        />
        <BestForPreview outline mainConcernScores={data.skinConcerns} />
      </View>
    </ScrollView>
  );
}
