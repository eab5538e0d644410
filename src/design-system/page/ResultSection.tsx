import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Section } from './Section';
import { SwirlSeparator } from './SwirlSeparator';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface ResultSectionProps {
  /** Title and subtitle are text keys, or the texts themselves. */
  title: string;
  subtitle?: string;
  emoji: string;
  children?: ReactNode;
}

/** One chapter of the skin profile: a swirl leads to it, and an emoji opens it. */
export function ResultSection({ title, subtitle, emoji, children }: ResultSectionProps) {
  const t = useTranslate();
  return (
    <View gap="lg">
      <SwirlSeparator height={60} />
      <View gap="sm">
        <Text center aria-hidden style={{ fontSize: 48, lineHeight: 60 }}>
          {emoji}
        </Text>
        <Section title={t(title)} subtitle={subtitle && t(subtitle)} />
      </View>
      {children}
    </View>
  );
}
