import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useInfiniteQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { ActionBar } from '@/design-system/components/ActionBar';
import { HeadingSubheading } from '@/design-system/components/HeadingSubheading';
import { Page } from '@/design-system/components/Page';
import { PagedList } from '@/design-system/components/PagedList';
import { Button } from '@/design-system/kit/Button';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import type { ComparedList } from '@/server-access/endpoints/comparisons';
import { allRows } from '@/server-access/utilities/pagedQueries';

import { comparedListsQuery } from '../comparedLists';
import { ComparisonPreview } from '../parts/comparison/ComparisonPreview';
import type { CompareRoutes } from '../routes';

type Props = NativeStackScreenProps<CompareRoutes['ExploreStack'], 'CompareSlide'>;

/** What others compare, and the way to a comparison of one's own. */
export function CompareSlide({ navigation }: Props) {
  const t = useTranslate();
  const lists = useInfiniteQuery({ ...comparedListsQuery(), select: allRows });
  const renderRow = useCallback(
    (list: ComparedList) => (
      <ComparisonPreview row={list} onPress={() => navigation.navigate('Compare', list)} />
    ),
    [navigation],
  );
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button flex label={t('compareScreen.compareBtn')} onPress={() => navigation.navigate('Compare')} />
        </ActionBar>
      }
    >
      <PagedList
        query={lists}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        header={
          <HeadingSubheading tKey="compareScreen" heading="recentCompare" subheading="recentCompareSub" />
        }
        source="reviews"
      />
    </Page>
  );
}
