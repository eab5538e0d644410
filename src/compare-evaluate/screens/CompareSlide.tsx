import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { HeadingSubheading } from '@/design-system/page/HeadingSubheading';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';

import { comparedListsQuery } from '../comparedLists';
import { ComparisonList } from '../ComparisonList';
import type { CompareRoutes } from '../routes';

type Props = NativeStackScreenProps<CompareRoutes['ExploreStack'], 'CompareSlide'>;

/** The latest comparisons of all users. */
export function CompareSlide({ navigation }: Props) {
  const t = useTranslate();
  const header = useMemo(
    () => ({
      headerRight: () => (
        <Button
          ghost
          icon="calendar"
          aria-label={t('navbar.comparedList')}
          onPress={() => navigation.getParent()?.navigate('ProductListsStack', { screen: 'Compared' })}
        />
      ),
    }),
    [t, navigation],
  );
  useHeaderSettings(header, navigation);
  return (
    <ComparisonList
      query={comparedListsQuery()}
      header={
        <View paddingH="pagePad" paddingB="lg">
          <HeadingSubheading tKey="compareScreen" heading="recentCompare" subheading="recentCompareSub" />
        </View>
      }
    />
  );
}
