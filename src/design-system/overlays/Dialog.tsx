import { use, type ReactNode } from 'react';
import { StyleSheet, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import type { GroundToken } from '../colors/colorTable';
import { Overlay, type OverlayProps } from './Overlay';
import { OverlayContext } from './overlayContext';
import { DialogHeader } from './DialogHeader';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';

export interface DialogProps extends Pick<
  OverlayProps,
  'isOpen' | 'onClose' | 'onPressOutside' | 'onGone' | 'label' | 'backdrop' | 'backdropAlpha' | 'isBlurred'
> {
  /** A sheet that rises from the bottom edge, or a card in the middle. */
  place?: 'bottom' | 'center';
  /** The title in the header, which is also the name for screen readers. */
  title?: string;
  /** Without a header a sheet has no grip to pull it down by. */
  hasHeader?: boolean;
  width?: DimensionValue;
  bg?: GroundToken;
  /** Leaves it to the caller to keep the content clear of the system's lower bar. */
  ignoresSafeArea?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Dialog({ place = 'bottom', label, ...props }: DialogProps) {
  const { isOpen, onClose, onPressOutside, onGone, backdrop, backdropAlpha, isBlurred, ...box } = props;
  return (
    <Overlay
      {...{ isOpen, onClose, onPressOutside, onGone, backdrop, backdropAlpha, isBlurred, place }}
      label={label ?? box.title}
      motion={place === 'bottom' ? 'rise' : 'fade'}
    >
      <DialogBox {...box} onClose={onClose} isSheet={place === 'bottom'} />
    </Overlay>
  );
}

type DialogBoxProps = Omit<DialogProps, keyof OverlayProps | 'place'> & {
  onClose: DialogProps['onClose'];
  isSheet: boolean;
  children?: ReactNode;
};

function DialogBox({
  isSheet,
  title,
  onClose,
  hasHeader = isSheet,
  width = isSheet ? '100%' : '85%',
  bg = '$backgroundElevatedLight',
  ignoresSafeArea,
  containerStyle,
  children,
}: DialogBoxProps) {
  const { bottom } = useInsets();
  return (
    <View
      bg={bg}
      selfCenter
      hidden
      roundedTop={isSheet}
      rounded={!isSheet}
      shadow={isSheet ? 'sh30Top' : 'sh30'}
      onLayout={use(OverlayContext)?.measure}
      style={[
        styles.box,
        { width, paddingBottom: isSheet && !ignoresSafeArea ? bottom : 0 },
        isSheet ? styles.sheet : styles.card,
        containerStyle,
      ]}
    >
      {hasHeader && <DialogHeader title={title} onClose={onClose} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxHeight: '100%', flexShrink: 1 },
  sheet: { maxWidth: 640 },
  card: { maxWidth: 560 },
});
