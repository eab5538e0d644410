import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { changeLanguage } from '@/language/changeLanguage';
import { useLanguage } from '@/language/useTranslate';

import { currentColorMode, setColorMode, useKitMode } from '../colors/colorMode';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Button } from '../kit/Button';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { AlertHost } from '../overlays/AlertHost';
import { ToastHost } from '../overlays/ToastHost';
import type { GalleryPage } from './GalleryPage';

interface GalleryProps {
  pages: readonly GalleryPage[];
  /** Title of the first page to show. */
  initialPage?: string;
}

/** The design system at a glance, for developers: every component in every state, in both modes. */
export function Gallery({ pages, initialPage }: GalleryProps) {
  const [title, setTitle] = useState(initialPage ?? pages[0]?.title);
  const mode = useKitMode();
  const otherLanguage = useLanguage() === 'es' ? 'en' : 'es';
  const page = pages.find((candidate) => candidate.title === title) ?? pages[0];
  return (
    <View flex bg={useGetBackgroundColor()} role="main">
      <View row centerV gap="sm" bottomLine paddingL="pagePad" role="navigation">
        <Button
          size="xSmall"
          icon={mode === 'dark' ? 'day' : 'night'}
          aria-label="Change colour mode"
          onPress={() => setColorMode(currentColorMode() === 'dark' ? 'light' : 'dark')}
        />
        <Button
          size="xSmall"
          label={otherLanguage}
          aria-label={`Change language to ${otherLanguage}`}
          onPress={() => void changeLanguage(otherLanguage)}
        />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pages}>
          {pages.map((candidate) => (
            <Button
              key={candidate.title}
              size="xSmall"
              label={candidate.title}
              outline={candidate !== page}
              aria-current={candidate === page ? 'page' : undefined}
              onPress={() => setTitle(candidate.title)}
            />
          ))}
        </ScrollView>
      </View>
      {page && (
        <ScrollView key={page.title} tabIndex={0} contentContainerStyle={styles.page}>
          <Text type="heading" heading={1} marginB="lg">
            {page.title}
          </Text>
          <page.Examples />
        </ScrollView>
      )}
      <AlertHost />
      <ToastHost />
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { gap: 6, paddingVertical: 12, paddingRight: 12 },
  page: { padding: 12 },
});
