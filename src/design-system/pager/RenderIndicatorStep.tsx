import { useTranslate } from '@/language/useTranslate';

import { PaginationStep } from './PaginationStep';
import type { PagerBarProps } from './pagerRoute';

export function RenderIndicatorStep({ routes, index, jumpTo }: PagerBarProps) {
  const t = useTranslate();
  return (
    <PaginationStep
      currentPage={index}
      steps={routes.map(({ dimension = '', isFinished }, position) => ({
        label: t(`dimension_${dimension}`),
        isFinished: isFinished ?? position < index,
      }))}
      onStepPress={(position) => jumpTo(routes[position]!.key)}
    />
  );
}
