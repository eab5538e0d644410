import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { words } from '../words';

interface ScanProblemProps {
  /** Why the server has refused the photos, as far as it says so. */
  reason?: string | null;
  /** Replaces the text that belongs to `reason`. */
  message?: string;
  /** A button for what the user can do about the problem. */
  way?: { label: string; onPress: () => void };
  /** The page has the sky and the floating header of the results. */
  hasSky?: boolean;
}

/** In place of a scan's result: why there is none, and how to get one. */
export function ScanProblem({ reason, message, way, hasSky }: ScanProblemProps) {
  const t = useTranslate();
  const refusal = reason === 'no_face' || reason === 'several_faces' ? t(words.refused[reason]) : undefined;
  return (
    <Page hasSky={hasSky} isUnderHeader={hasSky}>
      <View marginH="pagePad">
        <SemanticBox type="error" mx={0} message={t('faceScanner.errorTitle')}>
          <Text type="text80R" on="$red">
            {message ?? refusal ?? t('faceScanner.errorBody')}
          </Text>
          {way && (
            <View row>
              <Button size="small" {...way} />
            </View>
          )}
        </SemanticBox>
      </View>
    </Page>
  );
}
