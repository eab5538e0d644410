import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** Says that the compatibility table ignores schedules: products that are never used together clash in it too. */
export function InfoBox() {
  const t = useTranslate();
  const note = t('compatibility.addToSchedule');
  return (
    <Card paddingV="xs">
      <Collapsible
        label={note}
        header={(isOpen) => (
          <View row centerV gap="md">
            <Icon name="alert_question" color="$iconGeneral" />
            <Text flex type="text80R" numberOfLines={1}>
              {note}
            </Text>
            <Icon name={isOpen ? 'chev_up' : 'chev_down'} size={18} />
          </View>
        )}
      >
        <Text type="text80R" color="$textNeutral" marginB="md">
          {note}
        </Text>
      </Collapsible>
    </Card>
  );
}
