import { Icon } from '../kit/Icon';
import { Sheet } from '../kit/Sheet';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';

export interface SheetAction {
  label: string;
  icon: IconName;
  /** Without it the action only closes the sheet. */
  onPress?: () => void;
}

interface ActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  actions: readonly SheetAction[];
}

/** A few ways on, one of which is taken. */
export function ActionSheet({ isOpen, onClose, title, actions }: ActionSheetProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={title}>
      <View gap="md">
        {actions.map(({ label, icon, onPress }) => (
          <TouchableOpacity
            key={label}
            row
            centerV
            gap="lg"
            padding="lg"
            br="br40"
            bg={onPress && '$backgroundDefaultLight'}
            onPress={() => {
              onClose();
              onPress?.();
            }}
            style={{ minHeight: 56 }}
          >
            <View
              center
              br="br100"
              bg={onPress ? '$violet' : '$overlayNeutral'}
              style={{ width: 36, height: 36 }}
            >
              <Icon name={icon} size={18} color={onPress ? '$iconPrimary' : '$iconNeutral'} />
            </View>
            <Text
              flex
              type={onPress ? 'text70M' : 'text70R'}
              color={onPress ? '$textDefault' : '$textNeutral'}
            >
              {label}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </Sheet>
  );
}
