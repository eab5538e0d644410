import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { InputElement } from '@/design-system/components/InputElement';
import { Page } from '@/design-system/components/Page';
import { PagedList } from '@/design-system/components/PagedList';
import { View } from '@/design-system/kit/View';
import { ContentSkeletonList } from '@/design-system/skeletons/lists';
import type { ContentPost } from '@/server-access/endpoints/content';
import { useDebounce } from '@/platform/clock/useDebounce';

import { ContentElement } from '../parts/ContentElement';
import { usePostSearch } from '../postQueries';
import { useOwnReactions } from '../reactionQueries';
import type { LearningRoutes } from '../routes';
import { useOpenPost } from '../useOpenPost';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'SearchboxContent'>;

const typingPause = 500;

/** All posts, and the search in them. */
export function SearchboxContent({ navigation }: Props) {
  const t = useTranslate();
  const [name, setName] = useState('');
  const keyword = useDebounce(name, typingPause).trim();
  const openPost = useOpenPost();
  const reactionTo = useOwnReactions();
  const renderRow = useCallback(
    (post: ContentPost) => (
      <ContentElement item={post} reaction={reactionTo(post.id)} navToStory={openPost} />
    ),
    [reactionTo, openPost],
  );
  return (
    <Page
      hasList
      header={
        <View paddingV="md">
          <InputElement
            name={name}
            setName={setName}
            placeholder={t('searchContentPlaceholder')}
            bg="$backgroundDefaultLight"
            goBack={navigation.goBack}
          />
        </View>
      }
    >
      <PagedList
        // Another search begins at its top.
        key={keyword}
        query={usePostSearch(keyword)}
        renderRow={renderRow}
        skeleton={<ContentSkeletonList />}
        source="posts"
        keyboardShouldPersistTaps="handled"
      />
    </Page>
  );
}
