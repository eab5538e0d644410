import { Text } from '@/design-system/kit/Text';

/** A note in small print below a choice. */
export const ExplanationBox = ({ freq_key }: { freq_key?: string | null }) =>
  freq_key ? (
    <Text type="text90L" italic color="$textNeutral" lineHeight={18} style={{ marginLeft: 26 }}>
      {freq_key}
    </Text>
  ) : null;
