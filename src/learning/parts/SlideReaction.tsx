import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { inBackground } from '@/platform/crash-reports/inBackground';

import { usePost } from '../postQueries';
import { react, useContentReactions, useOwnReactions } from '../reactionQueries';
import { processPostReactions, reactionShares, reactionTypes, type ReactionType } from '../reactions';

interface SlideReactionProps {
  postId: number;
  /** Scrolls to the statistics, which appear below after a reaction. */
  scrollToBottom?: () => void;
  /** A smaller layout for the box below a web page. */
  isCompact?: boolean;
}

/** Asks for the reader's reaction to a post, then shows those of others. */
export function SlideReaction({ postId, scrollToBottom, isCompact }: SlideReactionProps) {
  const t = useTranslate();
  const own = useOwnReactions()(postId);
  const choose = (type: ReactionType) => {
    inBackground(react(postId, own === type ? undefined : type), 'The reaction was not saved');
    scrollToBottom?.();
  };
  return (
    <View gap="xl">
      <Card gap={isCompact ? 'xs' : 'lg'} marginH="pagePad" paddingV={isCompact ? 'md' : 'xl'}>
        <Text type={isCompact ? 'text80M' : 'text65M'} color="$textPrimary" center heading={2}>
          {t('postReactionQ')}
        </Text>
        <View row wrap centerH top>
          {reactionTypes.map(({ type, emoji }) => {
            const isChosen = own === type;
            const isQuiet = own !== undefined && !isChosen;
            return (
              <TouchableOpacity
                key={type}
                centerH
                gap="xs"
                aria-pressed={isChosen}
                onPress={() => choose(type)}
                style={styles.choice}
              >
                <View
                  center
                  br="br50"
                  bg={isChosen ? '$violet' : '$overlayNeutral'}
                  outline={isChosen ? '$outlinePrimary' : '$transparent'}
                  style={[styles.tile, isQuiet && { opacity: 0.3 }]}
                >
                  <Text style={styles.emoji}>{emoji}</Text>
                </View>
                <Text
                  type={isQuiet ? 'text90L' : isChosen ? 'text90M' : 'text90R'}
                  color={isQuiet ? '$textNeutral' : isChosen ? '$textPrimary' : '$textDefault'}
                  center
                >
                  {t(`postReactions.${type}`)}
                </Text>
              </TouchableOpacity>
            );
          })}
        </View>
      </Card>
      {own && <SwirlSeparator height={50} />}
      {own && <Statistics postId={postId} own={own} />}
    </View>
  );
}

function Statistics({ postId, own }: { postId: number; own: string }) {
  const t = useTranslate();
  const { data: post } = usePost(postId);
  const { data: ownReactions = [] } = useContentReactions();
  const others = processPostReactions(post ?? {}, ownReactions);
  if (others.size === 0) return null;
  return (
    <Card gap="lg" marginH="pagePad" paddingV="xl">
      <Text type="text65M" color="$textPrimary" center heading={2}>
        {t('reactionStats')}
      </Text>
      {reactionShares(others, own).map(({ type, emoji, color, share }) => {
        const look =
          type === own
            ? ({ type: 'text80M', color: '$textDefault' } as const)
            : ({ type: 'text80L', color: '$textNeutralHeavy' } as const);
        return (
          <View key={type} row centerV gap="lg">
            <Text style={styles.rowEmoji}>{emoji}</Text>
            <View flex gap="xs">
              <View row spread gap="md">
                <Text flex {...look}>
                  {t(`postReactions.${type}`)}
                </Text>
                <Text {...look}>{share}%</Text>
              </View>
              <View style={{ opacity: type === own ? 1 : 0.6 }}>
                <ProgressBar value={share} color={color} />
              </View>
            </View>
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  choice: { width: '20%', minWidth: textWidth(58), paddingVertical: 4, paddingHorizontal: 2 },
  tile: { width: 50, height: 50 },
  emoji: { fontSize: 28, lineHeight: 36 },
  rowEmoji: { fontSize: 22, lineHeight: 28, width: 30, textAlign: 'center' },
});
