import { useState } from 'react';
import { Animated, Easing } from 'react-native';

import { Confetti } from '../../progress/Confetti';
import { CountdownRing } from '../../progress/CountdownRing';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

function Moments() {
  const [bursts, setBursts] = useState(0);
  const [left] = useState(() => new Animated.Value(0.7));
  const runOut = () => {
    left.setValue(1);
    Animated.timing(left, {
      toValue: 0,
      duration: 5000,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  };
  return (
    <>
      <Example name="Time that runs out">
        <View hidden center gap="lg" padding="lg" br="br40" bg="$backgroundGeneralMedium">
          <CountdownRing left={left} size={180}>
            <Text type="text40BO" on="$backgroundGeneralMedium">
              5 s
            </Text>
          </CountdownRing>
          <Button size="small" label="Start" onPress={runOut} />
        </View>
      </Example>
      <Example name="Something was finished">
        <Button selfCenter label="Celebrate" onPress={() => setBursts(bursts + 1)} />
      </Example>
      {bursts > 0 && <Confetti key={bursts} />}
    </>
  );
}

export const moments: GalleryPage = { title: 'Moments', Examples: Moments };
