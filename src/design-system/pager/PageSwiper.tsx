import { memo, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { useScreenMetrics } from '@/platform/device/screen';

import { Inert } from '../kit/Inert';
import { LoaderScreen } from '../loading/LoaderScreen';
import { useLessMotion } from '../motion/reducedMotion';
import { BottomSheetPillTabs } from './BottomSheetPillTabs';
import type { PagerBarProps, PagerRoute } from './pagerRoute';
import { ProgressBarIndicator, TabBarWithDotsAndButtons } from './progressBars';
import { RenderIndicatorStep } from './RenderIndicatorStep';
import { TabBarWithDots, TabBarWithPills } from './touchBars';

const bars = {
  dots: TabBarWithDots,
  pills: TabBarWithPills,
  progressBar: ProgressBarIndicator,
  onboarding: TabBarWithDotsAndButtons,
  bottomSheet: BottomSheetPillTabs,
  steps: RenderIndicatorStep,
  none: () => null,
} satisfies Record<string, ComponentType<PagerBarProps>>;

export interface PageSwiperProps<Route extends PagerRoute> {
  renderScene: (scene: { route: Route; jumpTo: (key: string) => void }) => ReactNode;
  routes: Route[];
  swipeEnabled?: boolean;
  /** Numbered steps with labels, whatever `barType` says. */
  enableSteps?: boolean;
  barType?: keyof typeof bars;
  barPosition?: 'top' | 'bottom';
  /** Pages are drawn when they are first reached, or near. */
  lazy?: boolean;
  lazyPreloadDistance?: number;
  style?: StyleProp<ViewStyle>;
  /** Makes the pager controlled, even while the index is undefined. */
  index?: number;
  handleIndexChange?: (index: number) => void;
  /** Called with the title of each page but the first, unless the pager is controlled. */
  changeTitle?: (title: string) => void;
}

/** `clip`, because a hidden overflow still scrolls: focus on a page that moves in would leave all pages askew. */
const clipped = Platform.OS === 'web' && ({ overflow: 'clip' } as unknown as ViewStyle);

function Pager<Route extends PagerRoute>(props: PageSwiperProps<Route>) {
  const { routes, renderScene, barType = 'dots', barPosition = 'top', lazy = true, changeTitle } = props;
  const [ownIndex, setOwnIndex] = useState(0);
  const isControlled = 'index' in props;
  const index = isControlled ? (props.index ?? 0) : ownIndex;
  const Bar = props.enableSteps ? bars.steps : (bars[barType] ?? bars.dots);
  const { width } = useScreenMetrics();
  const isStill = useLessMotion();

  const title = !isControlled && index > 0 ? routes[index]?.title : undefined;
  useEffect(() => {
    if (title) changeTitle?.(title);
  }, [title, changeTitle]);

  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={(isControlled && props.handleIndexChange) || setOwnIndex}
      renderScene={(scene) => (
        <Inert isInert={scene.route.key !== routes[index]?.key}>{renderScene(scene)}</Inert>
      )}
      renderTabBar={({ jumpTo }) => <Bar routes={routes} index={index} jumpTo={jumpTo} />}
      renderLazyPlaceholder={() => <LoaderScreen overlay />}
      tabBarPosition={barPosition}
      keyboardDismissMode="on-drag"
      swipeEnabled={props.swipeEnabled ?? true}
      animationEnabled={!isStill}
      lazy={lazy}
      lazyPreloadDistance={props.lazyPreloadDistance ?? (isControlled ? 0 : 1)}
      initialLayout={{ width, height: 0 }}
      style={[{ backgroundColor: 'transparent' }, clipped, props.style]}
    />
  );
}

/** Pages side by side, of which one shows; a swipe or the bar changes it. */
export const PageSwiper = memo(Pager) as typeof Pager;
