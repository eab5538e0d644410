import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useHeaderSettings } from '@/routing/headerOptions';
import { Page } from '@/design-system/components/Page';
import { PagedList } from '@/design-system/components/PagedList';
import { Chip } from '@/design-system/kit/Chip';
import { ContentSkeletonList } from '@/design-system/skeletons/lists';
import type { ContentPost } from '@/server-access/endpoints/content';

import { ContentElement } from '../parts/ContentElement';
import { useCategoryPosts } from '../postQueries';
import { useOwnReactions } from '../reactionQueries';
import type { LearningRoutes } from '../routes';
import { useOpenPost } from '../useOpenPost';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'ContentList'>;

/** The posts of some categories, or of one that is chosen among them. */
export function ContentList({ navigation, route }: Props) {
  const { categories, category, title = category, showFilter } = route.params ?? {};
  const all = useMemo(() => [categories ?? category ?? []].flat().map(String), [categories, category]);
  const [chosen, choose] = useState<string>();
  useHeaderSettings(
    useMemo(() => ({ title }), [title]),
    navigation,
  );
  const openPost = useOpenPost();
  const reactionTo = useOwnReactions();
  const renderRow = useCallback(
    (post: ContentPost) => (
      <ContentElement item={post} reaction={reactionTo(post.id)} navToStory={openPost} />
    ),
    [reactionTo, openPost],
  );
  return (
    <Page hasList>
      <PagedList
        key={chosen}
        query={useCategoryPosts(chosen ? [chosen] : all)}
        renderRow={renderRow}
        skeleton={<ContentSkeletonList />}
        source="posts"
        header={
          showFilter && (
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.categories}
            >
              {all.map((name) => (
                <Chip key={name} label={name} isSelected={name === chosen} onPress={() => choose(name)} />
              ))}
            </ScrollView>
          )
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ categories: { gap: 8, paddingHorizontal: 12, paddingVertical: 12 } });
