import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { View } from '@/design-system/kit/View';

import { AnalyzeButton } from './AnalyzeButton';

/** Repeats the button that opens the face scanner at the end of a long page. */
export function FaceScannerAnalyzeFooter({ navToReanalyze }: { navToReanalyze: () => void }) {
  return (
    <View gap="lg" marginH="pagePad">
      <SwirlSeparator height={50} />
      <AnalyzeButton onPress={navToReanalyze} />
    </View>
  );
}
