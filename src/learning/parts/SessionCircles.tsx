import { useTranslate } from '@/language/useTranslate';
import { ProgressRing } from '@/design-system/progress/ProgressRing';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

import { calculateCompletionRates, type ScheduleItem } from '../guidedProgram';
import { useGetAllLogs } from '../logQueries';
import { changeSession, useProgramStore } from '../programStore';
import { words } from '../programWords';

interface SessionCirclesProps {
  schedule: readonly ScheduleItem[][];
  onSelect?: () => void;
}

/** The sessions of a module as circles, which fill with the user's progress. */
export function SessionCircles({ schedule, onSelect }: SessionCirclesProps) {
  const t = useTranslate();
  const { width } = useScreenMetrics();
  const current = useProgramStore(({ currentSession }) => currentSession);
  const progress = useGetAllLogs();
  const rates = progress && calculateCompletionRates(progress, schedule);
  const size = Math.min(Math.max(44, width * 0.11), 64);
  return (
    <View row style={{ justifyContent: 'space-around' }}>
      {schedule.map((_, place) => {
        const isChosen = place === current;
        const rate = rates?.[place];
        const name = t(words.session, { n: place + 1 });
        return (
          <TouchableOpacity
            key={place}
            center
            br="br100"
            aria-label={rate === undefined ? name : `${name}, ${Math.round(rate)}%`}
            aria-pressed={isChosen}
            onPress={() => {
              changeSession(place);
              onSelect?.();
            }}
            style={{ width: size, height: size }}
          >
            <ProgressRing
              value={rate ?? 0}
              size={size}
              thickness={2.8}
              color="$backgroundSuccessHeavy"
              track={rate !== undefined && rate > 91 ? '$transparent' : '$backgroundDisabled'}
            >
              <View
                center
                br="br100"
                bg={isChosen ? '$backgroundPrimaryHeavy' : undefined}
                carries={isChosen ? '$textDefaultLight' : undefined}
                style={{ width: size - 12, height: size - 12 }}
              >
                <Text type="text80M" color={isChosen ? '$textDefaultLight' : '$textNeutral'}>
                  {place + 1}
                </Text>
              </View>
            </ProgressRing>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
