import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { pageWidth } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { WeekGroup } from '../goalWeeks';
import { TimelineWeekCard } from './TimelineWeekCard';

interface AllWeeksModalProps {
  visible: boolean;
  onClose: () => void;
  timelineData: readonly WeekGroup[];
}

/** All that a routine promises, week by week. */
export function AllWeeksModal({ visible, onClose, timelineData }: AllWeeksModalProps) {
  const t = useTranslate();
  return (
    <SimpleModalFullScreen
      useSafeArea
      isOpen={visible}
      label={t('faceScanner.results.routinePlan.subtitle')}
      onClose={onClose}
    >
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.weeks}>
        <View gap="md" marginB="md" paddingH="lg">
          <Text type="text50M" color="$textPrimary" center heading={2}>
            {t('faceScanner.results.routinePlan.subtitle')}
          </Text>
          <Text type="text80R" italic color="$textNeutral" center>
            {t('faceScanner.results.routinePlan.disclaimer')}
          </Text>
        </View>
        {timelineData.map((item) => (
          <TimelineWeekCard key={`week-${item.week}`} item={item} />
        ))}
      </ScrollView>
    </SimpleModalFullScreen>
  );
}

const styles = StyleSheet.create({
  weeks: { gap: 14, padding: 12, width: '100%', maxWidth: pageWidth, alignSelf: 'center' },
});
