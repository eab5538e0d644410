import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';

import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { pageWidth } from '@/design-system/page/Page';
import { WebPage } from '@/design-system/pictures/WebPage';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useLanguage } from '@/language/useTranslate';

import { SlideReaction } from '../parts/SlideReaction';
import { usePost, useTranslatedPostId } from '../postQueries';
import { idFrom, ownBlogPage, webPostAddress } from '../posts';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'ContentScreen'>;

/** A post on the blog, with the reactions to it below. */
export function ContentScreen({ navigation, route }: Props) {
  const { bottom } = useInsets();
  const { top } = useHeaderOffset();
  const { url, postId } = route.params ?? {};
  const opened = idFrom(postId);
  const id = useTranslatedPostId(opened);
  const { data: post } = usePost(id);
  const language = useLanguage();
  const translation = id !== opened && post && webPostAddress(post, language);
  return (
    <View flex bg={useGetBackgroundColor()} style={{ paddingTop: top }}>
      <WebPage
        address={ownBlogPage(translation || url)}
        title={post?.title ?? 'Velora'}
        onLeave={navigation.goBack}
      />
      <View style={{ height: reactionsHeight + bottom }}>
        <ScrollView tabIndex={0} contentContainerStyle={[styles.reactions, { paddingBottom: bottom + 12 }]}>
          {id !== undefined && <SlideReaction isCompact postId={id} />}
        </ScrollView>
      </View>
    </View>
  );
}

const reactionsHeight = 150;

const styles = StyleSheet.create({
  reactions: { width: '100%', maxWidth: pageWidth, alignSelf: 'center', paddingTop: 8 },
});
