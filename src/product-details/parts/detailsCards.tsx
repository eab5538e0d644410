import type { ReactNode } from 'react';

import { Levels } from './Levels';
import { LifestyleResults } from './LifestyleResults';
import { ProductSummaryCard } from './ProductSummaryCard';
import { ProductUsageGuideComponent } from './ProductUsageGuideComponent';
import { RoutineGoalsCard } from './RoutineGoalsCard';
import { SkinConcernsMatch } from './SkinConcernsMatch';
import { SummaryCard } from './SummaryCard';
import { Surfactants } from './ingredients/Surfactants';
import { UVFilters } from './ingredients/UVFilters';

/** The parts of the screen, some of which lead to others. */
export type DetailsSection =
  | 'topCard'
  | 'overallScore'
  | 'summaryCard'
  | 'productSummaryCard'
  | 'skinConcernsMatch'
  | 'routineGoalsCard'
  | 'lifestyleResults'
  | 'surfactants'
  | 'uvFilters'
  | 'levels'
  | 'usageGuide';

/** What leads to a section; nothing when the screen hasn't got it. */
type ScrollTo = (section: DetailsSection) => (() => void) | undefined;

interface DetailsCard {
  section: DetailsSection;
  /** Tells how the product suits the user's face, so it needs both to be known. */
  isForFaceCare?: boolean;
  /** Only some products have something to show here: the card brings its separator along, or nothing at all. */
  isOptional?: boolean;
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
  { section: 'skinConcernsMatch', isForFaceCare: true, render: () => <SkinConcernsMatch /> },
  { section: 'routineGoalsCard', isForFaceCare: true, render: () => <RoutineGoalsCard /> },
  { section: 'lifestyleResults', render: () => <LifestyleResults /> },
  { section: 'surfactants', isOptional: true, render: () => <Surfactants /> },
  { section: 'uvFilters', isOptional: true, render: () => <UVFilters /> },
  { section: 'levels', isOptional: true, render: () => <Levels /> },
  { section: 'usageGuide', isForFaceCare: true, render: () => <ProductUsageGuideComponent /> },
];
