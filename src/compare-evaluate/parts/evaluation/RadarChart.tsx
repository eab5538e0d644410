import Svg, { Line, Polygon, Text as SvgText } from 'react-native-svg';

import { useColor } from '@/design-system/colors/colorMode';
import { getFontWeightAndroid } from '@/design-system/tokens/fontFaces';
import { useScreenMetrics } from '@/platform/device/screen';

interface RadarChartProps {
  /** A value for each axis, by its name. */
  data: Readonly<Record<string, number>>;
  /** The value on the outermost ring; the rings stand at the whole numbers. */
  maximum: number;
}

/** Half the length of an axis name, which is written along its axis outside the rings. */
const halfName = 44;

/** Values on axes around a centre: the larger the area, the better. */
export function RadarChart({ data, maximum }: RadarChartProps) {
  const color = useColor();
  const { w } = useScreenMetrics();
  const size = Math.min(w(80), 360);
  const centre = size / 2;
  const radius = centre - 2 * halfName;
  const axes = Object.entries(data);
  const angleOf = (axis: number) => (axis * 2 * Math.PI) / axes.length;
  const point = (axis: number, distance: number) => ({
    x: centre + distance * Math.sin(angleOf(axis)),
    y: centre - distance * Math.cos(angleOf(axis)),
  });
  const polygon = (distances: readonly number[]) =>
    distances
      .map((distance, axis) => point(axis, distance))
      .map(({ x, y }) => `${x},${y}`)
      .join(' ');
  const ring = (value: number) => polygon(axes.map(() => (radius * value) / maximum));
  return (
    <Svg aria-hidden width={size} height={size}>
      {Array.from({ length: maximum }, (_, value) => (
        <Polygon key={value} points={ring(value + 1)} fill="none" stroke={color('$line')} />
      ))}
      {axes.map(([name], axis) => {
        const { x, y } = point(axis, radius);
        return <Line key={name} x1={centre} y1={centre} x2={x} y2={y} stroke={color('$line')} />;
      })}
      <Polygon
        points={polygon(axes.map(([, value]) => (radius * value) / maximum))}
        fill={color('$iconGeneral')}
        fillOpacity={0.7}
      />
      {axes.map(([name], axis) => (
        <AxisName
          key={name}
          name={name}
          {...point(axis, radius + halfName)}
          angle={angleOf(axis)}
          count={axes.length}
        />
      ))}
    </Svg>
  );
}

/** The name of an axis, written along it but never upside down. */
function AxisName({
  name,
  x,
  y,
  angle,
  count,
}: {
  name: string;
  x: number;
  y: number;
  angle: number;
  count: number;
}) {
  const color = useColor();
  const turn = (angle * 180) / Math.PI - 90;
  const upright = turn > 90 ? turn - 180 : turn < -90 ? turn + 180 : turn;
  return (
    <SvgText
      x={x}
      y={y}
      textAnchor="middle"
      alignmentBaseline="middle"
      rotation={upright}
      origin={`${x}, ${y}`}
      fontSize={Math.max(10, 15 - count)}
      fontFamily={getFontWeightAndroid('text90R')}
      fill={color('$textDefault')}
    >
      {name}
    </SvgText>
  );
}
