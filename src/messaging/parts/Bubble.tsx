import { CacheImage } from '@/design-system/pictures/CacheImage';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { formatDateToFullTime } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { isOwnPicture } from '@/markup/isOwnPicture';
import { splitAtPictures } from '@/markup/pictureMarks';
import { useScreenMetrics } from '@/platform/device/screen';
import { navigateWithRef } from '@/routing/navigationRef';
import type { MainStackParams } from '@/routing/routes';
import type { SupportMessage } from '@/server-access/endpoints/messages';

import { words } from '../words';

interface BubbleProps {
  message: SupportMessage;
  /** Missing once the server has the message. */
  state?: 'sending' | 'notSent';
  onRetry?: () => void;
  onDelete?: () => void;
}

/** A message of a conversation. The user's own stand at the right, on green. */
export function Bubble({ message, state, onRetry, onDelete }: BubbleProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const { user, velora, time, button } = message;
  const text = velora ?? user;
  if (!text) return null;
  const isOwn = Boolean(user);
  const width = w(90) - 12;
  const pieces = splitAtPictures(text).map((piece) => {
    if ('text' in piece) return piece;
    const address = piece.picture.trim();
    return /^https:/i.test(address) || isOwnPicture(address) ? { picture: address } : { text: address };
  });
  const on = isOwn ? '$green' : undefined;
  return (
    <View
      bg={on ?? '$backgroundDefaultLight'}
      shadow={isOwn ? undefined : 'sh10'}
      br="br50"
      padding="lg"
      gap="sm"
      style={[
        { maxWidth: width, minWidth: 180 },
        isOwn
          ? { alignSelf: 'flex-end', borderBottomRightRadius: 0 }
          : { alignSelf: 'flex-start', borderBottomLeftRadius: 0 },
      ]}
    >
      <Text type="text80M" color={isOwn ? '$textSuccess' : '$textPrimary'} on={on}>
        {isOwn ? t(words.you) : 'Velora'}
      </Text>
      {pieces.map((piece, place) =>
        'picture' in piece ? (
          <CacheImage
            key={place}
            source={piece.picture}
            style={{ width: width - 24, aspectRatio: 1, borderRadius: 12, marginVertical: 6 }}
          />
        ) : (
          <TextBold key={place} thinBold text={piece.text.trim()} mainColor="$textDefault" lineHeight={22} />
        ),
      )}
      {pieces.length > 1 && button && (
        <Button selfCenter marginV="sm" label={t('chat.seeNow')} onPress={() => follow(button)} />
      )}
      <Text type="text90R" right color="$textNeutral" on={on}>
        {state ? t(words[state]) : formatDateToFullTime(time)}
      </Text>
      {state === 'notSent' && (
        <View row right gap="md">
          <Button ghost size="small" label={t('delete')} onPress={onDelete} />
          <Button ghost size="small" label={t('tryAgain')} onPress={onRetry} />
        </View>
      )}
    </View>
  );
}

/**
 * Opens the screen that a message's button names by stack, screen and parameters. A product is named by its id alone.
 */
function follow([stack, screen, params]: NonNullable<SupportMessage['button']>) {
  const { item } = (params ?? {}) as { item?: unknown };
  const route =
    screen === 'ProductDetails'
      ? { screen, params: { item: { id: item }, mode: 'getFull' } }
      : { screen, params };
  navigateWithRef(stack as keyof MainStackParams, route as never);
}
