import { useNavigation } from '@react-navigation/native';

import { useContentLanguage } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/components/GradientView';
import { Badge } from '@/design-system/kit/Badge';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useStoredBoolean } from '@/platform/storage/storedValues';

/** The posts that explain how a routine is built. */
const guides: Record<string, number> = { en: 70, es: 135, de: 205 };

/** What the app gives its users, until they have opened it. */
export function FeatureScroll() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const postId = guides[useContentLanguage()] ?? 70;
  const [wasOpened, setOpened] = useStoredBoolean('postClicked');
  if (wasOpened) return null;
  const open = () => {
    setOpened(true);
    navigate('ContentStack', { screen: 'ContentStory', params: { postId } });
  };
  return (
    <TouchableOpacity marginH="pagePad" hidden br="br40" shadow="sh10" onPress={open}>
      <GradientView gradient="softGreen">
        <View padding="lg" gap="md" left>
          <Badge label={t('featureScroll.gift')} icon="gift" size={22} bg="$backgroundSuccessHeavy" />
          <Text type="text60M">{t('featureScroll.routineIntro.title')}</Text>
          <Text type="text80R" color="$textNeutralHeavy">
            {t('featureScroll.routineIntro.subtitle')}
          </Text>
        </View>
      </GradientView>
    </TouchableOpacity>
  );
}
