import type { ComponentType } from 'react';

import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { PageSwiper } from '@/design-system/pager/PageSwiper';
import { TurnButton, type PageChoice } from '@/design-system/pager/TurnButton';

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

/** The progress of the form, with buttons for the previous and the next page. */
function FormProgress(choice: PageChoice) {
  const { index, total } = choice;
  return (
    <View row centerV marginB="md">
      <TurnButton {...choice} by={-1} />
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
      <TurnButton {...choice} by={1} />
    </View>
  );
}
