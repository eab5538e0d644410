import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { formatDateToFull } from '@/language/dates';
import { AddedEdited } from '@/design-system/texts/AddedEdited';

interface RoutineCardProps {
  routineName: string;
  creation_date?: string | null;
  /** Whether this is the routine in use. */
  isDefault: boolean;
  onPress: () => void;
}

export function RoutineCard({ routineName, creation_date, isDefault, onPress }: RoutineCardProps) {
  return (
    <Card row centerV gap="lg" isQuiet={!isDefault} onPress={onPress} style={{ minHeight: 64 }}>
      <View flex gap="xs">
        <Text
          type={isDefault ? 'text65M' : 'text70R'}
          numberOfLines={1}
          color={isDefault ? '$textDefault' : '$textNeutral'}
        >
          {routineName}
        </Text>
        <AddedEdited createdAt={creation_date ? formatDateToFull(creation_date) : undefined} center={false} />
      </View>
      {isDefault && <Icon group="icons.filled" name="star" size={24} color="$iconPrimary" />}
    </Card>
  );
}
