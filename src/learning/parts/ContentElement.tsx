import { memo } from 'react';

import { CacheImage } from '@/design-system/components/CacheImage';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ContentPost } from '@/server-access/endpoints/content';

import { usePostPicture } from '../postPictures';
import { useFindContentReaction } from '../reactionQueries';
import { reactionTypes } from '../reactions';

interface ContentElementProps {
  item: ContentPost;
  navToStory: (post: ContentPost) => void;
}

/** One post of a list. With a reaction it has been read, and steps back. */
export const ContentElement = memo(function ContentElement({ item, navToStory }: ContentElementProps) {
  const { title, preview, main_category } = item;
  const picture = usePostPicture(item);
  const reaction = useFindContentReaction(item.id);
  return (
    <Card row centerV gap="lg" onPress={() => navToStory(item)}>
      <CacheImage source={picture} style={{ width: 45, height: 45, borderRadius: 10 }} />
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
