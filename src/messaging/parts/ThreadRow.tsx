import { useColor } from '@/design-system/colors/colorMode';
import { Avatar } from '@/design-system/kit/Avatar';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface ThreadRowProps {
  subject: string;
  isRead: boolean;
  isReadOnly: boolean;
  /** The date of the conversation, or the state of an unsent one. */
  note: string;
  onPress?: () => void;
}

export function ThreadRow({ subject, isRead, isReadOnly, note, onPress }: ThreadRowProps) {
  return (
    <Card row centerV gap="lg" onPress={onPress} style={{ minHeight: 100 }}>
      <Speakers isReadOnly={isReadOnly} />
      <View flex gap="sm">
        <Text
          type={isRead ? 'text70R' : 'text70BO'}
          lineHeight={22}
          numberOfLines={3}
          color={isRead ? '$textNeutralHeavy' : '$textDefault'}
        >
          {subject}
        </Text>
        <Text type="text90R" right color="$textNeutral">
          {note}
        </Text>
      </View>
    </Card>
  );
}

/** Pictures of those who can write in the conversation: Velora's team alone, or also the user. */
function Speakers({ isReadOnly }: { isReadOnly: boolean }) {
  const paint = useColor();
  const ring = { borderWidth: 2, borderColor: paint('$backgroundDefaultLight') } as const;
  return (
    <View aria-hidden style={{ width: 66 }}>
      <View br="br100" selfCenter={isReadOnly} style={[ring, { width: 50 }]}>
        <Avatar name="V L" size={46} bg="$backgroundSuccessMedium" />
      </View>
      {!isReadOnly && (
        <View br="br100" style={[ring, { width: 50, marginTop: -20, marginLeft: 16 }]}>
          <Avatar name="Y" size={46} />
        </View>
      )}
    </View>
  );
}
