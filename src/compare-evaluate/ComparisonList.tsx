import { useNavigation } from '@react-navigation/native';
import { useInfiniteQuery } from '@tanstack/react-query';
import { useCallback, type ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { StateScreenAction } from '@/design-system/loading/StateScreenAction';
import { Button } from '@/design-system/kit/Button';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import type { ComparedList } from '@/server-access/endpoints/comparisons';
import { allRows } from '@/server-access/pagedQueries';

import type { comparedListsQuery } from './comparedLists';
import { ComparisonPreview } from './parts/comparison/ComparisonPreview';

interface ComparisonListProps {
  query: ReturnType<typeof comparedListsQuery>;
  header?: ReactNode;
}

/** Saved comparisons to open, and the way to a new one. */
export function ComparisonList({ query, header }: ComparisonListProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const lists = useInfiniteQuery({ ...query, select: allRows });
  const renderRow = useCallback(
    (list: ComparedList) => (
      <ComparisonPreview
        row={list}
        onPress={() => navigate('ExploreStack', { screen: 'Compare', params: list })}
      />
    ),
    [navigate],
  );
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button
            flex
            label={t('compareScreen.compareBtn')}
            onPress={() => navigate('ExploreStack', { screen: 'Compare' })}
          />
        </ActionBar>
      }
    >
      <PagedList
        query={lists}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        header={header}
        source="reviews"
        empty={<StateScreenAction title={t('compareScreen.start')} asset="emptyProducts" />}
      />
    </Page>
  );
}
