import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';

import { faceScanStore } from '../faceScanStore';
import { useRateScan } from '../scanQueries';
import { DisclaimersButton } from './DisclaimersButton';
import type { ResultScan } from './FaceScanResults';
import { FaceScannerFeedback } from './FaceScannerFeedback';
import { useResultRoutes } from './useResultRoutes';

interface AboutScanProps {
  scan: ResultScan;
  /** Whether the scan was made at the end of the onboarding. */
  isFirst?: boolean;
  isReanalysis?: boolean;
  /** Whether the profile has other concerns than the scan. */
  isAdapted: boolean;
}

/** Below the results of a scan: how it affects the profile, a switch between the two, and a rating. */
export function AboutScan({
  scan: { id, analysis, rating, isPast },
  isFirst,
  isReanalysis,
  isAdapted,
}: AboutScanProps) {
  const t = useTranslate();
  const routes = useResultRoutes();
  const { fromProfile, toggleDataSource } = faceScanStore();
  const rateScan = useRateScan();
  const hasFindings = Boolean(analysis.skinType) || analysis.concerns.length > 0;
  return (
    <>
      {isFirst && (
        <DisclaimersButton navToQuiz={routes.navToPartialQuiz} navToSkinConcerns={routes.navToSkinConcerns} />
      )}
      {isReanalysis && hasFindings && !isPast && (
        <View marginH="pagePad">
          <SemanticBox type="warning" mx={0} message={t('faceScanner.results.disclaimer')} />
        </View>
      )}
      {isAdapted && !isReanalysis && !isPast && (
        <Button
          selfCenter
          bg="$amber"
          marginH="pagePad"
          label={t(fromProfile ? 'faceScanner.results.extraBtn1' : 'faceScanner.results.extraBtn2')}
          onPress={toggleDataSource}
        />
      )}
      {!isFirst && !isPast && (
        <FaceScannerFeedback
          rating={rating}
          addRating={(stars) => rateScan.mutate({ id, rating: stars })}
          writeMessage={() => routes.writeMessage(id)}
        />
      )}
    </>
  );
}
