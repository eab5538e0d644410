import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Loaded } from '@/design-system/loading/Loaded';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { Spinner } from '@/design-system/loading/Spinner';
import { View } from '@/design-system/kit/View';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import type { EanSearchHit } from '@/product-match/unpackBarcodeData';
import { type CardScore, useProductMatch } from '@/product-match/useProductMatch';

import { useHandleBarcode, type BarcodeResult } from '../barcodeQuery';
import { NoHit } from './NoHit';
import { HitCard, ProductHit } from './ProductHit';

interface ScannedProductProps {
  /** The scanned barcode; without one the sheet is closed. */
  barcode?: string;
  onClose: () => void;
  onOpen: (product: CatalogueProduct) => void;
  onScanIngredients: () => void;
  /** Called with the barcode's record, if there is one. */
  onAddToCatalog: (hit?: EanSearchHit) => void;
}

/** The sheet that shows the product of a scanned barcode. */
export function ScannedProduct({ barcode, onClose, ...actions }: ScannedProductProps) {
  const t = useTranslate();
  // Keeps the last product while the sheet closes.
  const [shown, setShown] = useState(barcode);
  if (barcode && barcode !== shown) setShown(barcode);
  const lookup = useHandleBarcode(shown, 'barcode');
  return (
    <SimpleModalNoScrollNoHeaderAdjustable
      isOpen={barcode !== undefined}
      onClose={onClose}
      label={t('homeShortcuts.scan')}
    >
      <Loaded query={lookup} skeleton={<Waiting />}>
        {(result) => <Result {...actions} result={result} />}
      </Loaded>
    </SimpleModalNoScrollNoHeaderAdjustable>
  );
}

const Waiting = () => (
  <View center style={{ height: 250 }}>
    <Spinner size="large" />
  </View>
);

/** The colour of the light on the sheet: green only for products without a warning. */
function lightOf(score: CardScore) {
  if (score.score === undefined) return '$backgroundDangerHeavy';
  return score.warning ? '$backgroundWarningHeavy' : score.new_color;
}

type ResultProps = Omit<ScannedProductProps, 'barcode' | 'onClose'> & { result: BarcodeResult };

function Result({ result, onOpen, onScanIngredients, onAddToCatalog }: ResultProps) {
  const hit = result === 'nada' ? undefined : result;
  const product = hit?.product_details?.id ? hit.product_details : undefined;
  const { processProductSimple } = useProductMatch();
  const match = useMemo(() => processProductSimple(product), [processProductSimple, product]);
  return (
    <>
      {match.overallScore && (
        <GradientView mainColor={lightOf(match.overallScore)} extraStyle={styles.light} />
      )}
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {hit && product ? (
          <ProductHit hit={hit} product={product} match={match} onOpen={() => onOpen(product)} />
        ) : (
          <>
            {hit && <HitCard hit={hit} />}
            <NoHit onScanIngredients={onScanIngredients} onAddToCatalog={() => onAddToCatalog(hit)} />
          </>
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 12, gap: 12 },
  // A coloured light from the sheet's edge down to where texts begin: it tells the match before a word is read.
  light: {
    position: 'absolute',
    zIndex: -1,
    top: 0,
    left: 0,
    right: 0,
    height: 110,
    opacity: 0.85,
    pointerEvents: 'none',
  },
});
