import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionSheet } from '@/design-system/dialogs/ActionSheet';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Section } from '@/design-system/page/Section';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { showAlert } from '@/design-system/overlays/showAlert';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { SearchboxProductSimple } from '@/product-search/SearchboxProductSimple';
import { BarcodeComponent } from '@/product-scanning/BarcodeComponent';
import type { BarcodeResult } from '@/product-scanning/barcodeQuery';
import { useGetSavedProductsPerList } from '@/saved-products/queries';
import { useScreenHeights } from '@/platform/device/useScreenHeights';

type Mode = 'ingredients' | 'searchbar' | 'barcode';

interface AddToShelfProps {
  onAdd: (product: CatalogueProduct) => void;
}

/** Three ways to add a product to the shelf: by its list of ingredients, its name or its barcode. */
export function AddToShelf({ onAdd }: AddToShelfProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const [mode, setMode] = useState<Mode>('ingredients');
  const modes = useDisclose();
  const search = useDisclose();
  const onShelf = useGetSavedProductsPerList('shelf');
  const photoSize = useScreenHeights().modalPadding / 4;

  const scanIngredients = () => {
    setMode('ingredients');
    navigation.navigate('ExploreStack', {
      screen: 'IngredientAnalyzer',
      params: { fromOnboarding: true, scanMode: 'saveScan' },
    });
  };
  const searchByName = () => {
    setMode('searchbar');
    search.onOpen();
  };
  const texts = `extendedOnboarding.initialMode.${mode}`;
  return (
    <Section title={t(`${texts}.title`)} subtitle={t(`${texts}.subtitle`)}>
      {mode === 'barcode' ? (
        <View marginH="pagePad">
          <BarcodeReader onAdd={onAdd} onMissing={() => setMode('ingredients')} />
        </View>
      ) : (
        <Card
          selfCenter
          aria-label={t(`${texts}.title`)}
          onPress={mode === 'searchbar' ? searchByName : scanIngredients}
        >
          <CacheImage
            source={settings.examplePhotos.ingredients}
            style={{ width: photoSize, height: photoSize, borderRadius: 12 }}
          />
        </Card>
      )}
      <Button
        ghost
        label={t('extendedOnboarding.changeMode')}
        aria-haspopup="dialog"
        onPress={modes.onOpen}
      />
      <ActionSheet
        isOpen={modes.isOpen}
        onClose={modes.onClose}
        title={t('select')}
        actions={[
          { label: t('shortcuts.barcode'), icon: 'barcode', onPress: () => setMode('barcode') },
          { label: t('barcodeScreen.scan'), icon: 'camera', onPress: scanIngredients },
          { label: t('homeShortcuts.search'), icon: 'search', onPress: searchByName },
          { label: t('cancel'), icon: 'close' },
        ]}
      />
      <SimpleModalFullScreen
        hasPage
        isOpen={search.isOpen}
        onClose={search.onClose}
        header={t('extendedOnboarding.initialMode.searchbar.title')}
      >
        <SearchboxProductSimple
          savedProductIDs={onShelf}
          onPressFn={(product) => {
            search.onClose();
            onAdd(product);
          }}
        />
      </SimpleModalFullScreen>
    </Section>
  );
}

function BarcodeReader(props: AddToShelfProps & { onMissing: () => void }) {
  const t = useTranslate();
  const latest = useRef(props);
  useEffect(() => void (latest.current = props));
  const answer = useCallback(
    (_ean: string, result: BarcodeResult) => {
      const product = result === 'nada' ? null : result.product_details;
      if (product) return latest.current.onAdd(product);
      showAlert(t('extendedOnboarding.initialMode.barcode.notFound'));
      latest.current.onMissing();
    },
    [t],
  );
  return <BarcodeComponent mode="onboarding" getEAN={answer} />;
}
