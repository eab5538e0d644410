import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

interface ProfileTabBarProps {
  labels: readonly string[];
  index: number;
  onChangeIndex: (index: number) => void;
}

export function ProfileTabBar({ labels, index, onChangeIndex }: ProfileTabBarProps) {
  const { width, isLargeScreen } = useScreenMetrics();
  return (
    <View
      row
      selfCenter
      hidden
      padding={3}
      br="br40"
      bg="$overlayImage"
      role="tablist"
      style={{ width: width - 24, height: isLargeScreen ? 48 : 40, marginTop: 15, marginBottom: 25 }}
    >
      {labels.map((label, position) => {
        const isChosen = position === index;
        return (
          <TouchableOpacity
            key={label}
            center
            paddingH="md"
            bg={isChosen ? '$backgroundDefaultLight' : undefined}
            shadow={isChosen ? 'sh10' : undefined}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onChangeIndex(position)}
            style={{ flexGrow: 1, flexShrink: 1, borderRadius: 9 }}
          >
            <Text type="text80M" center scale color={isChosen ? '$textPrimary' : '$textNeutral'}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
