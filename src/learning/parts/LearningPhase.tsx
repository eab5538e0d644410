import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';
import type { Program } from '@/server-access/endpoints/programs';

import type { ScheduleItem } from '../guidedProgram';
import { toggleModule } from '../programStore';
import { words } from '../programWords';
import { LogSchedule } from './LogSchedule';
import { SessionCircles } from './SessionCircles';

const pictureHeight = 250;
/** The height of the title, which covers only the foot of the picture. */
const titleHeight = 76;

const pictures = { 1: settings.learningPictures.moduleOne, 2: settings.learningPictures.moduleTwo };

interface LearningPhaseProps {
  module: Program;
  schedule: readonly ScheduleItem[][];
}

/** An overview of a module: its lessons, its practice, and a button to switch to the other module. */
export function LearningPhase({ module, schedule }: LearningPhaseProps) {
  const t = useTranslate();
  const number = module.id === 2 ? 2 : 1;
  const other = number === 1 ? 2 : 1;
  const { title, subtitle } = words.modules[number];
  return (
    <View style={{ marginTop: -12 }}>
      <CacheImage source={pictures[number]} style={styles.picture} />
      <View gap="xl" marginH="pagePad" style={{ marginTop: pictureHeight - titleHeight }}>
        <Card center padding="lg" style={{ minHeight: titleHeight + 12 }}>
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {t(title)}
          </Text>
        </Card>
        <ProgressBox subtitle={t(subtitle)} schedule={schedule} />
        <LogSchedule key={module.id} module={module} />
        <Button
          selfCenter
          bg={number === 1 ? '$backgroundSuccessHeavy' : '$backgroundPrimaryHeavy'}
          label={t(words.switchTo[other])}
          onPress={() => toggleModule(other)}
        />
      </View>
    </View>
  );
}

interface ProgressBoxProps {
  subtitle: string;
  schedule: readonly ScheduleItem[][];
}

/** The progress of the lessons, with a button to continue. */
function ProgressBox({ subtitle, schedule }: ProgressBoxProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const navToVideos = () => navigate('ProgramsStack', { screen: 'ProgramInProgress' });
  return (
    <Card gap="lg">
      <TouchableOpacity row centerV gap="lg" onPress={navToVideos}>
        <View flex gap="xs">
          <Text type="text90R" color="$textNeutral">
            {t(words.learningPhase)}
          </Text>
          <Text type="text50M" color="$textPrimary" heading={2}>
            {t(words.continueLessons)}
          </Text>
          <Text type="text80R">{subtitle}</Text>
        </View>
        <Icon name="chev_right" color="$iconPrimary" />
      </TouchableOpacity>
      <SessionCircles schedule={schedule} onSelect={navToVideos} />
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: pictureHeight },
});
