import { StyleSheet } from 'react-native';

import { FittedText } from '@/design-system/kit/FittedText';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';

export interface PickerItemState {
  isSelected: boolean;
  isItemDisabled?: boolean;
}

export interface PickerItemComponentProps {
  value: string;
  renderItemProps: PickerItemState;
  label: string;
  category?: string;
  /** An emoji, or the link of a picture. */
  emoji?: string;
}

const isLink = (emoji: string | undefined) => /^https?:\/\//.test(emoji ?? '');

const pictureSize = 32;

function Picture({ emoji, isSelected }: { emoji?: string; isSelected: boolean }) {
  const size = { width: pictureSize, height: pictureSize };
  if (isLink(emoji)) return <Image source={emoji} br="br100" contentFit="cover" style={size} />;
  if (emoji) {
    return (
      <View center aria-hidden style={[size, { opacity: isSelected ? 1 : 0.5 }]}>
        {/* "Heavy" is three drops, which share the room of one. */}
        <FittedText smallest={0.4} numberOfLines={1} style={styles.emoji}>
          {emoji}
        </FittedText>
      </View>
    );
  }
  return isSelected ? (
    <View bg="$backgroundSuccessMedium" br="br100" style={size} />
  ) : (
    <View outline br="br100" style={size} />
  );
}

/** One choice of a picker: its picture, its name, and what tells it apart. */
export function PickerItemComponent({ label, category, emoji, renderItemProps }: PickerItemComponentProps) {
  const { isSelected } = renderItemProps;
  // Our own pictures show what the examples below them name; elsewhere the line is the item's group.
  const isExplained = emoji?.startsWith(settings.serverURL);
  const details = category ? (
    <Text type="text90L" color="$textNeutral" on={isSelected ? '$violet' : '$backgroundElevatedLight'}>
      {category}
    </Text>
  ) : null;
  return (
    <View
      row
      centerV
      gap="lg"
      paddingH="pagePad"
      paddingV="md"
      bg={isSelected ? '$violet' : '$backgroundElevatedLight'}
    >
      <Picture emoji={emoji} isSelected={isSelected} />
      <View flex>
        {!isExplained && details}
        <Text type={isSelected ? 'text70M' : 'text70L'}>{label}</Text>
        {isExplained && details}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ emoji: { fontSize: 20, lineHeight: 30 } });
