import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useContentLanguage } from '@/account/userHooks';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Badge } from '@/design-system/kit/Badge';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { Carousel } from '@/design-system/pager/Carousel';
import { PageTurner } from '@/design-system/pager/PageTurner';
import { useTranslate } from '@/language/useTranslate';
import { OnboardingNotificationModal } from '@/messaging/OnboardingNotificationModal';
import { tipsAccepted } from '@/messaging/onboardingTips';
import { useStoredBoolean } from '@/platform/storage/storedValues';

/** The id of the blog post that explains how a routine is built, by language. */
const guides: Record<string, number> = { en: 70, es: 135, de: 205 };

/** Offers a guide to routines and notifications with tips; each card disappears once its offer was taken. */
export function FeatureScroll() {
  const { navigate } = useNavigation();
  const postId = guides[useContentLanguage()] ?? 70;
  const [hasReadGuide, setReadGuide] = useStoredBoolean('postClicked');
  const [hasTips] = useStoredBoolean(tipsAccepted);
  const [isOffering, setOffering] = useState(false);
  const [shown, setShown] = useState(0);
  const openGuide = () => {
    setReadGuide(true);
    navigate('ContentStack', { screen: 'ContentStory', params: { postId } });
  };
  const cards = [
    !hasReadGuide && <FeatureCard key="guide" tKey="routineIntro" emoji="📖" onPress={openGuide} />,
    !hasTips && <FeatureCard key="tips" tKey="notifications" emoji="💡" onPress={() => setOffering(true)} />,
  ].filter(Boolean);
  return (
    <>
      {cards.length === 1 && <View marginH="pagePad">{cards}</View>}
      {cards.length > 1 && (
        <View gap="lg">
          <Carousel isFitted index={shown} onChangeIndex={setShown}>
            {cards}
          </Carousel>
          <PageTurner index={shown} total={cards.length} onChangeIndex={setShown} />
        </View>
      )}
      <OnboardingNotificationModal isOpen={isOffering} onClose={() => setOffering(false)} />
    </>
  );
}

interface FeatureCardProps {
  tKey: 'routineIntro' | 'notifications';
  emoji: string;
  onPress: () => void;
}

function FeatureCard({ tKey, emoji, onPress }: FeatureCardProps) {
  const t = useTranslate();
  return (
    <TouchableOpacity flex hidden br="br40" shadow="sh10" onPress={onPress}>
      <GradientView gradient="softGreen">
        <View padding="lg" gap="md">
          <View row spread>
            <Badge label={t('featureScroll.gift')} icon="gift" size={22} bg="$backgroundSuccessHeavy" />
            <Text aria-hidden style={{ fontSize: 28, lineHeight: 34, marginBottom: -8 }}>
              {emoji}
            </Text>
          </View>
          <Text type="text60M">{t(`featureScroll.${tKey}.title`)}</Text>
          <Text type="text80R" color="$textNeutralHeavy">
            {t(`featureScroll.${tKey}.subtitle`)}
          </Text>
        </View>
      </GradientView>
    </TouchableOpacity>
  );
}
