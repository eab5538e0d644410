import { useRef, type ReactNode } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import type { ColorToken } from '../colors/colorTable';
import { Icon } from './Icon';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';
import type { IconName } from './useIconPath';
import { View } from './View';

export interface SwipeAction {
  label: string;
  icon?: IconName;
  bg?: ColorToken;
  onPress: () => void;
}

export interface SwipeRowProps {
  left?: readonly SwipeAction[];
  right?: readonly SwipeAction[];
  children: ReactNode;
}

/** A row that a swipe moves aside to show what can be done with it. */
export function SwipeRow({ left, right, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  const buttons = (actions: readonly SwipeAction[] | undefined) =>
    actions &&
    (() => (
      <View row>
        {actions.map(({ label, icon, bg = '$backgroundDangerHeavy', onPress }) => (
          <TouchableOpacity
            key={label}
            center
            gap="xs"
            paddingH="md"
            bg={bg}
            onPress={() => {
              row.current?.close();
              onPress();
            }}
            style={{ minWidth: 76 }}
          >
            {icon && <Icon name={icon} color="$textDefaultLight" />}
            <Text type="text90M" color="$textDefaultLight" on={bg} center>
              {label}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    ));
  return (
    <ReanimatedSwipeable
      ref={row}
      friction={1.5}
      overshootFriction={8}
      renderLeftActions={buttons(left)}
      renderRightActions={buttons(right)}
    >
      {children}
    </ReanimatedSwipeable>
  );
}
