import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';

import { RadarChart } from './RadarChart';

/** All goals at one glance: the stars by the goal's name. */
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
