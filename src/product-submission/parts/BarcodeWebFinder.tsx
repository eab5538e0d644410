import { useEffect, useState } from 'react';

import { t as translate } from '@/language/t';
import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { canEmbed, WebPage } from '@/design-system/pictures/WebPage';
import { Button } from '@/design-system/kit/Button';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { openLink } from '@/platform/web-pages/openLink';

import { useStore } from '../addProductContext';
import { barcodePage, productClickScript, readBarcode, readProductClick } from '../barcodeSite';
import { words } from '../words';
import { Pack, SearchRow, usePageTexts, useTyped } from './formParts';
import type { FormPageProps } from './FormScreen';
import { Slide } from './Slide';

/** Finds the product's barcode on a public site, by a press on the product there. It can be typed as well. */
export function BarcodeWebFinder({ onNext }: FormPageProps) {
  const t = useTranslate();
  const { label, helper } = usePageTexts('ean');
  const product = useStore((state) => state.product);
  const [isOpen, setOpen] = useState(false);
  const page = barcodePage(product);
  // A browser can't look into another site's page: from there the code is copied by hand.
  const isForeign = !canEmbed(page);
  const [isManual, setManual] = useState(isForeign);
  return (
    <Slide title={label} explanation={helper} isValid={(product.ean?.length ?? 0) > 8} onNext={onNext}>
      <Pack />
      {isForeign && (
        <SemanticBox type="white" mx={0} message={t(words.typedBarcode.explanation)}>
          <Button
            outline
            selfCenter
            size="small"
            icon="search"
            label={t(words.typedBarcode.open)}
            onPress={() => void openLink(page)}
          />
        </SemanticBox>
      )}
      {isManual ? (
        <TypedBarcode />
      ) : (
        <SearchRow text={product.ean ?? label} isChosen={!!product.ean} onPress={() => setOpen(true)} />
      )}
      {!isForeign && (
        <Button
          ghost
          selfCenter
          label={t(words.typedBarcode[isManual ? 'search' : 'type'])}
          onPress={() => setManual(!isManual)}
        />
      )}
      <SimpleModalFullScreen isOpen={isOpen} onClose={() => setOpen(false)} header={label}>
        <BarcodeSite page={page} title={label} onDone={() => setOpen(false)} />
      </SimpleModalFullScreen>
    </Slide>
  );
}

interface BarcodeSiteProps {
  page: string;
  title: string;
  onDone: () => void;
}

const processingTime = 500;

function BarcodeSite({ page, title, onDone }: BarcodeSiteProps) {
  const t = useTranslate();
  const product = useStore((state) => state.product);
  const setProduct = useStore((state) => state.setProduct);
  const [isProcessing, setProcessing] = useState(false);
  useEffect(() => {
    if (!isProcessing) return undefined;
    const timer = setTimeout(onDone, processingTime);
    return () => clearTimeout(timer);
  }, [isProcessing, onDone]);

  const take = (message: string) => {
    const found = readProductClick(message, product);
    if (!found || isProcessing) return;
    const { isMatch, ...fields } = found;
    if (isMatch) setProduct(fields);
    else showAlert(translate('addScreen.form.ean.no_match'));
    setProcessing(true);
  };
  if (isProcessing) return <LoaderScreen message={t(words.processing)} />;
  return (
    <View flex>
      <View paddingH="lg" paddingV="md" bg="$backgroundDangerHeavy" carries="white">
        <Text type="text80M" center color="white">
          {t('addScreen.form.ean.explanation')}
        </Text>
      </View>
      <WebPage address={page} title={title} onLeave={onDone} onMessage={take} script={productClickScript} />
    </View>
  );
}

function TypedBarcode() {
  const t = useTranslate();
  const ean = useStore((state) => state.product.ean);
  const setProduct = useStore((state) => state.setProduct);
  const [text, setText] = useTyped(ean, (known) => known ?? '');
  const [isLeft, setLeft] = useState(false);
  return (
    <TextField
      inputMode="numeric"
      maxLength={14}
      bg="$backgroundDefaultLight"
      placeholder={t(words.typedBarcode.label)}
      value={text}
      error={isLeft && text !== '' && !ean && t(words.typedBarcode.wrong)}
      onChangeText={(typed) => {
        const code = readBarcode(typed) ?? null;
        setText(typed, code);
        setProduct({ ean: code });
      }}
      onFocus={() => setLeft(false)}
      onBlur={() => setLeft(true)}
    />
  );
}
