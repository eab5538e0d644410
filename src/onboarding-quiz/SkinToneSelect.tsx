import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Icon } from '@/design-system/kit/Icon';
import { RadioButton } from '@/design-system/fields/RadioButton';
import { Slider } from '@/design-system/fields/Slider';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useEntered } from '@/platform/storage/useEntered';

import { fitzpatrickType, initialSkinTone, skinTones, sliderStep } from './skinTones';

interface SkinToneSelectProps {
  onClose: () => void;
  /** Whether the selector shows its title; as a question of the quiz, it has another one. */
  showTitle?: boolean;
}

/** Lets the user choose the melanin level by the colour that matches the skin. */
export function SkinToneSelect({ onClose, showTitle = true }: SkinToneSelectProps) {
  const t = useTranslate();
  const { melaninLevel, skinTone } = userDetails.getState();
  const [level, setLevel] = useEntered('skinTone', initialSkinTone(melaninLevel ?? skinTone));
  const tone = skinTones[level]!;

  const save = () => {
    const chosen = String(level);
    if (chosen !== userDetails.getState().skinTone) {
      void keepAnswer({
        skinTone: chosen,
        melaninLevel: chosen,
        melaninLevelFitzpatrick: fitzpatrickType(level),
      });
    }
    onClose();
  };

  return (
    <View gap="xl">
      <Card gap="xl" paddingV="xl">
        {showTitle && (
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {t('melaninLevel')}
          </Text>
        )}
        <View gap="md">
          <View shadow="sh20" br="br100" style={styles.frame}>
            <LinearGradient colors={skinTones} start={[0, 0]} end={[1, 1]} style={styles.tones} />
            <Slider
              aria-label={t('melaninLevel')}
              maximumValue={100}
              step={sliderStep}
              value={level * sliderStep}
              thumbColor={tone}
              onValueChange={(position) => setLevel(Math.floor(position / sliderStep))}
            />
          </View>
          <Text type="text80R" color="$textNeutral" center>
            {t('melaninSelector.title')}
          </Text>
        </View>
        <View row center gap="md">
          <Text type="text70M">{t('melaninSelector.level')}:</Text>
          <View br="br100" outline style={[styles.swatch, { backgroundColor: tone }]} />
        </View>
      </Card>
      {showTitle && <ExtraConditions />}
      <Button size="large" label={t('save')} onPress={save} />
    </View>
  );
}

/** Conditions for users whose skin hasn't the same melanin level everywhere. */
function ExtraConditions() {
  const t = useTranslate();
  const chosen = userDetails((user) => user.melaninLevelExtraCondition);
  const header = t('melaninSelector.extraCondition');
  const conditions = t<string[]>('melaninSelector.melaninLevelExtraConditions', { returnObjects: true });
  return (
    <Card paddingV="sm">
      <Collapsible
        label={header}
        header={(isExpanded) => (
          <View row spread centerV gap="lg">
            <Text flex type="text80R" color="$textNeutralHeavy">
              {isExpanded ? header : `${header}...`}
            </Text>
            <Icon name={isExpanded ? 'chev_up' : 'chev_down'} />
          </View>
        )}
      >
        <View role="radiogroup" aria-label={header}>
          {conditions.map((condition) => (
            <RadioButton
              key={condition}
              label={condition}
              isSelected={condition === chosen}
              onPress={() => void keepAnswer({ melaninLevelExtraCondition: condition })}
            />
          ))}
        </View>
      </Collapsible>
    </Card>
  );
}

const styles = StyleSheet.create({
  frame: { height: 50, padding: 3, backgroundColor: 'white' },
  tones: { position: 'absolute', top: 3, right: 3, bottom: 3, left: 3, borderRadius: 999 },
  swatch: { width: 30, height: 30 },
});
