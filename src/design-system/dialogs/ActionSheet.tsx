import { useRef } from 'react';

import { Sheet } from '../overlays/Sheet';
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
  const chosen = useRef<SheetAction>(undefined);
  // iOS dismisses whatever is presented while the sheet is still being dismissed.
  const act = () => {
    const action = chosen.current;
    chosen.current = undefined;
    action?.onPress?.();
  };
  return (
    <Sheet isOpen={isOpen} onClose={onClose} onGone={act} title={title}>
      <View gap="md">
        {actions.map((action) => (
          <ActionRow
            key={action.label}
            label={action.label}
            icon={action.icon}
            isQuiet={!action.onPress}
            onPress={() => {
              chosen.current = action;
              onClose();
            }}
          />
        ))}
      </View>
    </Sheet>
  );
}
