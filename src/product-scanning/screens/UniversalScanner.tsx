import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useMemo, useState } from 'react';

import type { StackParams } from '@/routing/routes';
import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { formatEAN } from '@/language/texts';
import { PermittedCamera } from '@/photos/PermittedCamera';
import { useShutter } from '@/photos/useShutter';

import { createBarcodeWatch } from '../barcodeWatch';
import { ScannedProduct } from '../parts/ScannedProduct';
import { ScannerOverlay, type ScannerMode } from '../parts/ScannerOverlay';

type ScannerProps = NativeStackScreenProps<StackParams['ExploreStack'], 'UniversalScanner'>;

/** Points the camera at a product: at its barcode, or at the list of its ingredients. */
export function UniversalScanner({ navigation }: ScannerProps) {
  const t = useTranslate();
  const [mode, setMode] = useState<ScannerMode>('barcode');
  /** The scanned barcode, with 14 digits, as long as its product is shown. */
  const [barcode, setBarcode] = useState<string>();

  const header = useMemo(
    () => ({
      headerRight: () => (
        <Button
          ghost
          icon="paste"
          iconColor="$iconNeutral"
          aria-label={t('scanScreen.ingredients.paste')}
          onPress={() => navigation.replace('IngredientAnalyzer', { pasted: ' ' })}
        />
      ),
    }),
    [t, navigation],
  );
  useHeaderSettings(header, navigation);

  const [watch] = useState(createBarcodeWatch);
  const isFocused = useIsFocused();
  const read = useCallback(
    (digits: string) => {
      const code = formatEAN(digits);
      if (watch.isNews(code, Date.now())) setBarcode(code);
    },
    [watch],
  );

  const { camera, capture } = useShutter({
    withBase64: true,
    onPhoto: ({ path: photoUri, base64 }) =>
      navigation.replace('IngredientAnalyzer', { photoUri, base64, fromOnboarding: false }),
  });

  const close = () => setBarcode(undefined);
  return (
    <Page isFixed>
      {/* The camera is off while another screen is open above this one. */}
      {isFocused && (
        <PermittedCamera
          ref={camera}
          onBarcode={mode === 'barcode' ? read : undefined}
          // Announces the restart: the first code in view may be the one from before the camera was paused.
          onReady={() => watch.resume(Date.now())}
          instead={
            <Button
              outline
              selfCenter
              marginB="3xl"
              icon="upload"
              label={t('scanScreen.upload')}
              onPress={() => navigation.replace('IngredientAnalyzer')}
            />
          }
        >
          <ScannerOverlay
            mode={mode}
            onChangeMode={setMode}
            barcode={barcode}
            onCapture={() => void capture()}
          />
        </PermittedCamera>
      )}
      <ScannedProduct
        barcode={barcode}
        onClose={close}
        onOpen={({ id }) => {
          close();
          navigation.navigate('ProductDetails', { mode: 'getFull', item: { id } });
        }}
        onScanIngredients={() => {
          close();
          navigation.replace('IngredientAnalyzer');
        }}
        onAddToCatalog={(hit) => {
          close();
          const image = hit?.image_list_link;
          navigation.replace('AddProductToDB', {
            photoFront: image?.startsWith('http') ? image : '',
            ean: barcode,
            name: hit?.name ?? '',
            brand: hit?.brand ?? '',
            db_ean: hit?.id ?? null,
          });
        }}
      />
    </Page>
  );
}
