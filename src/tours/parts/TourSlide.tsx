import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useUserGroup } from '@/account/userHooks';
import { useColor } from '@/design-system/colors/colorMode';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';

interface TourSlideProps {
  tKey: string;
  index: number;
  total: number;
  onNext: () => void;
  handleDismiss: () => void;
}

/** A slide's texts: some slides have one for each group of users, the others one for all. */
type SlideTexts = { title: string; data?: string[] } & Record<string, string | undefined>;

/** One thing that the app can do: a picture, a few words, and the way on. */
export function TourSlide({ tKey, index, total, onNext, handleDismiss }: TourSlideProps) {
  const t = useTranslate();
  const color = useColor();
  const ground = useGetBackgroundColor();
  const group = useUserGroup();
  const { title, data = [], ...texts } = t<SlideTexts>(`walkthrough.${tKey}`, { returnObjects: true });
  const place = `${index + 1}/${total}`;
  const isLast = index === total - 1;
  return (
    <View flex hidden br="br60" bg={ground}>
      <View>
        <CacheImage
          source={`${settings.tourPictures}/${tKey}.svg`}
          contentFit="contain"
          transition={250}
          style={styles.picture}
        />
        <LinearGradient colors={[color(ground, 0), color(ground)]} style={styles.fade} />
        {total > 1 && (
          <View
            br="br100"
            bg="$backgroundSuccessHeavy"
            carries="$white"
            paddingH="md"
            paddingV="xs"
            style={styles.badge}
          >
            <Text type="text80M" color="$white">
              {place}
            </Text>
          </View>
        )}
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={styles.texts}>
        <Text center type="text50M" heading={2}>
          {title}
        </Text>
        <Text center>{texts[group] ?? texts.subtitle}</Text>
        <View gap="md">
          {data.map((line) => (
            <View key={line} row gap="md">
              <Icon name="heart" group="icons.filled" size={16} color="$iconPrimary" />
              <Text flex highlight="your" highlightStyle={{ color: color('$textPrimary') }}>
                {line}
              </Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <View padding="pagePad">
        {isLast ? (
          <Button size="large" label={t('close')} onPress={handleDismiss} />
        ) : (
          <Button
            ghost
            label={`(${place}) ➡️`}
            aria-label={t('controls.page', { n: index + 2, total })}
            onPress={onNext}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.5 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 70 },
  badge: { position: 'absolute', right: 12, bottom: 12 },
  texts: { padding: 18, paddingTop: 8, gap: 18 },
});
