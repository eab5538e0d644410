import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { setScreen } from '@/server-access/reporting/clicks';

import type { PageProps } from './pagerRoute';

interface FrameProps extends Partial<PageProps> {
  /** What reports call the page. */
  name: string;
  title: string;
  subtitle?: string;
  emoji?: string;
  /** Keeps the answer, on pages that do so only when the user goes on. */
  save?: () => void;
  /** Holds for the main button only. */
  disabled?: boolean;
  children: ReactNode;
}

/** One question to the user, and the way on: none where the content is the way itself. */
export function Page({ name, title, subtitle, emoji, save, disabled, route, jumpTo, children }: FrameProps) {
  const t = useTranslate();
  useEffect(() => setScreen(`Onboarding_${name}`), [name]);

  const goNext = () => {
    save?.();
    if (route?.next) jumpTo?.(route.next);
    if (route?.isLast) route.skipFn?.();
  };

  return (
    <View flex>
      <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View centerH gap="md">
          {!!emoji && (
            <Text type="heading_xl" lineHeight={60}>
              {emoji}
            </Text>
          )}
          <Text type="heading" lineHeight={30} color="$textPrimary" center heading={1}>
            {title}
          </Text>
          {!!subtitle && (
            <Text type="text70L" color="$textNeutralHeavy" center>
              {subtitle}
            </Text>
          )}
        </View>
        {children}
      </ScrollView>
      {route && (
        <View gap="xs" paddingH="pagePad" paddingV="md">
          <Button
            size="large"
            label={t(route.isLast ? 'done' : 'next')}
            disabled={disabled}
            onPress={goNext}
          />
          {!route.isLast && (
            <Button ghost label={t('skip')} onPress={route.from_home ? route.skipFn : goNext} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 12, paddingVertical: 12 },
});
