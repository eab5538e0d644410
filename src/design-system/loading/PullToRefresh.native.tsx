import { RefreshControl } from 'react-native';

import { useColor } from '../colors/colorMode';
import type { PullToRefreshProps } from './PullToRefresh';

export function PullToRefresh({ isRefreshing, onRefresh, topOffset = 0, children }: PullToRefreshProps) {
  const color = useColor()('$iconPrimary');
  return children(
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      progressViewOffset={topOffset}
      colors={[color]}
      tintColor={color}
    />,
  );
}
