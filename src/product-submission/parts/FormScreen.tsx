import type { ComponentType } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { PageSwiper } from '@/design-system/pager/PageSwiper';

import { useStore } from '../addProductContext';
import { routes_full, type FormPage } from '../addedProduct';
import { BarcodeWebFinder } from './BarcodeWebFinder';
import { BrandPage } from './BrandPage';
import { CategoryPage, ConsistencyPage, CountryPage } from './choicePages';
import { Ingredients } from './Ingredients';
import { PricePage } from './PricePage';
import { ProcessImage } from './ProcessImage';
import { ProductName } from './ProductName';
import { SummaryPage } from './SummaryPage';

export interface FormPageProps {
  onNext: () => void;
}

const pages: Record<FormPage, ComponentType<FormPageProps>> = {
  frontImage: ({ onNext }) => <ProcessImage side="front" onPhotoTaken={onNext} />,
  backImage: ({ onNext }) => <ProcessImage side="back" onPhotoTaken={onNext} />,
  name: ProductName,
  brand: BrandPage,
  ean: BarcodeWebFinder,
  ingredients: Ingredients,
  category: CategoryPage,
  consistency: ConsistencyPage,
  country: CountryPage,
  price: PricePage,
  summary: SummaryPage,
};

/** One question a page. A swipe leads back to what was answered, and past what can't be answered yet. */
export function FormScreen() {
  const option = useStore((state) => state.option);
  const index = useStore((state) => state.pageIndex);
  const { setFlow, leavePage } = useStore((state) => state);
  const keys: readonly FormPage[] = routes_full[option];
  const open = (pageIndex: number) => setFlow({ pageIndex });
  return (
    <>
      <FormProgress index={index} total={keys.length} onChangeIndex={open} />
      <PageSwiper
        barType="none"
        routes={keys.map((key) => ({ key }))}
        index={index}
        handleIndexChange={open}
        renderScene={({ route }) => {
          const Page = pages[route.key];
          return <Page onNext={() => leavePage(keys.indexOf(route.key))} />;
        }}
      />
    </>
  );
}

interface FormProgressProps {
  index: number;
  total: number;
  onChangeIndex: (index: number) => void;
}

/** How much of the form is done, with a way to its neighbours for those who can't swipe. */
function FormProgress({ index, total, onChangeIndex }: FormProgressProps) {
  const t = useTranslate();
  const turn = (icon: 'chev_left' | 'chev_right', to: number) => {
    const isOff = to < 0 || to >= total;
    return (
      <Button
        ghost
        icon={icon}
        iconColor={isOff ? '$iconDisabled' : '$iconPrimary'}
        aria-label={t('controls.page', { n: to + 1, total })}
        aria-hidden={isOff || undefined}
        disabled={isOff}
        onPress={() => onChangeIndex(to)}
      />
    );
  };
  return (
    <View row centerV marginB="md">
      {turn('chev_left', index - 1)}
      <View flex>
        <ProgressBar
          value={((index + 1) * 100) / total}
          height={8}
          color="$backgroundPrimaryHeavy"
          track="$backgroundDefaultLight"
        />
      </View>
      <Text type="text90R" italic color="$textNeutralHeavy" marginL="lg" aria-live="polite">
        {`${index + 1} / ${total}`}
      </Text>
      {turn('chev_right', index + 1)}
    </View>
  );
}
