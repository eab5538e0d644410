import { useMemo } from 'react';

import { useUserSkinType } from '@/account/userHooks';
import { BestForPreview } from '@/product-cards/BestForPreview';
import { PersonalSummary } from '@/product-cards/PersonalSummary';
import { ProductCardLarge } from '@/product-cards/ProductCardLarge';
import { SaveOrNavigate } from '@/product-cards/SaveOrNavigate';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { unpackBarcodeData, type EanSearchHit } from '@/product-match/unpackBarcodeData';
import type { CardMatch } from '@/product-match/useProductMatch';

interface ProductHitProps {
  hit: EanSearchHit;
  product: CatalogueProduct;
  match: CardMatch;
  onOpen: () => void;
}

/** A product of the catalogue, and what it would do for this user. */
export function ProductHit({ hit, product, match, onOpen }: ProductHitProps) {
  const skinType = useUserSkinType();
  const data = useMemo(() => unpackBarcodeData(hit, skinType, 'isHit'), [hit, skinType]);
  // Concerns on which products of its kind aren't judged have no score.
  const scores = match.skinConcernsMatch.positive_match.map((concern) => [
    concern,
    data.skinConcerns?.[concern] ?? 0,
  ]);
  return (
    <>
      <HitCard hit={hit} onOpen={onOpen} />
      <SaveOrNavigate product_details={product} navigateToProduct={onOpen} />
      <PersonalSummary skinType={data.skinTypeScore} efficiency={data.efficiency} processedProduct={match} />
      <BestForPreview mainConcernScores={Object.fromEntries(scores) as Record<string, number>} />
    </>
  );
}

/** The name, brand and picture of a scanned barcode. It can only be opened if the catalogue has the product. */
export function HitCard({ hit, onOpen }: { hit: EanSearchHit; onOpen?: () => void }) {
  const { image, brand, name, category } = unpackBarcodeData(hit, null, 'isHit');
  return (
    <ProductCardLarge
      image={image}
      brand={brand}
      name={name}
      product={null}
      main_group={category && `categories.${category}`}
      onPress={onOpen}
    />
  );
}
