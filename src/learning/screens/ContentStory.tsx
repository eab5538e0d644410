import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useMemo, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { useLanguage, useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { Card } from '@/design-system/kit/Card';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';
import { ContentSkeleton } from '@/design-system/skeletons/cards';
import { MarkdownToReact } from '@/markup/MarkdownToReact';
import { useScreenMetrics } from '@/platform/device/screen';
import type { ContentPost } from '@/server-access/endpoints/content';

import { SlideReaction } from '../parts/SlideReaction';
import { usePost, useTranslatedPostId } from '../postQueries';
import { idFrom, slidesOf, webPostAddress } from '../posts';
import type { LearningRoutes } from '../routes';
import { words } from '../words';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'ContentStory'>;

/** Milliseconds until the statistics have been laid out below the reaction and can be scrolled to. */
const opening = 200;

/** A story with its slides, and the reactions to it below. */
export function ContentStory({ navigation, route }: Props) {
  const t = useTranslate();
  const { postId, postid } = route.params ?? {};
  const wanted = useTranslatedPostId(idFrom(postId) ?? idFrom(postid));
  const query = usePost(wanted);
  const refresh = useRefresh(query);
  const { title = '' } = query.data ?? {};
  useHeaderSettings(
    useMemo(() => ({ title }), [title]),
    navigation,
  );

  // Links and notifications can name a post that has to be opened on the blog instead.
  const language = useLanguage();
  const url = query.data && webPostAddress(query.data, language);
  const id = query.data?.id;
  useEffect(() => {
    if (url) navigation.replace('ContentScreen', { url, postId: id });
  }, [url, id, navigation]);

  const page = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const scrollToBottom = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => page.current?.scrollToEnd({ animated: true }), opening);
  };

  const gone = (
    <StateScreen
      title={t(words.postGone)}
      buttonLabel={t('homepage.allPosts')}
      onPress={() => navigation.replace('SearchboxContent')}
    />
  );
  // A link that names no post would load for ever.
  if (wanted === undefined) return <Page>{gone}</Page>;
  return (
    <Page ref={page} hasSky isUnderHeader refresh={refresh}>
      <Loaded size="screen" query={query} skeleton={<StorySkeleton />} empty={gone}>
        {(post) => (
          <>
            <Slides post={post} />
            <SlideReaction postId={post.id} scrollToBottom={scrollToBottom} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

const StorySkeleton = () => (
  <View gap="xl" marginH="pagePad">
    <ContentSkeleton lines={8} />
    <SwirlSeparator height={50} />
    <ContentSkeleton />
  </View>
);

function Slides({ post: { richtext, btn_mapper } }: { post: ContentPost }) {
  const slides = useMemo(() => slidesOf(richtext), [richtext]);
  return (
    <View gap="md">
      {slides.map((slide, place) => (
        <View key={place} gap="md">
          <Slide item={slide} btn_mapper={btn_mapper} />
          <SwirlSeparator height={100} />
        </View>
      ))}
    </View>
  );
}

interface SlideProps {
  item: string;
  btn_mapper: ContentPost['btn_mapper'];
}

function Slide({ item, btn_mapper }: SlideProps) {
  const { isLargeScreen } = useScreenMetrics();
  return (
    // The padding keeps lines between 35 and 70 letters, which are easiest to read.
    <Card marginH="pagePad" paddingH={isLargeScreen ? 52 : 20} paddingV={isLargeScreen ? '2xl' : 'xl'}>
      <MarkdownToReact content={item} btn_mapper={btn_mapper ?? undefined} />
    </Card>
  );
}
