import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/design-system/kit/Text';
import { pageWidth } from '@/platform/device/screen';
import { setScreen } from '@/server-access/reporting/clicks';

interface ExplanationSlideProps {
  /** The slide's name in analytics. */
  name: string;
  title: string;
  children: ReactNode;
}

/** The frame of the slides that explain a product's scores. */
export function ExplanationSlide({ name, title, children }: ExplanationSlideProps) {
  useEffect(() => setScreen(name), [name]);
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.slide}>
      <Text type="text50M" center color="$textPrimary" heading={1}>
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  slide: {
    padding: 12,
    paddingBottom: 24,
    gap: 24,
    width: '100%',
    maxWidth: pageWidth,
    alignSelf: 'center',
  },
});
