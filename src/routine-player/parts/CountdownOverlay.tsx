import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useColumnInset, useScreenMetrics } from '@/platform/device/screen';

/** The countdown before the routine begins, which covers all but the controls. */
export function CountdownOverlay({ count }: { count: number }) {
  const size = useScreenMetrics().w(80);
  const inset = useColumnInset();
  return (
    <View fill center style={{ marginHorizontal: -inset, backgroundColor: 'rgba(0,0,0,0.5)' }}>
      <Text
        role="timer"
        color="$textPrimary"
        fontWeight={600}
        style={{ fontSize: size, lineHeight: size * 1.2 }}
      >
        {count}
      </Text>
    </View>
  );
}
