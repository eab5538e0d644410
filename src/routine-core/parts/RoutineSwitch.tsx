import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Switch } from '@/design-system/fields/Switch';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface RoutineSwitchProps {
  /** Whether the user follows this routine. */
  isDefault: boolean;
  switchDefaultRoutine: (isDefault: boolean) => void;
}

/** Makes a routine the current one. It can't be switched off, only replaced by following another routine. */
export function RoutineSwitch({ isDefault, switchDefaultRoutine }: RoutineSwitchProps) {
  const t = useTranslate();
  const action = t(isDefault ? 'routines.currentRoutine' : 'routines.setCurrentRoutine');
  return (
    <View gap="md">
      <ListRow
        title={t('routines.currentRoutine')}
        subtitle={t(isDefault ? 'routines.trackCurrentRoutineSelected' : 'routines.trackCurrentRoutine')}
        trailing={
          <View centerH gap="xs" style={{ maxWidth: 120 }}>
            <Switch aria-label={action} value={isDefault} onValueChange={switchDefaultRoutine} />
            <Text type="text90R" color="$textNeutral" center aria-hidden>
              {action}
            </Text>
          </View>
        }
      />
      {isDefault && <SemanticBox mx={0} message={t('routines.switchCurrentRoutine')} />}
    </View>
  );
}
