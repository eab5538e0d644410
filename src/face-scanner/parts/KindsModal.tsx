import { useTranslate } from '@/language/useTranslate';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

export const scanKinds = ['mainScan', 'comparisonScan'] as const;

export type ScanKind = (typeof scanKinds)[number];

/** What the two kinds of scans are for. */
export function KindsModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const t = useTranslate();
  return (
    <SimpleModal isOpen={isOpen} onClose={onClose} header={t('faceScanner.pastScans')}>
      <View gap="md" padding="sm">
        {scanKinds.map((kind) => (
          <Card key={kind} gap="xs" padding="lg">
            <Text type="text65M" color={kind === 'mainScan' ? '$textPrimary' : '$textWarning'} heading={2}>
              {t(`faceScanner.${kind}`, { count: 2 })}
            </Text>
            <Text type="text70R" lineHeight={22} color="$textNeutralHeavy">
              {t(`faceScanner.${kind}Explanation`)}
            </Text>
          </Card>
        ))}
      </View>
    </SimpleModal>
  );
}
