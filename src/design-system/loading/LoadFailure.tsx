import { useTranslate } from '@/language/useTranslate';

import { Button } from '../kit/Button';
import { View } from '../kit/View';
import { SemanticBox } from '../kit/SemanticBox';
import { StateScreen } from './StateScreen';

export interface LoadFailureProps {
  /** A whole screen or list is missing, or one section of it. */
  size: 'screen' | 'section';
  isBusy?: boolean;
  onRetry: () => void;
}

/** In place of content that couldn't be loaded, with a button to try again. */
export function LoadFailure({ size, isBusy, onRetry }: LoadFailureProps) {
  const t = useTranslate();
  if (size === 'screen') {
    return (
      <StateScreen
        isFailure
        title={t('genericError')}
        buttonLabel={t('tryAgain')}
        isBusy={isBusy}
        onPress={onRetry}
      />
    );
  }
  return (
    <View role="status">
      <SemanticBox type="error" mx={0} message={t('genericError')}>
        <View row>
          <Button size="small" label={t('tryAgain')} busy={isBusy} onPress={onRetry} />
        </View>
      </SemanticBox>
    </View>
  );
}
