import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { hideToast, toastStore, type ShownToast } from '@/server-access/toasts/toastStore';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { labelOn } from '../colors/readable';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { useIsPageOnTop } from './layers';

const icons = { success: 'success_circle', info: 'alert_question', danger: 'alert_info' } as const;

/**
 * Shows toasts on the page; rendered once, at the app's root. Lasting toasts have room of their own below the screen,
 * or they would cover controls. Overlays show toasts themselves, because they cover this host.
 */
export function ToastHost() {
  const isOnTop = useIsPageOnTop();
  const ground = useGetBackgroundColor();
  const insets = useInsets();
  const [height, setHeight] = useState(0);
  const toasts = toastStore((state) => state.toasts);
  const lasting = toasts.filter(({ duration }) => duration === undefined);
  const passing = toasts.filter((toast) => !lasting.includes(toast));
  return (
    <>
      {/* No empty container: accessibility checks can't tell the contrast of text below one. */}
      {isOnTop && passing.length > 0 && (
        <Stacks toasts={passing} bottom={lasting.length > 0 ? height : insets.bottom} />
      )}
      {lasting.length > 0 && (
        <View
          bg={ground}
          padding="lg"
          style={{ paddingBottom: insets.bottom + 12 }}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {/* Below a modal a lasting toast is invisible but keeps its room, so that the screen doesn't move. */}
          <View gap="md" aria-hidden={!isOnTop || undefined} style={{ opacity: isOnTop ? 1 : 0 }}>
            {lasting.map((toast) => (
              <ToastCard key={toast.id} toast={toast} />
            ))}
          </View>
        </View>
      )}
    </>
  );
}

/** The short messages of `server-access/toasts`. */
export function Toasts() {
  return <Stacks toasts={toastStore((state) => state.toasts)} bottom={useInsets().bottom} />;
}

function Stacks({ toasts, bottom }: { toasts: readonly ShownToast[]; bottom: number }) {
  const { top } = useInsets();
  const stack = (position: ShownToast['position'], edge: ViewStyle) => (
    <View gap="md" pointerEvents="box-none" style={[styles.stack, edge]}>
      {toasts
        .filter((toast) => toast.position === position)
        .map((toast) => (
          <ToastCard key={toast.id} toast={toast} />
        ))}
    </View>
  );
  return (
    <>
      {stack('top', { top: top + 12 })}
      {stack('bottom', { bottom: bottom + 12 })}
    </>
  );
}

function ToastCard({ toast }: { toast: ShownToast }) {
  const color = useColor();
  const background = toast.background.startsWith('$')
    ? color(toast.background as ColorToken)
    : toast.background;
  const ink = labelOn(background);
  const { action } = toast;
  const hide = () => hideToast(toast.id);
  return (
    <View
      row
      centerV
      br="br40"
      shadow="sh30"
      selfCenter
      role={toast.kind === 'danger' ? 'alert' : 'status'}
      style={[styles.card, { backgroundColor: background }]}
    >
      <TouchableOpacity flex row gap="lg" centerV padding="lg" onPress={hide}>
        <Icon name={icons[toast.kind]} size={24} color={ink} />
        <View flex>
          <Text type="text80M" color={ink}>
            {toast.title}
          </Text>
          {!!toast.description && (
            <Text type="text80R" color={ink}>
              {toast.description}
            </Text>
          )}
        </View>
      </TouchableOpacity>
      {action && (
        <TouchableOpacity
          padding="lg"
          onPress={() => {
            hide();
            action.onPress();
          }}
        >
          <Text type="text80M" underline color={ink}>
            {action.label}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { position: 'absolute', left: 12, right: 12, zIndex: 1000 },
  card: { width: '100%', maxWidth: 480 },
});
