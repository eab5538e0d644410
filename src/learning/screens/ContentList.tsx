import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderTitle } from '@/routing/headerOptions';
import { RowScroller } from '@/design-system/page/RowScroller';
import { Page } from '@/design-system/page/Page';
import { Chip } from '@/design-system/kit/Chip';

import { PostList } from '../parts/PostList';
import { useCategoryPosts } from '../postQueries';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'ContentList'>;

/** The posts of several categories, which can be filtered by one of them. */
export function ContentList({ navigation, route }: Props) {
  const t = useTranslate();
  const { categories, category, title = category ?? t('homepage.allPosts'), showFilter } = route.params ?? {};
  const all = [categories ?? category ?? []].flat().map(String);
  const [chosen, choose] = useState<string>();
  useHeaderTitle(title, navigation);
  return (
    <Page hasList>
      <PostList
        key={chosen}
        query={useCategoryPosts(chosen ? [chosen] : all)}
        header={
          showFilter && (
            <RowScroller contentContainerStyle={styles.categories}>
              {all.map((name) => (
                <Chip key={name} label={name} isSelected={name === chosen} onPress={() => choose(name)} />
              ))}
            </RowScroller>
          )
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ categories: { paddingVertical: 12 } });
