import { Sheet } from '../kit/Sheet';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';
import { ActionRow } from './ActionRow';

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
          <ActionRow
            key={label}
            label={label}
            icon={icon}
            isQuiet={!onPress}
            onPress={() => {
              onClose();
              onPress?.();
            }}
          />
        ))}
      </View>
    </Sheet>
  );
}
