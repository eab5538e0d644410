import { useColor } from '../colors/colorMode';
import { View } from '../kit/View';

interface BoxScaleIndicatorProps {
  filled: number;
  total: number;
  /** Colour value of the filled boxes. */
  scaleColor: string;
  boxWidth?: number;
  boxHeight?: number;
  /** Width of the whole row, in place of a box's own. */
  totalWidth?: number;
}

/** A level on a scale, as a row of boxes. What it measures is told beside it. */
export function BoxScaleIndicator({
  filled,
  total,
  scaleColor,
  boxWidth = 24,
  boxHeight = 6,
  totalWidth,
}: BoxScaleIndicatorProps) {
  const empty = useColor()('$backgroundDisabled');
  const width = totalWidth ? (totalWidth - 4 * total) / total : boxWidth;
  const box = { width, height: boxHeight, borderRadius: boxHeight / 2 };
  return (
    <View row aria-hidden>
      {Array.from({ length: total }, (_, index) => (
        <View
          key={index}
          marginH={2}
          style={[box, { backgroundColor: index < filled ? scaleColor : empty }]}
        />
      ))}
    </View>
  );
}
