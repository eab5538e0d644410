import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { BrandPageState } from '../brands/brandPage';

interface BrandHeaderProps {
  state: BrandPageState;
  onVerifiedPress: () => void;
}

/** A brand's name and logo, with a cover picture if the brand has written a profile. */
export function BrandHeader({ state, onVerifiedPress }: BrandHeaderProps) {
  const { brand, isVerified, cover_img, logo_link } = state;
  const size = isVerified ? 100 : 70;
  const logo = { width: size, height: size, marginTop: cover_img ? -size / 2 : 0 };
  return (
    <View style={cover_img ? styles.belowHeader : undefined}>
      {cover_img && <Cover source={cover_img} />}
      <View row centerV={!cover_img} marginH="pagePad" gap="lg">
        <View flex left>
          <Text scale type="text30BO" color="$textPrimary">
            {brand}
          </Text>
          {isVerified && <VerifiedBadge onPress={onVerifiedPress} />}
        </View>
        {logo_link && (
          <View center br="br100" bg="white" shadow="sh20" style={logo}>
            <CacheImage
              source={logo_link}
              contentFit="contain"
              style={{ width: size - 10, height: size - 10 }}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/** The cover picture, which fades into the page at its lower edge. */
function Cover({ source }: { source: string }) {
  const color = useColor();
  const ground = useGetBackgroundColor();
  return (
    <View>
      <CacheImage source={source} style={styles.cover} />
      <LinearGradient colors={[color(ground, 0), color(ground)]} style={styles.fade} />
    </View>
  );
}

function VerifiedBadge({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  return (
    <Button
      ghost
      size="xSmall"
      icon="verified"
      iconColor="$iconPrimary"
      label={t('brandProfiles.verified')}
      onPress={onPress}
      style={styles.verified}
    />
  );
}

const styles = StyleSheet.create({
  belowHeader: { marginTop: -12 },
  cover: { width: '100%', height: 200 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 90 },
  verified: { marginLeft: -10 },
});
