import { Text } from '@/design-system/kit/Text';

/** What is missing or in the way, in one line. */
export const NegativeTextList = ({ names }: { names: readonly string[] }) =>
  names.length > 0 && (
    <Text italic center color="$textDanger">
      {names.join(', ')}
    </Text>
  );
