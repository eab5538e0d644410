import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Section } from '@/design-system/page/Section';
import { StateScreenAction } from '@/design-system/loading/StateScreenAction';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { useToday } from '@/platform/clock/useToday';
import { useShownProducts } from '@/routine-core/queries';
import { buildProductCompatibilityDataWithSchedule } from '@/routine-core/schedule/scheduleCompatibility';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';
import { together } from '@/server-access/reading';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { PairCard } from '../parts/PairCard';
import { findProductPairs, type ProductPair } from '../productPairs';
import type { CompareRoutes } from '../routes';

const pairCard = (pair: ProductPair) => <PairCard {...pair} />;

/** Which products of the routine meet in the next 30 days although their ingredients don't go together. */
export function CompatibilityScreen({
  route: { params },
}: NativeStackScreenProps<CompareRoutes['RoutinesStack'], 'CompatibilityScreen'>) {
  const t = useTranslate();
  const today = useToday();
  const products = useShownProducts(params?.routine_id);
  const table = useQuery(specialIngredientsQuery());
  const pairs = useMemo(
    () =>
      products.data &&
      table.data &&
      findProductPairs(
        buildProductCompatibilityDataWithSchedule(products.data, table.data, { negativeOnly: true, today }),
      ),
    [products.data, table.data, today],
  );
  // The calculation blocks the main thread, so it waits until the transition to this screen has ended.
  if (!useHasPassed(200)) return <LoaderScreen />;
  return (
    <Page hasList>
      <PagedList
        query={{
          ...together(products, table),
          data: pairs,
          isFetching: products.isFetching || table.isFetching,
        }}
        renderRow={pairCard}
        skeleton={<LoaderScreen />}
        header={
          !!pairs?.length && (
            <Section
              marginH="pagePad"
              marginB="lg"
              title={t('builder.compatibility.ingredient_interactions')}
              subtitle={t('builder.compatibility.ingredient_interactions_subtitle')}
            />
          )
        }
        empty={
          (products.data?.length ?? 0) < 2 ? (
            <EmptyCustomList type="compatibilityList" />
          ) : (
            <StateScreenAction
              title={t('builder.compatibility.no_compatibility_issues')}
              subtitle={t('builder.compatibility.no_compatibility_issues_subtitle')}
              asset="emptyProducts"
            />
          )
        }
      />
    </Page>
  );
}
