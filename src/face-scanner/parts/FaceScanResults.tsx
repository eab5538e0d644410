import dayjs from 'dayjs';
import { useDeferredValue, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Confetti } from '@/design-system/progress/Confetti';
import { Page } from '@/design-system/page/Page';
import { ResultSection } from '@/design-system/page/ResultSection';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { PreviewPhotos } from '@/design-system/zoom/PreviewPhotos';
import { skinTypes } from '@/product-knowledge/skin/skinModel';
import { RoutineCards } from '@/routine-player/RoutineCards';

import type { FaceAnalysis } from '../faceAnalysis';
import { dimensionsOf, knownValue, type ShownProfile } from '../shownProfile';
import { words } from '../words';
import { ConcernDetailsModal } from './ConcernDetailsModal';
import { DescriptionBox } from './DescriptionBox';
import { DimensionBox } from './DimensionBox';
import { FaceScannerAnalyzeBox } from './FaceScannerAnalyzeBox';
import { FaceScannerAnalyzeFooter } from './FaceScannerAnalyzeFooter';
import { AboutScan } from './AboutScan';
import { KeyConcerns } from './KeyConcerns';
import { MainPhotoBox } from './MainPhotoBox';
import { PhotosHorizontalPreview } from './PhotosHorizontalPreview';
import { RoutineGoals } from './RoutineGoals';
import { RoutinePlan } from './RoutinePlan';
import { SkinTypeBox } from './SkinTypeBox';
import { UnknownDimensions } from './UnknownDimensions';
import { useResultRoutes } from './useResultRoutes';

/** A scan that has seen a face. */
export interface ResultScan {
  id: number;
  analysis: FaceAnalysis;
  /** The photos' addresses. */
  photos: readonly string[];
  /** When the photos were taken, if that is known. */
  createdAt?: string;
  /** Whether there is a newer scan. */
  isPast: boolean;
  rating: number;
}

interface FaceScanResultsProps {
  profile: ShownProfile;
  /** The scan behind the profile; missing after the quiz, and for users who never made a scan. */
  scan?: ResultScan;
  fromOnboarding?: boolean;
  /** Whether the scan was made to renew the profile. */
  isReanalysis?: boolean;
}

/** What is known of a skin, what it needs, and what to do next. */
export function FaceScanResults({ profile, scan, fromOnboarding, isReanalysis }: FaceScanResultsProps) {
  const t = useTranslate();
  const routes = useResultRoutes();
  const [openConcern, setOpenConcern] = useState<string>();
  const [openPhoto, setOpenPhoto] = useState<number>();
  // Deferred: the first render shows only what fits on the screen, the next one adds the rest.
  const isWhole = useDeferredValue(true, false);
  const { skinType, concerns, dimensions, source, skinTypeSource } = profile;
  const hasDimensions = dimensionsOf(dimensions).some((key) => knownValue(dimensions[key]));
  const takeQuiz = hasDimensions ? routes.navToPartialQuiz : routes.navToWholeQuiz;
  const date = scan?.createdAt && dayjs(scan.createdAt).format('LL');
  const photos = scan?.photos ?? [];
  return (
    <View flex>
      <Page hasSky isUnderHeader>
        <SkinTypeBox
          skinType={skinType}
          source={skinTypeSource === 'scan' && !date ? '' : t(words.source[skinTypeSource], { date })}
          onPress={setOpenConcern}
          takeQuiz={takeQuiz}
        />
        {photos[0] && (
          <MainPhotoBox
            photoUrl={photos[0]}
            takenOn={dayjs(scan?.createdAt).isSame(undefined, 'day') ? undefined : date}
            onPhotoPress={() => setOpenPhoto(0)}
          />
        )}
        {/* Without a skin type, the first card has offered the quiz already, so no other card does. */}
        {(hasDimensions || skinType) && <SwirlSeparator height={60} />}
        {hasDimensions && <DimensionBox dimensions={dimensions} />}
        {!hasDimensions && skinType && <UnknownDimensions takeQuiz={takeQuiz} />}
        {isWhole && (
          <>
            <ResultSection
              emoji="👀"
              title="faceScanner.results.whatsVisible"
              subtitle={scan && 'faceScanner.results.whatsVisibleSubtitle'}
            >
              {scan ? (
                <>
                  <PhotosHorizontalPreview photos={photos} onPhotoPress={setOpenPhoto} />
                  <DescriptionBox data={scan.analysis.texts} />
                  <Text type="text80R" italic center color="$textNeutral" marginH="xl">
                    {t('faceScanner.results.whatsVisibleDisclaimer')}
                  </Text>
                </>
              ) : (
                <FaceScannerAnalyzeBox navToReanalyze={routes.navToReanalyze} />
              )}
            </ResultSection>
            <KeyConcerns
              source={source}
              skinConcerns={concerns}
              confidence={scan?.analysis.confidence}
              openConcern={setOpenConcern}
            />
            {scan && (
              <AboutScan
                scan={scan}
                isFirst={fromOnboarding}
                isReanalysis={isReanalysis}
                isAdapted={profile.isAdapted}
              />
            )}
            <RoutineGoals {...profile} />
            {!scan?.isPast && <RoutinePlan {...profile} />}
            {!scan?.isPast && <RoutineCards navToTemplate={routes.navToTemplate} />}
            {!scan && <FaceScannerAnalyzeFooter navToReanalyze={routes.navToReanalyze} />}
          </>
        )}
        {openConcern && (
          <ConcernDetailsModal isOpen concern={openConcern} onClose={() => setOpenConcern(undefined)} />
        )}
        {openPhoto !== undefined && (
          <PreviewPhotos
            isVisible
            photos={photos.map((url) => ({ url }))}
            initialIndex={openPhoto}
            onClose={() => setOpenPhoto(undefined)}
          />
        )}
      </Page>
      {isWhole && fromOnboarding && skinTypes.some((known) => known === skinType) && <Confetti />}
    </View>
  );
}
