import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import dayjs from 'dayjs';
import { useCallback, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { IconButton } from '@/design-system/kit/IconButton';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Chip } from '@/design-system/kit/Chip';
import { Icon } from '@/design-system/kit/Icon';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import type { FaceScan } from '@/server-access/endpoints/faceScans';
import { simpleClick } from '@/server-access/reporting/clicks';

import { faceScanStore } from '../faceScanStore';
import { KindsModal, scanKinds, type ScanKind } from '../parts/KindsModal';
import { ScanCard } from '../parts/ScanCard';
import type { FaceScannerRoutes } from '../routes';
import { isFinishedScan, isMainScan, useGetScans } from '../scanQueries';

type Props = NativeStackScreenProps<FaceScannerRoutes['ProfileStack'], 'FaceScannerHistory'>;

const kindOf = (scan: FaceScan): ScanKind => (isMainScan(scan) ? 'mainScan' : 'comparisonScan');

/** All scans of the user's face, to open one of them again. */
export function FaceScannerHistory({ navigation, route: { params } }: Props) {
  const t = useTranslate();
  const { top } = useHeaderOffset();
  const fromComparison = Boolean(params?.from_comparison);
  const [filter, setFilter] = useState<ScanKind | undefined>(fromComparison ? 'comparisonScan' : undefined);
  const query = useGetScans();
  const shown = query.data?.filter((scan) => !filter || kindOf(scan) === filter);
  const newest = query.data?.find(isFinishedScan);

  const renderRow = useCallback(
    (scan: FaceScan) => {
      const open = () => {
        if (!isMainScan(scan)) {
          navigation.popTo('FaceScannerComparison', { item: scan, selectedFromHistory: true });
          return;
        }
        faceScanStore.getState().selectFromHistory(scan);
        navigation.popTo('FaceScannerResults', undefined, { merge: true });
      };
      return <ScanCard scan={scan} onPress={open} />;
    },
    [navigation],
  );
  const scanAgain = () => {
    simpleClick('faceScanner_navToReanalize');
    navigation.replace('FaceScanner', { reanalyze: true });
  };

  return (
    <Page hasList>
      <PagedList
        query={{ ...query, data: shown }}
        renderRow={renderRow}
        source="products"
        topOffset={top}
        header={
          <View gap="lg" padding="pagePad">
            <Text type="text50M" color="$textPrimary" center heading={1}>
              {t('faceScanner.pastScans')}
            </Text>
            {!fromComparison && <KindFilter filter={filter} onChange={setFilter} />}
          </View>
        }
        footer={
          !fromComparison &&
          filter !== 'comparisonScan' &&
          query.data?.length !== 0 && <ScanAgain scannedAt={newest?.createdAt} onPress={scanAgain} />
        }
        skeleton={
          <View gap="md" paddingH="pagePad">
            {[1, 2, 3, 4].map((row) => (
              <ListItemSkeleton key={row} rounded imageSize={80} style={{ height: 104 }} />
            ))}
          </View>
        }
        empty={
          !filter && (
            <StateScreen
              subtitle={t('faceScanner.faceProfileBanner.body')}
              buttonLabel={t('faceScanner.analyzeBtn')}
              onPress={scanAgain}
            />
          )
        }
      />
    </Page>
  );
}

interface KindFilterProps {
  filter: ScanKind | undefined;
  onChange: (filter?: ScanKind) => void;
}

function KindFilter({ filter, onChange }: KindFilterProps) {
  const t = useTranslate();
  const [isHelpOpen, setHelpOpen] = useState(false);
  return (
    <View row centerV gap="md">
      <View flex row wrap gap="md">
        {scanKinds.map((kind) => (
          <Chip
            key={kind}
            label={t(`faceScanner.${kind}`, { count: 2 })}
            isSelected={filter === kind}
            iconRight={filter === kind ? 'close' : undefined}
            onPress={() => onChange(filter === kind ? undefined : kind)}
          />
        ))}
      </View>
      <IconButton
        iconName="alert_question"
        aria-label={t('controls.messages.info')}
        onPress={() => setHelpOpen(true)}
      />
      <KindsModal isOpen={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </View>
  );
}

/** The button for a new scan. It is disabled for a week after the last one, as skin changes slowly. */
function ScanAgain({ scannedAt, onPress }: { scannedAt?: string; onPress: () => void }) {
  const t = useTranslate();
  const isLocked = scannedAt !== undefined && !dayjs(scannedAt).isBefore(dayjs().subtract(1, 'week'));
  return (
    <Card isQuiet gap="lg" padding="lg" margin="pagePad">
      {isLocked && (
        <View row gap="md">
          <Icon name="time" size={20} color="$iconNeutral" />
          <Text flex type="text80R" color="$textNeutralHeavy">
            {t('faceScanner.reanalyzeBox.disabled')}
          </Text>
        </View>
      )}
      <Button icon="camera" label={t('faceScanner.reanalyzeBox.cta')} disabled={isLocked} onPress={onPress} />
    </Card>
  );
}
