import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';

import { formatDateBriefly, formatDateToFull } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { RowScroller } from '@/design-system/page/RowScroller';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { PreviewPhotos } from '@/design-system/zoom/PreviewPhotos';
import { useHeaderTitle } from '@/routing/headerOptions';

import { useJourneyLogs } from '../journeyLogs';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';
import { photosByRegion, type RegionPhoto } from '../trackerHistories';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'PhotoDiary'>;

/** The photos from the guided program, in a row for each part of the face to compare the weeks. */
export function PhotoDiary({ navigation }: Props) {
  const t = useTranslate();
  useHeaderTitle(t(words.photos.title), navigation);
  const logs = useJourneyLogs('log_photo_logs');
  const regions = useMemo(() => photosByRegion(logs.data ?? []), [logs.data]);
  const [shown, show] = useState<readonly RegionPhoto[]>();
  return (
    <Page>
      <Loaded
        size="screen"
        query={logs}
        isEmpty={() => regions.length === 0}
        empty={<StateScreen title={t(words.photos.none)} />}
      >
        {() =>
          regions.map(([region, photos]) => (
            <Region key={region} region={region} photos={photos} onPress={() => show(photos)} />
          ))
        }
      </Loaded>
      <PreviewPhotos
        isVisible={!!shown}
        photos={shown?.map(({ photo_url: url }) => ({ url }))}
        onClose={() => show(undefined)}
      />
    </Page>
  );
}

interface RegionProps {
  region: string;
  photos: readonly RegionPhoto[];
  onPress: () => void;
}

function Region({ region, photos, onPress }: RegionProps) {
  const t = useTranslate();
  const title = t(`programs.tracker.photos.${region}`);
  return (
    <View gap="lg">
      <Text type="text65M" color="$textPrimary" marginH="pagePad" heading={2}>
        {title}
      </Text>
      <RowScroller contentContainerStyle={{ paddingBottom: 4 }}>
        {photos.map(({ photo_url, log_date }) => (
          <TouchableOpacity
            key={photo_url + log_date}
            centerH
            gap="xs"
            aria-label={`${title}, ${formatDateToFull(log_date)}`}
            onPress={onPress}
          >
            <View br="br40" shadow="sh10">
              <CacheImage source={photo_url} style={{ width: 100, height: 100, borderRadius: 12 }} />
            </View>
            <Text type="text90R" color="$textNeutralHeavy">
              {formatDateBriefly(log_date)}
            </Text>
          </TouchableOpacity>
        ))}
      </RowScroller>
    </View>
  );
}
