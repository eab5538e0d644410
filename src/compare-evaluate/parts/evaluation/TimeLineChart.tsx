import { useState } from 'react';
import Svg, { Circle, Line, Polyline, Text as SvgText } from 'react-native-svg';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { getFontWeightAndroid } from '@/design-system/tokens/fontFaces';
import type { EffectChart } from '@/product-knowledge/ingredients/expectedEffects';

import { weekScale } from '../../weekScale';

const rowHeight = 36;
const axisHeight = 20;
const edge = 14;

interface TimeLineChartProps extends EffectChart {
  xLabel: string;
}

/** A row for each effect with a point in the week in which it shows; the earliest stands at the bottom. */
export function TimeLineChart({ data, xAxisLabels, yAxisLabels, xLabel }: TimeLineChartProps) {
  const color = useColor();
  const weekLetter = useTranslate()('builder.week', { count: 1 }).charAt(0);
  const [width, setWidth] = useState(0);
  const weeks = xAxisLabels.map((label) => Number(label.slice(1)));
  const placeOf = weekScale(weeks);
  const x = (week: number) => edge + placeOf(week) * (width - 2 * edge);
  const y = (row: number) => (yAxisLabels.length - row) * rowHeight - 20;
  const bottom = yAxisLabels.length * rowHeight;
  const text = {
    fontSize: 12,
    fill: color('$textNeutralHeavy'),
    fontFamily: getFontWeightAndroid('text90R'),
  };
  return (
    <View gap="sm" onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Svg aria-hidden width={width} height={bottom + axisHeight}>
        {weeks.map((week) => (
          <Line
            key={week}
            {...{ x1: x(week), x2: x(week), y1: 0, y2: bottom }}
            stroke={color('$line')}
            strokeDasharray="2 2"
          />
        ))}
        <Polyline
          points={data.map((point) => `${x(point.x)},${y(point.y)}`).join(' ')}
          fill="none"
          stroke={color('$label')}
          strokeWidth={1.5}
        />
        {data.map((point) => {
          // The label stands on the side of the point that the line leaves free.
          const isLate = placeOf(point.x) > 0.5;
          return (
            <SvgText
              key={point.y}
              {...text}
              x={isLate ? x(point.x) - 10 : x(point.x) + 10}
              y={y(point.y) + (isLate ? -6 : 14)}
              textAnchor={isLate ? 'end' : 'start'}
            >
              {point.y_label}
            </SvgText>
          );
        })}
        {data.map((point) => (
          <Circle key={point.y} cx={x(point.x)} cy={y(point.y)} r={5} fill={color('$iconSuccess')} />
        ))}
        <Line x1={0} x2={width} y1={bottom} y2={bottom} stroke={color('$textNeutral')} />
        {weeks.map((week) => (
          <SvgText key={week} {...text} x={x(week)} y={bottom + 15} textAnchor="middle">
            {`${weekLetter}${Math.floor(week)}`}
          </SvgText>
        ))}
      </Svg>
      <Text type="text90R" center color="$textNeutral">
        {xLabel}
      </Text>
    </View>
  );
}
