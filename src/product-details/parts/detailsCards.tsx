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

/** The sections of the product screen, to which other cards can scroll. */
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

/** Makes a handler that scrolls to a section; undefined if the screen doesn't have it. */
type ScrollTo = (section: DetailsSection) => (() => void) | undefined;

interface DetailsCard {
  section: DetailsSection;
  /** Whether the card needs face care with a known category, because it shows how the product suits the user's face. */
  isForFaceCare?: boolean;
  /** Whether the card is empty for some products. It brings its own separator, which is missing as well then. */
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
