import { Platform } from 'react-native';

import type { GroundToken } from '../colors/colorTable';
import { View } from '../kit/View';
import type { SpaceToken } from '../tokens/spaces';

interface ScreenSeparatorProps {
  space?: SpaceToken;
  bg?: GroundToken;
  thick?: boolean;
}

const defaultColor = Platform.OS === 'ios' ? '$line' : '$input';

export function ScreenSeparator({ space = 'sm', bg = defaultColor, thick = false }: ScreenSeparatorProps) {
  return <View marginV={space} bg={bg} style={{ height: thick ? 3 : 1, width: '100%' }} />;
}
