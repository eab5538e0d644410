import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { SegmentedControl } from '@/design-system/fields/SegmentedControl';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

import { ScannerFrame } from './ScannerFrame';

/** What the camera is used for: a barcode, or a photo of the ingredient list. */
export type ScannerMode = 'barcode' | 'photo';

const modes: readonly ScannerMode[] = ['barcode', 'photo'];

interface ScannerOverlayProps {
  mode: ScannerMode;
  onChangeMode: (mode: ScannerMode) => void;
  /** The barcode that is being looked up. */
  barcode?: string;
  onCapture: () => void;
}

/** Over the live picture: what to do, where to hold the pack, and the other way to scan. */
export function ScannerOverlay({ mode, onChangeMode, barcode, onCapture }: ScannerOverlayProps) {
  const t = useTranslate();
  const paint = useColor();
  const width = useScreenMetrics().w(85);
  const instruction = t(mode === 'barcode' ? 'scanScreen.barcode' : 'scanScreen.photo.title');
  return (
    <View fill spread centerH gap="lg" paddingT="lg">
      <View padding="lg" br="br40" style={{ width, backgroundColor: paint('black', 0.65) }}>
        <Text
          center
          type="text70M"
          color="white"
          highlight="ingredient list"
          highlightStyle={{ color: paint('violet70'), fontFamily: 'Outfit-Medium' }}
        >
          {[instruction, barcode].filter(Boolean).join(' ')}
        </Text>
      </View>
      <ScannerFrame isForPhoto={mode === 'photo'} onCapture={onCapture} />
      <View style={{ width, marginBottom: 40 }}>
        <SegmentedControl
          hasBoth
          aria-label={t('homeShortcuts.scan')}
          segments={[
            { label: t('txtBarcode'), icon: 'barcode' },
            { label: t('txtIngredients'), icon: 'camera' },
          ]}
          index={modes.indexOf(mode)}
          onChangeIndex={(index) => onChangeMode(modes[index]!)}
        />
      </View>
    </View>
  );
}
