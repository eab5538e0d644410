import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { RowScroller } from '@/design-system/page/RowScroller';
import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { Chip } from '@/design-system/kit/Chip';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import type { AccumulatedReviews } from '@/server-access/endpoints/reviews';

import { ReviewDashboard } from '../parts/ReviewDashboard';
import { useGetSingleProductReviews } from '../queries';
import { hasSummary } from '../reviewSummary';
import type { ReviewRoutes } from '../routes';

const groups = ['overall', 'combination', 'oily', 'normal', 'dry'] as const;
type Group = (typeof groups)[number];

interface ButtonRowProps {
  reviews: AccumulatedReviews;
  selected: Group;
  onSelect: (group: Group) => void;
}

/** Buttons for the groups of reviewers, as far as they have said something. */
function ButtonRow({ reviews, selected, onSelect }: ButtonRowProps) {
  const t = useTranslate();
  const known = groups.filter((group) => reviews.some(({ skinType }) => skinType === group));
  return (
    <RowScroller contentContainerStyle={{ paddingVertical: 4 }}>
      {known.map((group) => (
        <Chip key={group} label={t(group)} isSelected={group === selected} onPress={() => onSelect(group)} />
      ))}
    </RowScroller>
  );
}

/** What all users, or those with one skin type, think of a product. */
export function ReviewsScreen({
  route,
}: NativeStackScreenProps<ReviewRoutes['ExploreStack'], 'ReviewsScreen'>) {
  const t = useTranslate();
  const query = useGetSingleProductReviews(route.params.product_id);
  const [selected, select] = useState<Group>('overall');
  const refresh = useRefresh(query);
  const reviews = query.data?.filter(hasSummary) ?? [];
  const group = reviews.find(({ skinType }) => skinType === selected);
  const nothing = <StateScreen picture="emptyProduct" subtitle={t('footers.reviews.nullCase')} />;
  return (
    <Page
      refresh={refresh}
      header={reviews.length > 0 ? <ButtonRow {...{ reviews, selected }} onSelect={select} /> : null}
    >
      <Loaded size="screen" query={query} skeleton={<ProductSkeleton />} empty={nothing}>
        {() => (group ? <ReviewDashboard reviews={group} /> : nothing)}
      </Loaded>
    </Page>
  );
}
