import { useRef } from 'react';

import { Sheet } from '../overlays/Sheet';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';
import { ActionRow } from './ActionRow';

export interface SheetAction {
  label: string;
  icon: IconName;
  /** Called when the sheet is gone; missing for an action that only closes it. */
  onPress?: () => void;
}

interface ActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  actions: readonly SheetAction[];
}

/** A sheet with a few actions, of which the user chooses one. */
export function ActionSheet({ isOpen, onClose, title, actions }: ActionSheetProps) {
  const chosen = useRef<SheetAction>(undefined);
  // The action only runs when the sheet is gone: until then iOS dismisses whatever the action presents.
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
