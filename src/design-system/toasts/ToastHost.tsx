import { StyleSheet } from 'react-native';

import { hideToast, toastStore, type ShownToast } from '@/server-access/toasts/toastStore';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { labelOn } from '../colors/readable';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { useIsPageOnTop } from '../overlays/layers';

const icons = { success: 'success_circle', info: 'alert_question', danger: 'alert_info' } as const;

/** The root has one. A toast below an open modal couldn't be seen, so every overlay shows them itself. */
export const ToastHost = () => (useIsPageOnTop() ? <Toasts /> : null);

/** The short messages of `server-access/toasts`. */
export function Toasts() {
  const toasts = toastStore((state) => state.toasts);
  const insets = useInsets();
  const at = (position: ShownToast['position']) =>
    toasts
      .filter((toast) => toast.position === position)
      .map((toast) => <ToastCard key={toast.id} toast={toast} />);
  return (
    <View
      fill
      spread
      padding="pagePad"
      pointerEvents="box-none"
      style={[styles.host, { paddingTop: insets.top + 12, paddingBottom: insets.bottom + 12 }]}
    >
      <View gap="md" pointerEvents="box-none">
        {at('top')}
      </View>
      <View gap="md" pointerEvents="box-none">
        {at('bottom')}
      </View>
    </View>
  );
}

function ToastCard({ toast }: { toast: ShownToast }) {
  const color = useColor();
  const background = toast.background.startsWith('$')
    ? color(toast.background as ColorToken)
    : toast.background;
  const ink = labelOn(background);
  return (
    <TouchableOpacity
      row
      gap="lg"
      centerV
      padding="lg"
      br="br40"
      shadow="sh30"
      selfCenter
      role={toast.kind === 'danger' ? 'alert' : 'status'}
      onPress={() => hideToast(toast.id)}
      style={[styles.card, { backgroundColor: background }]}
    >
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
  );
}

const styles = StyleSheet.create({
  host: { zIndex: 1000 },
  card: { width: '100%', maxWidth: 480 },
});
