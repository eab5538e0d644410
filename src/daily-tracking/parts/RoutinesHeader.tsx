import { formatDayAndMonth } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { ScrollViewShortcuts } from '@/design-system/page/ScrollViewShortcuts';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { words } from '../words';
import { todaySections, type TodaySection } from './todaySections';

interface RoutinesHeaderProps {
  today: string;
  navToCalendar: () => void;
  navToBuilder: () => void;
  scrollToCard: (section: TodaySection) => void;
}

export function RoutinesHeader({ today, navToCalendar, navToBuilder, scrollToCard }: RoutinesHeaderProps) {
  const t = useTranslate();
  return (
    <View>
      <View row centerV gap="md" paddingH="pagePad" paddingT="md">
        <Text flex type="pageHeader" color="$textPrimary" heading={1}>
          {formatDayAndMonth(today)}
        </Text>
        <IconButtonOverlay
          iconName="calendar"
          aria-label={t('controls.calendar')}
          onPressFn={navToCalendar}
        />
        <IconButtonOverlay iconName="edit" aria-label={t(words.editRoutine)} onPressFn={navToBuilder} />
      </View>
      <ScrollViewShortcuts data={todaySections} scrollToCard={scrollToCard} />
    </View>
  );
}
