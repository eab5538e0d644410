import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { IconCard } from '@/design-system/components/IconCard';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page } from '@/design-system/page/Page';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { TextBold } from '@/design-system/components/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

import { useFaceScanCompare } from '../comparisonQuery';
import { readComparison } from '../faceComparison';
import { AreaPicture } from '../parts/AreaPicture';
import { ConcernsComparisonBox } from '../parts/ConcernsComparisonBox';
import { FaceComparisonPhotos } from '../parts/FaceComparisonPhotos';
import { ScanProblem } from '../parts/ScanProblem';
import { useHistoryButton } from '../parts/useHistoryButton';
import type { FaceScannerRoutes } from '../routes';
import { useGetScans } from '../scanQueries';

type Props = NativeStackScreenProps<FaceScannerRoutes['ProfileStack'], 'FaceScannerComparison'>;

const areas = ['forehead', 'cheeks', 'eyes', 'nose', 'mouth'] as const;

/** What has changed since the newest scan, or since the scan that a stored comparison was made with. */
export function FaceScannerComparison({ route, navigation }: Props) {
  const t = useTranslate();
  const { item, userData } = route.params ?? {};
  const photos = (!item && userData?.photos) || [];
  const { data: scans } = useGetScans();
  const {
    comparison: ofToday,
    isLoading,
    lastScanExists,
    compareAgain,
  } = useFaceScanCompare(photos, userData?.date);
  const stored = item && (scans?.find(({ id }) => id === item.id) ?? ('output' in item ? item : undefined));
  const comparison = item ? stored : ofToday;
  const shown = comparison && readComparison(comparison);
  useHistoryButton({ isShown: Boolean(item) || lastScanExists, from_comparison: true });

  if (isLoading && !shown) return <LoaderScreenComponent loading mKey="faceScanner" duration={25000} />;
  if (!item && !lastScanExists) {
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
  if (!shown) {
    const hasToday = item || photos.length > 0;
    // After a refusal the user needs new photos: the same ones would be refused again.
    const way = comparison?.reason
      ? { label: t('globalModals.takePhoto'), onPress: navigation.goBack }
      : { label: t('tryAgain'), onPress: compareAgain };
    return (
      <ScanProblem
        reason={comparison?.reason}
        message={hasToday ? undefined : t('faceScanner.noScanToday')}
        way={photos.length > 0 ? way : undefined}
      />
    );
  }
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
