import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { onNativeDriver, useLessMotion } from '@/design-system/motion/reducedMotion';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { skinTypes } from '@/product-knowledge/skin/skinModel';

interface SkinTypeBoxProps {
  skinType: string | null;
  /** Says where the skin type is known from. */
  source: string;
  /** Opens the sheet about a skin type. */
  onPress: (skinType: string) => void;
  takeQuiz: () => void;
}

/** The user's skin type, at the top of the skin profile. */
export function SkinTypeBox({ skinType, source, onPress, takeQuiz }: SkinTypeBoxProps) {
  const t = useTranslate();
  const known = skinTypes.find((one) => one === skinType);
  // The quiz was skipped, or its answers gave no skin type.
  if (!known) {
    return (
      <Card centerH gap="lg" padding="xl" marginH="pagePad">
        <PoppingEmoji emoji={emojiMapper.missing?.emoji ?? ''} />
        <Text type="text60M" color="$textPrimary" center heading={1}>
          {`${t('noSkinType').split('.')[0]}.`}
        </Text>
        <Button label={t('faceScanner.concernDisclaimer.type_cta')} onPress={takeQuiz} />
      </Card>
    );
  }
  return (
    <Card
      centerH
      gap="xs"
      paddingH="lg"
      paddingT="xl"
      paddingB="lg"
      marginH="pagePad"
      onPress={() => onPress(known)}
    >
      <Text type="text70R" color="$textNeutralHeavy" center>
        {t('listEval.overall.congratulation')}
      </Text>
      <Text type="text30BO" color="$textPrimary" center heading={1} scale>
        {asTitle(t(known))}
      </Text>
      <PoppingEmoji emoji={emojiMapper[known]?.emoji ?? ''} />
      <Text type="text70R" color="$textNeutral" center style={{ maxWidth: 420 }}>
        {t(`faceScanner.skinTypes.${known}`)}
      </Text>
      <Text type="text90R" color="$textNeutral" center marginT="sm">
        {source}
      </Text>
      <Icon name="chev_down" size={20} color="$iconPrimary" />
    </Card>
  );
}

/** An emoji that pops up in front of stars, once. */
function PoppingEmoji({ emoji }: { emoji: string }) {
  const isStill = useLessMotion();
  const [size] = useState(() => new Animated.Value(isStill ? 1 : 0.2));
  useEffect(() => {
    const pop = Animated.spring(size, {
      toValue: 1,
      friction: 4,
      delay: 300,
      useNativeDriver: onNativeDriver,
    });
    pop.start();
    return () => pop.stop();
  }, [size]);
  return (
    <View center aria-hidden style={{ width: 200, height: 116 }}>
      <Image picture="sparkle" style={{ position: 'absolute', width: 200, height: 116, opacity: 0.45 }} />
      <Animated.View style={{ transform: [{ scale: size }] }}>
        <Text center style={{ fontSize: 64, lineHeight: 80 }}>
          {emoji}
        </Text>
      </Animated.View>
    </View>
  );
}
