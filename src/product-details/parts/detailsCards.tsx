import type { ReactNode } from 'react';

import { ProductSummaryCard } from './ProductSummaryCard';
import { SummaryCard } from './SummaryCard';

/** The parts of the screen that others may lead to. */
export type DetailsSection =
  | 'topCard'
  | 'overallScore'
  | 'summaryCard'
  | 'productSummaryCard'
  | 'skinConcernsMatch'
  | 'routineGoalsCard'
  | 'lifestyleResults';

/** What leads to a section; nothing when the screen hasn't got it. */
type ScrollTo = (section: DetailsSection) => (() => void) | undefined;

interface DetailsCard {
  section: DetailsSection;
  /** Tells how the product suits the user's face, so it needs both to be known. */
  isForFaceCare?: boolean;
  render(scrollTo: ScrollTo): ReactNode;
}

/** The cards below the score, in their order on the screen. */
export const detailsCards: readonly DetailsCard[] = [
  {
    section: 'summaryCard',
    isForFaceCare: true,
    render: (scrollTo) => (
      <SummaryCard
        scrollToConcerns={scrollTo('skinConcernsMatch')}
        scrollToRoutineGoals={scrollTo('routineGoalsCard')}
        scrollToLifestyleResults={scrollTo('lifestyleResults')}
      />
    ),
  },
  { section: 'productSummaryCard', render: () => <ProductSummaryCard /> },
];
