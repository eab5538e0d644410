import type { PictureName } from '@/assets/pictures/pictures';

import { Button } from '../kit/Button';
import { Image } from '../kit/Image';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

export interface StateScreenProps {
  title?: string;
  subtitle?: string;
  picture?: PictureName;
  buttonLabel?: string;
  /** Whether the action that the button started is still under way. */
  isBusy?: boolean;
  onPress?: () => void;
  /** Whether something went wrong: a screen reader says so at once. */
  isFailure?: boolean;
}

/** In place of content: what happened or what is missing, and the way on. */
export function StateScreen({
  title,
  subtitle,
  picture = 'emptyState',
  buttonLabel,
  isBusy,
  onPress,
  isFailure,
}: StateScreenProps) {
  return (
    <View flex center gap="lg" padding="xl" role={isFailure ? 'alert' : undefined}>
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
