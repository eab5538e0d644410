import { useRef } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { Zoomable, type ZoomHandle } from '@/design-system/zoom/Zoomable';
import type { SkinRatingLog } from '@/server-access/endpoints/dailyLogs';

import { photoSizeOf } from '@/photos/faceRegions';
import { getSkinTagsText } from '../getSkinTagsText';
import type { PhotoLog } from '../photoLogs';
import { ZoomControllers } from './ZoomControllers';

/** How the skin was described that day. */
function DisplaySkinRatings({ ratings }: { ratings: readonly SkinRatingLog[] }) {
  const text = getSkinTagsText(ratings, useTranslate());
  if (!text) return null;
  return (
    <View left pointerEvents="none" style={{ position: 'absolute', left: 60, bottom: 30, right: 12 }}>
      <View bg="$overlayImage" br="br60" paddingH="lg" paddingV="sm">
        <Text type="text80R" numberOfLines={2}>
          {text}
        </Text>
      </View>
    </View>
  );
}

interface ComparedPhoto {
  photo?: PhotoLog;
  skinRatings?: readonly SkinRatingLog[];
}

interface PhotoHalfProps extends ComparedPhoto {
  zoom: React.Ref<ZoomHandle>;
}

function PhotoHalf({ photo, skinRatings = [], zoom }: PhotoHalfProps) {
  const t = useTranslate();
  if (!photo) {
    return (
      <View flex center>
        <Text type="text50M" center color="$textNeutral" style={{ maxWidth: 240 }}>
          {t('routines.photoTracker.emptyCompare')}
        </Text>
      </View>
    );
  }
  const { width, height } = photoSizeOf(photo.region);
  return (
    <View flex hidden>
      <Zoomable ref={zoom} most={10}>
        {/* The photo covers its half and may be larger: zoomed out, it shows whole. */}
        <View flex center>
          <CacheImage
            source={photo.photo_url}
            alt={t(`faceScanner.photos.${photo.region}`)}
            style={{ [width > height ? 'height' : 'width']: '100%', aspectRatio: width / height }}
          />
        </View>
      </Zoomable>
      <DisplaySkinRatings ratings={skinRatings} />
    </View>
  );
}

const step = 0.4;
const [least, most] = [0.5, 10];

interface SideBySidePhotoComparisonProps {
  top: ComparedPhoto;
  bottom: ComparedPhoto;
}

/** Two photos, one above the other: the buttons zoom both together, fingers each one alone. */
export function SideBySidePhotoComparison({ top, bottom }: SideBySidePhotoComparisonProps) {
  const topZoom = useRef<ZoomHandle>(null);
  const bottomZoom = useRef<ZoomHandle>(null);
  const scale = useRef(1);
  const zoomTo = (next: number) => {
    scale.current = Math.min(Math.max(next, least), most);
    for (const zoom of [topZoom, bottomZoom]) zoom.current?.zoomTo(scale.current);
  };
  return (
    <>
      <PhotoHalf {...top} zoom={topZoom} />
      <PhotoHalf {...bottom} zoom={bottomZoom} />
      <View center pointerEvents="box-none" style={seam}>
        <ZoomControllers
          zoomIn={() => zoomTo(scale.current + step)}
          zoomOut={() => zoomTo(scale.current - step)}
          resetZoom={() => zoomTo(1)}
        />
      </View>
    </>
  );
}

const seam = { position: 'absolute', left: 0, right: 0, top: '50%', marginTop: -22 } as const;
