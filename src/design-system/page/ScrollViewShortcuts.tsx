import { type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { Button } from '../kit/Button';
import { RowScroller } from './RowScroller';

interface ScrollViewShortcutsProps<Key extends string> {
  /** The sections, each named by the key of its text. */
  data: readonly Key[];
  scrollToCard: (section: Key) => void;
  style?: StyleProp<ViewStyle>;
}

/** Jumps to the sections of a long page. */
export function ScrollViewShortcuts<Key extends string>({
  data,
  scrollToCard,
  style,
}: ScrollViewShortcutsProps<Key>) {
  const t = useTranslate();
  return (
    <RowScroller style={style} contentContainerStyle={{ paddingVertical: 8 }}>
      {data.map((key) => (
        <Button
          key={key}
          bg="$backgroundDefaultLight"
          label={t<string>(key)}
          onPress={() => scrollToCard(key)}
        />
      ))}
    </RowScroller>
  );
}
