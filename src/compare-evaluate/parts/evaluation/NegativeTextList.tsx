import { Text } from '@/design-system/kit/Text';

/** The names of avoided ingredients, broken choices or neglected concerns, in one line. */
export const NegativeTextList = ({ names }: { names: readonly string[] }) =>
  names.length > 0 && (
    <Text italic center color="$textDanger">
      {names.join(', ')}
    </Text>
  );
