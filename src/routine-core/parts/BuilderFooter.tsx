import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { essentialSteps, type minimalRoutine } from '../builderSections';

/** Shows which of the essential steps a short routine has and lacks. */
export function BuilderFooter({ minimal_routine }: { minimal_routine: ReturnType<typeof minimalRoutine> }) {
  const t = useTranslate();
  return (
    <Card gap="lg">
      <Text type="text65M" heading={2}>
        {t('builder.footer.title')}
      </Text>
      <Text type="text80R">{t('builder.footer.body')}</Text>
      <View row wrap gap="lg">
        {essentialSteps.map((step) => {
          const isThere = minimal_routine[step];
          return (
            <View key={step} row centerV gap="sm">
              <Icon
                group="icons.filled"
                name={isThere ? 'success' : 'close'}
                size={22}
                color={isThere ? '$iconSuccess' : '$iconDanger'}
                aria-label={t(isThere ? 'routines.addedToRoutine' : 'builder.missing')}
              />
              <Text type="text80M">{t(step)}</Text>
            </View>
          );
        })}
      </View>
    </Card>
  );
}
