import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { WizardActions } from '@/design-system/page/WizardActions';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface SlideProps {
  title: string;
  explanation?: string;
  /** Whether the page has a valid answer. */
  isValid?: boolean;
  onNext?: () => void;
  /** Buttons in place of "Next". */
  actions?: ReactNode;
  children?: ReactNode;
}

/** One question of the form: what is asked, room for the answer, and the way on under the thumb. */
export function Slide({ title, explanation, isValid = false, onNext, actions, children }: SlideProps) {
  const t = useTranslate();
  return (
    <View flex>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View centerH gap="xs" paddingH="lg" marginB="lg">
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {title}
          </Text>
          {!!explanation && (
            <Text type="text80R" color="$textNeutralHeavy" center>
              {explanation}
            </Text>
          )}
        </View>
        {children}
      </ScrollView>
      {(onNext || actions) && (
        <WizardActions>
          {actions ?? (
            <Button size="large" fullWidth label={t('next')} disabled={!isValid} onPress={onNext} />
          )}
        </WizardActions>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 12, paddingTop: 4, paddingBottom: 24 },
});
