import type { ReactNode } from 'react';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import type { GroundToken } from '../colors/colorTable';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { ScreenSeparator } from '../page/ScreenSeparator';

interface DimensionBoxProps {
  /** Text key of the title. */
  title: string;
  /** The background: a colour token without its "$". */
  color?: GroundToken extends infer Token ? (Token extends `$${infer Name}` ? Name : never) : never;
  onPressFn?: () => void;
  children?: ReactNode;
}

export function DimensionBox({
  title,
  color = 'backgroundDefaultLight',
  onPressFn,
  children,
}: DimensionBoxProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  return (
    <TouchableOpacity
      margin="sm"
      br="br60"
      padding="sm"
      bg={`$${color}`}
      onPress={onPressFn}
      style={{ width: w(38) }}
    >
      <Text type="text70M" center>
        {asTitle(t(title))}
      </Text>
      <ScreenSeparator thick space="xs" />
      {children}
    </TouchableOpacity>
  );
}
