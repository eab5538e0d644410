import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';

/** Suggests a new routine to users who have had one and given it up. */
export function NoRoutine() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  return (
    <Card isQuiet centerH gap="lg" marginH="pagePad">
      <Text center color="$textNeutral">
        {t('routines.empty.subtitle_empty')}
      </Text>
      <Button
        label={t('routines.exploreTemplates')}
        onPress={() =>
          navigate('HomeStack', { screen: 'RoutineTemplatesList', params: { showRecommended: true } })
        }
      />
    </Card>
  );
}
