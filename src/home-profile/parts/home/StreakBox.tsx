import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { TextLineSkeleton } from '@/design-system/skeletons/blocks';

import { streakLevelOf } from '../../streakLevels';
import { useRoutineStreak } from '../../useRoutineStreak';

/** On how many days in a row the whole routine was done. */
export function StreakBox({ navToCalendar }: { navToCalendar: () => void }) {
  const t = useTranslate();
  const { streak, isLoading } = useRoutineStreak();
  const level = streak === null ? undefined : streakLevelOf(streak);
  return (
    <TouchableOpacity flex hidden br="br40" shadow="sh10" onPress={navToCalendar}>
      <GradientView gradient="violets">
        <Image
          picture="sparkle"
          style={{ position: 'absolute', left: -10, top: -10, width: 150, height: 150, opacity: 0.25 }}
        />
        <View flex padding="lg" gap="xs">
          <Text type="text90R">{t('homepage.dailySummary.routineStreak')}</Text>
          <View row centerV spread>
            {isLoading ? (
              <TextLineSkeleton width="50%" lineHeight={26} />
            ) : (
              <Text type="text40BO">
                {streak ?? '–'} <Text type="text70M">{t('builder.day', { count: streak ?? 0 })}</Text>
              </Text>
            )}
            <Text style={{ fontSize: 30, lineHeight: 36 }}>{level?.emoji ?? '🔄'}</Text>
          </View>
          {(level || isLoading) && (
            <Text type="text80M" numberOfLines={2}>
              {t(level?.label ?? 'loading')}
            </Text>
          )}
        </View>
      </GradientView>
    </TouchableOpacity>
  );
}
