import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useKitMode } from '@/design-system/colors/colorMode';
import type { GroundToken } from '@/design-system/colors/colorTable';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { getPexelLink } from '@/server-access/outside-services/stockPhotos';

import type { TemplateSection } from '../routineTemplate';

interface CollectionLook {
  accent: GroundToken;
  photo: number;
}

const looks: Readonly<Record<string, CollectionLook>> = {
  user: { accent: 'violet30', photo: 7020268 },
  sensitivity: { accent: 'pink30', photo: 15064932 },
  acne: { accent: 'emerald30', photo: 5069406 },
  tone: { accent: 'amber30', photo: 2378439 },
  texture: { accent: 'grey30', photo: 682501 },
  elasticity: { accent: 'rose40', photo: 4588006 },
};

/** The card's colour with its photo, for which the texts get their contrast. */
const ground = '$backgroundNeutralMedium';
/** Lower on dark cards: most photos are bright, and light texts would lose their contrast. */
const photoOpacity = { light: 0.15, dark: 0.08 };

interface SectionCardProps {
  section: TemplateSection;
  onPress: (section: TemplateSection) => void;
}

/** One collection of routines, and for whom it is. */
export function SectionCard({ section, onPress }: SectionCardProps) {
  const t = useTranslate();
  const mode = useKitMode();
  const { accent, photo } = looks[section.key] ?? looks.user!;
  const name = `routineTemplate.templateCollections.${section.title}`;
  return (
    <Card gap="sm" onPress={() => onPress(section)} style={styles.card}>
      <View fill hidden br="br40">
        <CacheImage
          source={getPexelLink(photo, { settings: { blur: 10, w: 400 } })}
          placeholder={null}
          style={{ flex: 1, opacity: photoOpacity[mode] }}
        />
      </View>
      <View bg={accent} br="br100" style={styles.bar} />
      <Text type="text70BO" on={ground} lineHeight={20}>
        {t(name)}
      </Text>
      <Text type="text90BO" color={accent} on={ground}>
        {section.key === 'user' ? t('recommendedForYou') : t(`${name}_tag`)}
      </Text>
      <Text italic type="text90R" on={ground}>
        {t(`${name}_description`)}
      </Text>
      <View row spread centerV gap="sm" paddingT="sm" style={styles.end}>
        <Text shrink type="text80M" color={accent} on={ground}>
          {t('routines.newRoutine')}
        </Text>
        <Text aria-hidden type="text65M" color={accent} on={ground}>
          ›
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  bar: { width: 32, height: 4 },
  end: { marginTop: 'auto' },
});
