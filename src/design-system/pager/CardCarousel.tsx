import { Children, isValidElement, useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useScreenMetrics } from '@/platform/device/screen';

import { Text } from '../kit/Text';
import { View } from '../kit/View';

const gap = 8;

/** Cards side by side, all as high as the one with most in it; the next one looks in at the edge. */
export function CardCarousel({ children }: { children: ReactNode }) {
  const { width } = useScreenMetrics();
  const [shown, setShown] = useState(0);
  const cards = Children.toArray(children);
  const cardWidth = width * 0.95 - 20;
  if (cards.length < 2) return <View marginH="pagePad">{cards}</View>;
  return (
    <View gap="lg">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={cardWidth + gap}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / (cardWidth + gap)))}
        contentContainerStyle={{ gap, paddingHorizontal: 12, paddingBottom: 4 }}
      >
        {cards.map((card, place) => (
          <View key={isValidElement(card) ? card.key : place} style={{ width: cardWidth }}>
            {card}
          </View>
        ))}
      </ScrollView>
      <PageDots count={cards.length} shown={Math.min(shown, cards.length - 1)} />
    </View>
  );
}

const PageDots = ({ count, shown }: { count: number; shown: number }) => (
  <View row center gap="sm" aria-hidden>
    {Array.from({ length: count }, (_, place) => (
      <View
        key={place}
        br="br100"
        bg={place === shown ? '$textPrimary' : '$backgroundDisabled'}
        style={{ width: place === shown ? 18 : 6, height: 6 }}
      />
    ))}
    <Text type="text90R" color="$textNeutralHeavy" marginL="xs">
      {shown + 1}/{count}
    </Text>
  </View>
);
