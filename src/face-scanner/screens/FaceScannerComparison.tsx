import { StackActions, useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { IconCard } from '@/design-system/cards/IconCard';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page } from '@/design-system/page/Page';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { TextBold } from '@/design-system/texts/TextBold';
import { Card } from '@/design-system/kit/Card';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { FaceScan } from '@/server-access/endpoints/faceScans';
import { simpleClick } from '@/server-access/reporting/clicks';

import { useFaceScanCompare, useStoredComparison } from '../comparisonQuery';
import { readComparison, type ShownComparison } from '../faceComparison';
import { AreaPicture } from '../parts/AreaPicture';
import { ConcernsComparisonBox } from '../parts/ConcernsComparisonBox';
import { FaceComparisonPhotos } from '../parts/FaceComparisonPhotos';
import { ScanProblem } from '../parts/ScanProblem';
import { useHistoryButton } from '../parts/useHistoryButton';
import type { FaceScannerRoutes } from '../routes';
import { useGetScans } from '../scanQueries';
import { words } from '../words';

type Props = NativeStackScreenProps<FaceScannerRoutes['ProfileStack'], 'FaceScannerComparison'>;

const areas = ['forehead', 'cheeks', 'eyes', 'nose', 'mouth'] as const;

const loader = <LoaderScreenComponent loading mKey="faceScanner" duration={25000} />;

/** What has changed since the newest scan, or since the scan that a stored comparison was made with. */
export function FaceScannerComparison({ route, navigation }: Props) {
  const { item, userData } = route.params ?? {};
  const scans = useGetScans();
  if (item) return <StoredComparison item={item} />;
  return (
    <Loaded size="screen" query={scans} skeleton={loader}>
      {() => (
        <ComparisonOfToday photos={userData?.photos ?? []} date={userData?.date} navigation={navigation} />
      )}
    </Loaded>
  );
}

function StoredComparison({ item }: { item: FaceScan | Pick<FaceScan, 'id'> }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const comparison = useStoredComparison(item);
  useHistoryButton({ isShown: comparison.data !== null, from_comparison: true });
  const gone = (
    <StateScreen
      title={t(words.comparisonGone)}
      buttonLabel={t('faceScanner.pastScans')}
      onPress={() => navigation.navigate('ProfileStack', { screen: 'FaceScannerHistory' })}
    />
  );
  return (
    <Loaded size="screen" query={comparison} skeleton={loader} empty={gone}>
      {(stored) => {
        const shown = readComparison(stored);
        return shown ? <Changes {...shown} /> : <ScanProblem reason={stored.reason} />;
      }}
    </Loaded>
  );
}

interface ComparisonOfTodayProps extends Pick<Props, 'navigation'> {
  photos: readonly string[];
  date: string | undefined;
}

function ComparisonOfToday({ photos, date, navigation }: ComparisonOfTodayProps) {
  const t = useTranslate();
  const { comparison, isLoading, lastScanExists, compareAgain } = useFaceScanCompare(photos, date);
  const shown = comparison && readComparison(comparison);
  useHistoryButton({ isShown: lastScanExists, from_comparison: true });

  if (isLoading && !shown) return loader;
  if (!lastScanExists) {
    const goToFaceScanner = () => {
      simpleClick('faceScanner_navToReanalize');
      navigation.dispatch(StackActions.replace('FaceScanner', { reanalyze: false }));
    };
    return (
      <ScanProblem
        message={t('faceScanner.emptyScan')}
        way={{ label: t('faceScanner.goToFaceScanner'), onPress: goToFaceScanner }}
      />
    );
  }
  if (shown) return <Changes {...shown} />;
  if (photos.length === 0) return <ScanProblem message={t('faceScanner.noScanToday')} />;
  // After a refusal the user needs new photos: the same ones would be refused again.
  const way = comparison?.reason
    ? { label: t('globalModals.takePhoto'), onPress: navigation.goBack }
    : { label: t('tryAgain'), onPress: compareAgain };
  return <ScanProblem reason={comparison?.reason} way={way} />;
}

function Changes(shown: ShownComparison) {
  const t = useTranslate();
  const { texts } = shown;
  return (
    <Page>
      <FaceComparisonPhotos {...shown} />
      {texts.disclaimer && (
        <View marginH="pagePad">
          <IconCard
            addRow
            scheme="light"
            variant="warning"
            icon="alert_info"
            title="faceScanner.qualityDisclaimer"
            subtitle={texts.disclaimer.replaceAll('**', '')}
          />
        </View>
      )}
      <ResultCard area="overall" title={t('faceScanner.overall_change')} text={texts.overall_change} />
      <ConcernsComparisonBox {...shown} />
      {areas.map((area) => (
        <ResultCard
          key={area}
          area={area}
          title={t(`faceScanner.results.photoSections.${area}`)}
          text={texts[area]}
        />
      ))}
    </Page>
  );
}

/** The server's text about the change in one part of the face; nothing when the photos don't show that part. */
function ResultCard({ title, area, text }: { title: string; area: string; text?: string }) {
  if (!text) return null;
  return (
    <View gap="md" marginH="pagePad">
      <SwirlSeparator height={45} />
      <View row center gap="md">
        <AreaPicture area={area} />
        <Text type="text50M" color="$textPrimary" center heading={2}>
          {title}
        </Text>
      </View>
      <Card padding="lg">
        <TextBold thinBold lineHeight={24} text={text} />
      </Card>
    </View>
  );
}
