import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { SavedBadge } from '@/product-cards/badges';
import type { ContentPost } from '@/server-access/endpoints/content';
import { simpleClick } from '@/server-access/reporting/clicks';

import { PostPicture } from './PostPicture';

interface ContentCardVerticalImageProps {
  item: ContentPost;
  /** The name of the card's row, for analytics. */
  row: string;
  navToStory: (post: ContentPost) => void;
}

/** A post in a row of cards. */
export const ContentCardVerticalImage = ({ item, row, navToStory }: ContentCardVerticalImageProps) => (
  <PostPicture post={item}>
    {(picture) => (
      <PictureCard
        id={`${row}_${item.id}`}
        title={item.title}
        preview={item.preview}
        picture={picture}
        likes={item.saved_count ?? item.contentReactions?.length}
        onPress={() => navToStory(item)}
      />
    )}
  </PostPicture>
);

interface PictureCardProps {
  id: string;
  title: string;
  preview?: string | null;
  picture: string | null | undefined;
  likes?: number;
  onPress: () => void;
}

export function PictureCard({ id, title, preview, picture, likes, onPress }: PictureCardProps) {
  const { w } = useScreenMetrics();
  useEffect(() => void simpleClick(id), [id]);
  return (
    <Card padding={0} onPress={onPress} style={{ width: textWidth(w(45)) }}>
      <CacheImage source={picture} style={styles.picture} />
      <View flex gap="xs" padding="lg">
        <Text type="text80M" numberOfLines={4}>
          {title}
        </Text>
        <Text type="text90R" color="$textNeutral" numberOfLines={2}>
          {preview}
        </Text>
        {likes !== undefined && (
          <View right style={styles.likes}>
            <SavedBadge count={likes} />
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { height: 115, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  likes: { marginTop: 'auto', paddingTop: 4 },
});
