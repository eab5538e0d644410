import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';

import { RadarChart } from './RadarChart';

/** A chart of all skin goals, with the stars that the products earn for each. */
export function DisplayRadar({ radarData }: { radarData: Readonly<Record<string, number>> }) {
  const t = useTranslate();
  return (
    <Card centerH gap="lg" marginH="pagePad">
      <RadarChart data={radarData} maximum={3} />
      <Text center type="text80R" color="$textNeutral">
        {t('listEval.routineGoals.radar_subtitle')}
      </Text>
    </Card>
  );
}
