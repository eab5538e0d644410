import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { SeeAllLogsBtn } from '@/daily-tracking/SeeAllLogsBtn';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface WrapperProps {
  /** The start of the text keys of the card. */
  tKey: string;
  detailsFn?: () => void;
  addOverlay?: boolean;
  /** The style of the box around the content. */
  extraStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card of the product screen, with a heading. */
export function Wrapper({ tKey, detailsFn, addOverlay = false, extraStyle, children }: WrapperProps) {
  const t = useTranslate();
  return (
    <View gap="lg">
      {detailsFn && <SeeAllLogsBtn tKey="listEval.navTo" onSeeAllPress={detailsFn} />}
      <View gap="xs">
        <Text type="text50M" center color="$textPrimary" heading={2}>
          {t(`results.headers.${tKey}.header`)}
        </Text>
        <Text type="text80R" center italic color="$textNeutralLight">
          {t(`results.headers.${tKey}.subheader`)}
        </Text>
      </View>
      {children && (
        <View rounded bg={addOverlay ? '$overlayCard' : undefined} style={extraStyle}>
          {children}
        </View>
      )}
    </View>
  );
}
