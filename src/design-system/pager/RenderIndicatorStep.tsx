import { useTranslate } from '@/app-shell/language/useTranslate';

import { PaginationStep } from './PaginationStep';
import type { PagerBarProps } from './pagerRoute';

export function RenderIndicatorStep({ routes, index, jumpTo }: PagerBarProps) {
  const t = useTranslate();
  return (
    <PaginationStep
      currentPage={index}
      labels={routes.map(({ dimension = '' }) => t(`dimension_${dimension}`))}
      onStepPress={(position) => jumpTo(routes[position]!.key)}
    />
  );
}
