import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';

import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { KeyboardAvoider } from '@/design-system/kit/KeyboardAvoider';
import { View } from '@/design-system/kit/View';

interface WrapperProps {
  /** Covers the page and blocks touches during a request. */
  isBusy?: boolean;
  children: ReactNode;
}

/** A page with a form on a card that stays clear of the keyboard. */
export function Wrapper({ isBusy, children }: WrapperProps) {
  return (
    <KeyboardAvoider top={useHeaderHeight()}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        contentContainerStyle={styles.content}
      >
        <View gap="xl" padding="xl" bg="$backgroundDefaultLight" style={styles.card}>
          {children}
        </View>
      </ScrollView>
      {isBusy && <LoadingVelora />}
    </KeyboardAvoider>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 12 },
  card: { borderRadius: 40, width: '100%', maxWidth: 480, alignSelf: 'center' },
});
