import { useDeferredValue, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useUserConcerns, useUserSkinType } from '@/account/userHooks';
import { Loaded } from '@/design-system/loading/Loaded';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { wantsLessMotion } from '@/design-system/motion/reducedMotion';
import { PageSwiper } from '@/design-system/pager/PageSwiper';
import { pageWidth } from '@/platform/device/screen';

import { useDetailsRequest } from '../detailsRequest';
import { explanationPages } from '../explanationPages';
import type { SheetSubject } from '../resultsStore';
import { useGetAllScores, useGetAllScoresPerDimension, useIsOpenTabbedModal } from '../selectors';
import { useLastSubject } from '../useLastSubject';
import { AllConcerns } from './score/AllConcerns';
import { ScoreExplanationScreen } from './score/ScoreExplanationScreen';

/** A sheet that explains the product's scores, one page for each. */
export function BottomSheetTabbed() {
  const { isOpen, onClose, dimensions } = useIsOpenTabbedModal();
  const subject = useLastSubject(isOpen, dimensions);
  return (
    <SimpleModalFullScreen
      useSafeArea
      use_t
      isOpen={isOpen}
      onClose={onClose}
      header="modals.titleExplType"
      bg="$backgroundGeneralLight"
    >
      <View flex selfCenter style={{ width: '100%', maxWidth: pageWidth }}>
        <ExplainedScores key={subject.join()} subject={subject} />
      </View>
    </SimpleModalFullScreen>
  );
}

function ExplainedScores({ subject: [group, key] }: { subject: SheetSubject }) {
  const t = useTranslate();
  const { request, isUnknown } = useDetailsRequest();
  const dimension = group === 'base' || group === 'skinType' ? group : 'skinConcerns';
  const explanations = useGetAllScoresPerDimension(dimension);
  const { exclusionConcerns, ...scores } = useGetAllScores();
  const pages = explanationPages(group, {
    skinConcerns: useUserConcerns(),
    skinType: useUserSkinType(),
    explainedConcerns: Object.keys(explanations ?? {}),
    exclusionConcerns,
    scores,
  });
  const [isOverview, setOverview] = useState(group === 'skinConcernsOther');
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      pages.findIndex(({ dKey }) => dKey === key),
    ),
  );
  const lists = useRef<Record<string, ScrollView | null>>({});
  const showPage = (next: number) => {
    setIndex(next);
    const list = lists.current[pages[next]?.key ?? ''];
    list?.scrollTo({ y: 0, animated: !wantsLessMotion() });
  };

  // Deferred: the sheet opens in the frame after the press, and its pages are rendered right after.
  const hasOpened = useDeferredValue(true, false);
  if (!hasOpened) return null;
  // While the reasons load, "nothing to report" would be wrong.
  if (isUnknown)
    return (
      <Loaded size="screen" query={request}>
        {() => null}
      </Loaded>
    );
  if (!explanations || pages.length === 0) {
    return (
      <Text center color="$textNeutral" padding="pagePad">
        {t('modals.nothing')}
      </Text>
    );
  }
  if (isOverview) return <AllConcerns pages={pages} onExplain={() => setOverview(false)} />;
  return (
    <PageSwiper
      barType="bottomSheet"
      lazyPreloadDistance={1}
      routes={pages}
      index={index}
      handleIndexChange={showPage}
      renderScene={({ route }) => (
        <ScoreExplanationScreen
          ref={(list) => void (lists.current[route.key] = list)}
          dKey={route.dKey}
          score={route.score}
          qualityExplanation={explanations[route.dKey]}
        />
      )}
    />
  );
}
