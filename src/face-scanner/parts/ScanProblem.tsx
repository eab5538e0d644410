import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/components/Page';
import { SemanticBox } from '@/design-system/components/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface ScanProblemProps {
  message: string;
  /** The label of what can be done about it. */
  way: string;
  onPress: () => void;
}

/** In place of a result: why there is none, and how to get one. */
export function ScanProblem({ message, way, onPress }: ScanProblemProps) {
  const t = useTranslate();
  return (
    <Page hasSky isUnderHeader>
      <View marginH="pagePad">
        <SemanticBox type="error" mx={0} message={t('faceScanner.errorTitle')}>
          <Text type="text80R" on="$red">
            {message}
          </Text>
          <View row>
            <Button size="small" label={way} onPress={onPress} />
          </View>
        </SemanticBox>
      </View>
    </Page>
  );
}
