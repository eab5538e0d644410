import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { useIsUserDataLoaded, useUserSkinType } from '@/account/userHooks';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

type NoSkinTypeProps = { tKey?: 'noSkinType' | 'noRoutineGoals'; small?: boolean };

/** For a user without a skin type, on which every personal score depends: says so, and leads to the skin quiz. */
export function NoSkinType({ tKey = 'noSkinType', small = false }: NoSkinTypeProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const isLoaded = useIsUserDataLoaded();
  const skinType = useUserSkinType();
  if (!isLoaded || skinType) return null;
  if (small) return <SemanticBox type="error" my={8} message={t('infoBoxes.noSkinType')} />;

  const retakeQuiz = () => {
    simpleClick('noSkinType_retakeQuiz');
    navigation.navigate('OnboardingStack', {
      screen: 'OnboardingNextSteps',
      params: { from_home: true, isLast: true },
    });
  };
  return (
    <View center gap="lg" padding="xl" margin="pagePad" br="br60" bg="$red">
      <Icon name="close_circle" size={48} color="$textDanger" />
      <Text center on="$red">
        {t(tKey)}
      </Text>
      {tKey === 'noSkinType' && (
        <Button size="large" bg="$backgroundDangerHeavy" label={t('retakeTestNow')} onPress={retakeQuiz} />
      )}
    </View>
  );
}
