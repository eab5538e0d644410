import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { wantsLessMotion } from '@/design-system/motion/reducedMotion';
import { setScreen } from '@/server-access/reporting/clicks';

import type { PageProps } from './pagerRoute';

interface FrameProps extends Partial<PageProps> {
  /** The page's name in usage reports. */
  name: string;
  title: string;
  subtitle?: string;
  emoji?: string;
  /** Saves the answer when the user goes on; missing on pages that save it at once. */
  save?: () => void;
  /** Disables "next", but not "skip". */
  disabled?: boolean;
  /** The app's friendly reply to the answer, shown below it. */
  response?: string | false;
  children: ReactNode;
}

/** A page with one question to the user. It has buttons to go on if there is a `route`. */
export function Page({
  name,
  title,
  subtitle,
  emoji,
  save,
  disabled,
  response,
  route,
  jumpTo,
  children,
}: FrameProps) {
  const t = useTranslate();
  useEffect(() => setScreen(`Onboarding_${name}`), [name]);

  const scroller = useRef<ScrollView>(null);
  const [wasAnswered] = useState(!!response);
  /**
   * Scrolls to the response, which small phones have below the options; not for a page that was answered before,
   * whose options should be seen first.
   */
  const showResponse = () => {
    if (!wasAnswered) scroller.current?.scrollToEnd({ animated: !wantsLessMotion() });
  };

  const goNext = () => {
    save?.();
    if (route?.next) jumpTo?.(route.next);
    if (route?.isLast) route.skipFn?.();
  };

  return (
    <View flex>
      <ScrollView
        ref={scroller}
        tabIndex={0}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View gap="md">
          {!!emoji && (
            <Text type="heading_xl" lineHeight={60} center>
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
        {!!response && (
          <Text type="text65M" color="$textSuccess" center aria-live="polite" onLayout={showResponse}>
            {response}
          </Text>
        )}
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
