import { Fragment, useDeferredValue, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewProps } from 'react-native';

import { useUserSkinType } from '@/account/userHooks';
import { LoadFailure } from '@/design-system/loading/LoadFailure';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import type { useRefresh } from '@/design-system/loading/useRefresh';
import { PullToRefresh } from '@/design-system/loading/PullToRefresh';
import { View } from '@/design-system/kit/View';
import { useColumnInset } from '@/platform/device/screen';
import { labelDoubt } from '@/product-knowledge/ingredients/labelDoubt';

import { useDetailsRequest } from '../detailsRequest';
import { useStore } from '../resultsContext';
import { useIsFaceCare, useLacksScores, useWarnings } from '../selectors';
import { AgeBox } from './warnings/AgeBox';
import { AvoidedBox } from './warnings/AvoidedBox';
import { BurningBox } from './warnings/BurningBox';
import { detailsCards, type DetailsSection } from './detailsCards';
import { ExpiryBox } from './warnings/ExpiryBox';
import { InfoBox } from './warnings/InfoBox';
import { LabelNote } from './warnings/LabelNote';
import { OverallScore } from './score/OverallScore';
import { PregnancyBox } from './warnings/PregnancyBox';
import { TopCard } from './TopCard';

interface ProductDetailsProps {
  isScan: boolean;
  refresh: ReturnType<typeof useRefresh>;
}

/** The product screen's content, card below card. */
export function ProductDetails({ isScan, refresh }: ProductDetailsProps) {
  const { top, bottom } = useHeaderOffset();
  const inset = useColumnInset();
  const isFaceCare = useIsFaceCare();
  const warnings = useWarnings();
  // In pregnancy no match score is shown for a product with a warning: its praise ("You two will be best friends")
  // could harm the child.
  const isForLater = warnings.includes('pregnancy') || warnings.includes('askInPregnancy');
  const hasScore = isFaceCare && !isForLater;
  // A product that shouldn't be used in pregnancy has no usage guide.
  const isToStop = warnings.includes('pregnancy');
  const { isPending } = useDetailsRequest();
  // Deferred: the first render shows the facts passed by the list, the next one adds the other cards.
  const hasOpened = useDeferredValue(true, false);
  const list = useRef<ScrollView>(null);
  const positions = useRef<Partial<Record<DetailsSection, number>>>({});

  const anchor = (section: DetailsSection) => (event: LayoutChangeEvent) => {
    positions.current[section] = event.nativeEvent.layout.y;
  };
  const scrollTo = (section: DetailsSection) => {
    if (!detailsCards.some((card) => card.section === section)) return undefined;
    return () => {
      const y = positions.current[section];
      if (y !== undefined) list.current?.scrollTo({ y, animated: true });
    };
  };

  const isShown = ({ section, isForFaceCare }: (typeof detailsCards)[number]) =>
    (isFaceCare || !isForFaceCare) && !(isToStop && section === 'usageGuide');
  const cards = hasOpened ? detailsCards.filter(isShown) : [];
  // Shows cards only up to the first one that is still loading, or the ones below it would jump.
  const settled = isPending ? cards.findIndex((card) => card.isOptional) : cards.length;
  const renderList = (refreshControl?: ScrollViewProps['refreshControl']) => (
    <ScrollView
      ref={list}
      tabIndex={0}
      refreshControl={refreshControl}
      contentContainerStyle={{
        paddingTop: top,
        paddingBottom: bottom,
        paddingHorizontal: inset + 12,
        gap: 20,
      }}
    >
      {refresh.hasFailed && <LoadFailure size="section" onRetry={refresh.onRefresh} />}
      {isScan && (
        <View marginT="md">
          <InfoBox dKey="pasteInfo" />
        </View>
      )}
      <View gap="md" onLayout={anchor('topCard')}>
        <TopCard isFaceCare={isFaceCare} />
        <AgeBox />
        <PregnancyBox />
        <BurningBox />
        <ExpiryBox isScan={isScan} />
        <LabelNote />
        {!hasScore && <AvoidedBox />}
      </View>
      {hasScore && (
        <View onLayout={anchor('overallScore')}>
          <OverallScore />
        </View>
      )}
      {!isFaceCare && <WhyNoScore />}
      {cards.slice(0, settled).map(({ section, isOptional, render }) =>
        isOptional ? (
          <Fragment key={section}>{render(scrollTo)}</Fragment>
        ) : (
          <View key={section} gap="md" onLayout={anchor(section)}>
            <SwirlSeparator height={50} />
            {render(scrollTo)}
          </View>
        ),
      )}
    </ScrollView>
  );
  // No pull to refresh for scans: the server has nothing newer about them.
  if (isScan) return renderList();
  return (
    <PullToRefresh {...refresh} topOffset={top}>
      {renderList}
    </PullToRefresh>
  );
}

function WhyNoScore() {
  const skinType = useUserSkinType();
  const group = useStore(({ product }) => product.algorithmicGroup);
  const isDoubtful = useStore(({ product }) => labelDoubt(product) !== undefined);
  // Here `LabelNote` has already said why there is no score.
  if (useLacksScores() || isDoubtful) return null;
  if (!skinType) return <InfoBox dKey="noSkinType" isWarning />;
  return <InfoBox dKey={group ? 'noFaceCare' : 'noCategory'} />;
}
