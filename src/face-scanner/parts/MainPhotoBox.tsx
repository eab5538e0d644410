import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

interface MainPhotoBoxProps {
  photoUrl: string;
  /** The day of an earlier scan: "this is your skin today" would be untrue of it. */
  takenOn?: string;
  onPhotoPress?: () => void;
}

/** The user's own face, framed like a snapshot on a wall, and a kind word. */
export function MainPhotoBox({ photoUrl, takenOn, onPhotoPress }: MainPhotoBoxProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const width = w(45) - 24;
  return (
    <View centerH gap="2xl" paddingT="xl">
      <TouchableOpacity
        br="br40"
        shadow="sh20"
        disabled={!onPhotoPress}
        aria-label={t('controls.enlargePhoto')}
        onPress={onPhotoPress}
        style={{ transform: [{ rotate: '10deg' }] }}
      >
        <GradientView gradient="lavenderSky" extraStyle={{ flex: undefined, padding: 12, borderRadius: 12 }}>
          <CacheImage source={photoUrl} style={{ width, height: width * 1.5, borderRadius: 12 }} />
        </GradientView>
      </TouchableOpacity>
      <View centerH gap="xs" paddingH="pagePad">
        <Text type="text40BO" color="$textPrimary" center heading={2}>
          {`${t('faceScanner.results.lookingGood')} 🥰`}
        </Text>
        <Text type="text70R" color="$textPrimary" center>
          {takenOn ?? `${t('faceScanner.results.lookingGoodSubtitle')} ✨`}
        </Text>
      </View>
    </View>
  );
}
