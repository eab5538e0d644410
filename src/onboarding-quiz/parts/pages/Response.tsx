import { Text } from '@/design-system/kit/Text';

/** The app answers an answer. */
export function Response({ text }: { text: string }) {
  return (
    <Text type="text65M" color="$textSuccess" center aria-live="polite">
      {text}
    </Text>
  );
}
