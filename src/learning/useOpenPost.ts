import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { addContentLog, type ContentPost } from '@/server-access/endpoints/content';

import { rememberPost } from './postQueries';
import { webPostAddress } from './posts';

/** Opens a post as a story in the app or on the blog, and logs that. */
export function useOpenPost(): (post: ContentPost) => void {
  const { navigate } = useNavigation();
  const language = useLanguage();
  return useCallback(
    (post: ContentPost) => {
      const postId = post.id;
      inBackground(addContentLog({ post: postId, action: 'open' }), 'The reading was not noted');
      rememberPost(post);
      const url = webPostAddress(post, language);
      if (url) navigate('ContentStack', { screen: 'ContentScreen', params: { url, postId } });
      else navigate('ContentStack', { screen: 'ContentStory', params: { postId } });
    },
    [navigate, language],
  );
}
