import { useMemo } from 'react';
import { Text as Run, type TextStyle } from 'react-native';

import type { ColorToken } from '../colors/colorTable';
import { Text } from '../kit/Text';
import { textSize } from '../kit/textSize';
import { View } from '../kit/View';
import { boldRuns } from './boldRuns';

interface TextBoldProps {
  text?: string | null;
  mainColor?: ColorToken;
  boldColor?: ColorToken;
  fontSize?: number;
  lineHeight?: number;
  thinBold?: boolean;
  textAlign?: TextStyle['textAlign'];
  flex?: boolean;
  marginH?: number;
}

/** One paragraph in which the runs between double asterisks are set off. */
export function TextBold({
  text,
  mainColor = '$textNeutralHeavy',
  boldColor = '$textPrimary',
  fontSize = 16,
  lineHeight = 20,
  thinBold = false,
  textAlign,
  flex,
  marginH = 0,
}: TextBoldProps) {
  const segments = useMemo(() => boldRuns(text), [text]);
  if (!segments.length) return null;
  const setOff = boldColor === '$textNeutralHeavy' ? mainColor : boldColor;
  const size = { fontSize: textSize(fontSize), lineHeight: textSize(lineHeight) };
  return (
    <View marginH={marginH} flex={flex}>
      <Text color={mainColor} style={[size, { textAlign }]}>
        {segments.map(({ words, isBold }, index) =>
          isBold ? (
            <Text key={index} type={thinBold ? 'text80R' : 'text80M'} color={setOff} style={size}>
              {words}
            </Text>
          ) : (
            <Run key={index}>{words}</Run>
          ),
        )}
      </Text>
    </View>
  );
}
