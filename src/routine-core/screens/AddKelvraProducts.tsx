import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Section } from '@/design-system/page/Section';
import { Card } from '@/design-system/kit/Card';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { Text } from '@/design-system/kit/Text';
import { ProductSkeleton } from '@/design-system/skeletons/lists';

import { BuilderProductCard } from '../parts/BuilderProductCard';
import { useAddAndSchedule } from '../parts/useAddAndSchedule';
import { useKelvraRoutineProducts } from '../queries';
import type { RoutineRoutes } from '../routes';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'AddKelvraProducts'>;

/** Takes products over that a routine had in the Kelvra program. */
export function AddKelvraProducts({ route }: Props) {
  const t = useTranslate();
  const products = useKelvraRoutineProducts(route.params.routine_id);
  const { isAdding, add } = useAddAndSchedule();
  return (
    <Page
      hasList
      header={
        <Section
          title={t('builder.empty.kelvra.cta')}
          subtitle={t('builder.empty.kelvra.title')}
          paddingB="lg"
        />
      }
    >
      {isAdding ? (
        <LoaderScreen />
      ) : (
        <PagedList
          query={products}
          renderRow={(product) => (
            <Card padding={0} br="br30">
              <BuilderProductCard product={product} onPress={() => add(product)} />
            </Card>
          )}
          skeleton={<ProductSkeleton />}
          empty={<Text center>{t('noProducts')}</Text>}
        />
      )}
    </Page>
  );
}
