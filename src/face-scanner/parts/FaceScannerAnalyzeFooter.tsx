import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { View } from '@/design-system/kit/View';

import { AnalyzeButton } from './AnalyzeButton';

/** The way to a scan once more, for who has read to the end. */
export function FaceScannerAnalyzeFooter({ navToReanalyze }: { navToReanalyze: () => void }) {
  return (
    <View gap="lg" marginH="pagePad">
      <SwirlSeparator height={50} />
      <AnalyzeButton onPress={navToReanalyze} />
    </View>
  );
}
