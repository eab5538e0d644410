import type { PictureName } from '@/assets/pictures/pictures';

import { Button } from './Button';
import { Image } from './Image';
import { Text } from './Text';
import { View } from './View';

export interface StateScreenProps {
  title?: string;
  subtitle?: string;
  picture?: PictureName;
  buttonLabel?: string;
  /** What the button started is still under way. */
  isBusy?: boolean;
  onPress?: () => void;
}

/** In place of content: what happened or what is missing, and the way on. */
export function StateScreen({
  title,
  subtitle,
  picture = 'emptyState',
  buttonLabel,
  isBusy,
  onPress,
}: StateScreenProps) {
  return (
    <View flex center gap="lg" padding="xl">
      <Image picture={picture} style={{ width: 220, height: 165 }} />
      {!!title && (
        <Text type="text50M" center heading={2}>
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Text center color="$textNeutralHeavy" style={{ maxWidth: 420 }}>
          {subtitle}
        </Text>
      )}
      {!!buttonLabel && <Button marginT="md" label={buttonLabel} busy={isBusy} onPress={onPress} />}
    </View>
  );
}
