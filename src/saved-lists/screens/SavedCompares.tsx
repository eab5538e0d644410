import { useUserId } from '@/account/userHooks';
import { ownComparisonsQuery } from '@/compare-evaluate/comparedLists';
import { ComparisonList } from '@/compare-evaluate/ComparisonList';

/** The user's own comparisons, the one changed last first. */
export const SavedCompares = () => <ComparisonList query={ownComparisonsQuery(useUserId())} />;
