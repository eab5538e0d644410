import { memo } from 'react';

import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ContentPost } from '@/server-access/endpoints/content';

import { reactionTypes } from '../reactions';
import { PostPicture } from './PostPicture';

interface ContentElementProps {
  item: ContentPost;
  /** The user's reaction to the post; with one, the post counts as read and is shown less boldly. */
  reaction: string | undefined;
  navToStory: (post: ContentPost) => void;
}

/** A post in a list. */
export const ContentElement = memo(function ContentElement({
  item,
  reaction,
  navToStory,
}: ContentElementProps) {
  const { title, preview, main_category } = item;
  return (
    <Card row centerV gap="lg" onPress={() => navToStory(item)}>
      <PostPicture post={item}>
        {(address) => <Thumbnail source={address} width={45} contentFit="cover" />}
      </PostPicture>
      <View flex gap="xs">
        <Text type={reaction ? 'text70L' : 'text70R'} lineHeight={20} numberOfLines={2}>
          {title}
        </Text>
        <Text type="text90R" color="$textNeutral" numberOfLines={1}>
          {preview}
        </Text>
        {!!main_category && (
          <Text type="text90R" italic color="$textNeutral">
            {main_category.title}
          </Text>
        )}
      </View>
      {reaction && (
        <Text style={{ fontSize: 22, lineHeight: 28 }}>
          {reactionTypes.find(({ type }) => type === reaction)?.emoji}
        </Text>
      )}
    </Card>
  );
});
