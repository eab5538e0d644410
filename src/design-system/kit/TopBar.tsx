import { headerHeight } from '@/platform/device/screen';

import { CloseButton } from './CloseButton';
import { Text } from './Text';
import { View } from './View';

interface TopBarProps {
  title?: string;
  onClose?: () => void;
}

/** The head of everything that opens above a page: its title in the middle, and the cross at the right. */
export const TopBar = ({ title, onClose }: TopBarProps) => (
  <View row centerV gap="sm" paddingH="sm" paddingV="xs" style={{ minHeight: headerHeight }}>
    <View style={{ width: 44 }} />
    {/* A title of two lines grows the head, and stays clear of a sheet's grip. */}
    <View flex paddingV="md">
      {!!title && (
        <Text type="text65M" center heading={2} numberOfLines={2} style={{ letterSpacing: 0.5 }}>
          {title}
        </Text>
      )}
    </View>
    {onClose ? <CloseButton onPress={onClose} /> : <View style={{ width: 44 }} />}
  </View>
);
